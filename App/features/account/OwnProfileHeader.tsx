/*
 * Draws the top of the member's own account page: picture, name, month of joining and, for members
 * with listings, their host rates. The user record feeds the picture, the name and the rate hook,
 * while the public profile decides whether the month and the rates appear, so the header can be
 * drawn with either of them still null. The picture is also the button for choosing a new one, and
 * the state of that upload stays inside OwnPicture.
 */
import { local } from 'App/base/time';
import { useT } from 'App/base/translations/Translator';
import { HostTrackedRates } from 'App/domain/person/HostTrackedRates';
import { useHostTrackedRate } from 'App/domain/person/hostTrackedRate';
import { fullName } from 'App/domain/person/profileUser';
import type { PublicProfile, User } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { GradientView } from 'App/ui/pages/GradientView';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { MemberPhoto } from './MemberPhoto';
import { useNewPicture } from './useNewPicture';

interface OwnProfileHeaderProps {
  user: User | null;
  /** Null until it has loaded. */
  profile: PublicProfile | null;
}

export function OwnProfileHeader({ user, profile }: OwnProfileHeaderProps) {
  // Called even when the rates stay hidden, because hooks must run in the same order on each
  // render. The profile's listings decide further down whether the result is shown.
  const rates = useHostTrackedRate(user);
  // Undefined while the profile is null, which leaves the month out. A date in March 2021 reads as
  // "Mar 2021" in English.
  const since = profile?.createdAt;
  return (
    <GradientView style={styles.header}>
      <OwnPicture picture={user?.picture} />
      <AppText accessibilityRole="header" bold white title centered>
        {fullName(user)}
      </AppText>
      <View style={styles.since}>
        {since && (
          <AppText tKey="joined_in" value={{ value: local(since).format('MMM YYYY') }} white caption />
        )}
      </View>
      {profile && profile.listings.length > 0 && (
        <View style={styles.rates}>
          <HostTrackedRates {...rates} />
        </View>
      )}
    </GradientView>
  );
}

function OwnPicture({ picture }: Partial<Pick<User, 'picture'>>) {
  const t = useT();
  // While isUploading is true the button is disabled, so a second press cannot start another
  // choice, and a veil with a spinner takes the place of the camera badge.
  const { isUploading, selectImages } = useNewPicture();
  return (
    <Tappable
      disabled={isUploading}
      aria-busy={isUploading}
      accessibilityLabel={t('change_picture_label')}
      onPress={selectImages}
    >
      <MemberPhoto picture={picture} />
      {isUploading ? (
        <View style={styles.wait}>
          <LoadingIndicator type="small" />
        </View>
      ) : (
        <PictureView picture={Images.cameraEdit} size={32} style={styles.badge} />
      )}
    </Tappable>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: Metrics.halfSection, padding: Metrics.section, paddingTop: 0 },
  wait: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderRadius: 50,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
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
