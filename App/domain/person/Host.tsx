import type { User } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { HostRow } from './HostRow';
import { HostTrackedRates } from './HostTrackedRates';
import { useHostTrackedRate } from './hostTrackedRate';

interface HostProps {
  user: User;
  onPress?: () => void;
}

/** Whose car it is, and how reliably they answer. */
export function Host({ user, onPress }: HostProps) {
  const rates = useHostTrackedRate(user);
  const name = [user.firstName, user.lastName].filter(Boolean).join(' ');
  const row = <HostRow user={user} ownerName={name} image={user.picture} fromCarDetails />;
  return (
    <View style={styles.host}>
      {onPress ? <Tappable onPress={onPress}>{row}</Tappable> : row}
      <HostTrackedRates {...rates} />
    </View>
  );
}

const styles = StyleSheet.create({ host: { gap: Metrics.section } });
