import { local } from 'App/base/time';
import { GradientView } from 'App/ui/pages/GradientView';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { Avatar } from './Avatar';
import { HostTrackedRates } from './HostTrackedRates';
import { isSuperhost, useHostTrackedRate } from './hostTrackedRate';
import { fullName, type ProfileUser } from './profileUser';

interface ProfileHeaderProps {
  user: ProfileUser;
  /** When the member joined. Undefined until the profile has loaded. */
  since: string | undefined;
}

export function ProfileHeader({ user, since }: ProfileHeaderProps) {
  const rates = useHostTrackedRate(user);
  const superhost = isSuperhost(rates);
  return (
    <GradientView style={styles.header}>
      <View>
        <Avatar
          image={user.picture || Images.imagePlaceholder}
          customStyle={styles.frame}
          imageContainer={styles.avatar}
          imageStyle={user.picture ? undefined : styles.placeholder}
        />
        {superhost && <PictureView picture={Images.superhost} size={32} style={styles.badge} />}
      </View>
      <AppText accessibilityRole="header" bold white title centered>
        {fullName(user)}
      </AppText>
      <AppText white caption centered style={styles.since}>
        {since && (
          <AppText tKey="joined_in" value={{ value: local(since).format('MMM YYYY') }} white caption />
        )}
        {superhost && (
          <AppText white caption bold>
            {since ? ' • Superhost' : 'Superhost'}
          </AppText>
        )}
      </AppText>
      <View style={styles.rates}>
        <HostTrackedRates {...rates} />
      </View>
    </GradientView>
  );
}

const SIZE = 100;

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: Metrics.halfSection, padding: Metrics.section, paddingTop: 0 },
  frame: { width: SIZE, height: SIZE },
  avatar: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    borderWidth: 2,
    borderColor: Colors.snow,
  },
  placeholder: { width: 50, height: 50 },
  badge: { position: 'absolute', right: 0, bottom: 0 },
  // Keeps its height until the month has loaded, so that nothing below moves.
  since: { minHeight: 18 },
  rates: {
    alignSelf: 'stretch',
    marginTop: Metrics.halfSection,
    padding: 12,
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.snow,
  },
});
