/*
 * Builds the member's own profile page from two sources: the user record in the app's state and
 * the public profile, loaded by this page. The header gets both, the middle part waits for the
 * profile, and the account details need only the record, so they appear even when the profile
 * fails to load. Whenever useKeepFresh runs its callback, the record is requested again, the
 * profile only if it is missing.
 */
import { type Translate, useT } from 'App/base/translations/Translator';
import { useMemberRecord } from 'App/context/useMemberRecord';
import { useScreenView } from 'App/context/useScreenView';
import { KycCallToAction } from 'App/domain/car/KycCallToAction';
import { fullName } from 'App/domain/person/profileUser';
import { ReviewsCountRow, StatRow } from 'App/domain/person/StatRow';
import { VerifiedInfo } from 'App/domain/person/VerifiedInfo';
import { goBack, openRoute } from 'App/navigation/openRoute';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { PublicProfile } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import UserActions from 'App/state/user';
import { Divider } from 'App/ui/lists/Divider';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OwnProfileHeader } from './OwnProfileHeader';
import { ProfileDetails } from './ProfileDetails';
import { ProfileReviews } from './ProfileReviews';

/** The member's own profile: as others see it, and below it the details of their account. */
export default function AccountEditScreen() {
  const user = useAppSelector((state) => state.user.info);
  const { data: profile, isLoading, refresh } = useLoaded(api.getCurrentUserProfile);
  const dispatch = useAppDispatch();
  // The two sources are treated differently: the record is requested on each run, while `??` calls
  // `refresh` only without a profile. One that has loaded is returned as it is.
  useKeepFresh(() => {
    // A new phone number may have been stored although its answer got lost.
    dispatch(UserActions.userRequest());
    // Where the profile did not load, the page lacks it without a word: it comes as soon as the line allows.
    return profile ?? refresh();
  });
  useMemberRecord();
  // The top inset pads the coloured bar, so its colour reaches up behind the status bar. The
  // bottom inset pads the scrolled content, so its end can be moved clear of the screen's edge.
  const { top, bottom } = useSafeAreaInsets();
  // React Navigation keeps a screen mounted when another covers it. Without this check the light
  // status bar would stay in force on the page above.
  const isFocused = useIsFocused();
  useScreenView('AccountEdit');

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar style="light" />}
      <View style={[styles.bar, { paddingTop: top }]}>
        <HeaderBar leftIcon={Images.leftArrowWhite} leftAction={goBack} />
      </View>
      <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        <OwnProfileHeader user={user} profile={profile} />
        <View style={styles.content}>
          {isLoading && <LoadingIndicator type="small" style={styles.wait} />}
          {profile && <OwnProfile profile={profile} />}
          <ProfileDetails user={user} />
        </View>
      </ScrollView>
    </View>
  );
}

/** Bookings made, and trips hosted. */
const tripCounts = (t: Translate, { bookings, bookingsHosted }: PublicProfile): string =>
  [
    t(bookings > 1 ? 'profile_booking_title_plural' : 'profile_booking_title', { bookingCount: bookings }),
    t(bookingsHosted > 1 ? 'profile_hosted_trip_plural' : 'profile_hosted_trip', {
      tripCount: bookingsHosted,
    }),
  ].join(' | ');

const completeProfile = () => openRoute('OnboardingKycScreen', { skipTo: 'AccountScreen' });

/**
 * Drawn only once the profile is there. The user's `info` may still be missing at that point,
 * hence the optional access to it.
 */
function OwnProfile({ profile }: { profile: PublicProfile }) {
  const t = useT();
  // The whole user state, not just its `info`, because KycCallToAction takes it.
  const user = useAppSelector((state) => state.user);
  // `ratings` can be absent; count and average then fall back to 0.
  const { ratings, verifiedInfo } = profile;
  // There are three cases: "approved" shows the member as verified, another status adds the line
  // about an incomplete profile, and no status at all shows neither.
  const status = user.info?.kycStatus;
  // For 1 booking and 3 hosted trips, tripCounts takes the singular text for the first and the
  // plural for the second. As it asks for more than 1, a count of 0 gets the singular key too.
  return (
    <>
      <StatRow image={Images.bookings} text={tripCounts(t, profile)} />
      <ReviewsCountRow count={ratings?.count ?? 0} avg={ratings?.average ?? 0} />
      <Divider />
      <VerifiedInfo name={fullName(user.info)} items={verifiedInfo} isVerified={status === 'approved'} />
      {status && status !== 'approved' && <AppText tKey="profile_incomplete" />}
      <KycCallToAction user={user} onPress={completeProfile} />
      <Divider />
      <ProfileReviews profile={profile} />
      <Divider />
    </>
  );
}

/**
 * `gap` in `content` also separates the rows of OwnProfile: it returns a fragment, so they count
 * as direct children of that view.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  // The colour at the top of the gradient below, so that no edge shows.
  bar: { backgroundColor: Colors.primary },
  content: { gap: Metrics.section, padding: Metrics.section },
  wait: { height: 100 },
});
