import type { User } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { HostRow } from './HostRow';
import { HostTrackedRates } from './HostTrackedRates';
import { useHostTrackedRate } from './hostTrackedRate';
import { fullName } from './profileUser';

interface HostProps {
  user: User;
  onPress?: () => void;
}

/** The host of a car, and how reliably they answer requests. */
export function Host({ user, onPress }: HostProps) {
  const rates = useHostTrackedRate(user);
  const row = <HostRow user={user} ownerName={fullName(user)} image={user.picture} fromCarDetails />;
  return (
    <View style={styles.host}>
      {onPress ? <Tappable onPress={onPress}>{row}</Tappable> : row}
      <HostTrackedRates {...rates} />
    </View>
  );
}

const styles = StyleSheet.create({ host: { gap: Metrics.section } });
