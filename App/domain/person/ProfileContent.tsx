import { type Translate, useT } from 'App/base/translations/Translator';
import type { BookingPeriod } from 'App/domain/period/bookingPeriod';
import { openRoute } from 'App/navigation/openRoute';
import type { Listing, PublicProfile } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { CarTiles } from './CarTiles';
import { fullName, type ProfileUser } from './profileUser';
import { RatingStars } from './RatingStars';
import { ReviewsCountRow, StatRow } from './StatRow';
import { VerifiedInfo } from './VerifiedInfo';

export interface UserProfileProps {
  /** Which side of the member's record is shown. */
  type: 'host' | 'guest';
  user: ProfileUser;
  /** Closes the profile. */
  setVisible: () => void;
  /** The period in which the host's other cars open. */
  dateTime?: Partial<BookingPeriod>;
  /** The car from whose page the profile was opened. It is left out of the host's other cars. */
  activeCarUUID?: string;
}

/** A member's record as a host, and as a guest. */
const SIDES = {
  host: (profile: PublicProfile, t: Translate) => ({
    trips: t('profile_hosted_trip_plural', { tripCount: profile.bookingsHosted }),
    ratings: profile.renterRatings,
    cars: profile.listings,
  }),
  guest: (profile: PublicProfile, t: Translate) => ({
    trips: t('profile_booking_title_plural', { bookingCount: profile.bookings }),
    ratings: profile.hostRatings,
    cars: [],
  }),
};

/** Hosts are reviewed by their guests, and guests by their hosts. */
export const reviewsOf = ({ renterReviews, hostReviews }: PublicProfile, type: UserProfileProps['type']) =>
  type === 'host' ? renterReviews : hostReviews;

/** All but the reviews. */
export function ProfileContent(props: UserProfileProps & { profile: PublicProfile }) {
  const { type, user, profile, activeCarUUID } = props;
  const name = { value: fullName(user) };
  const { trips, ratings, cars } = SIDES[type](profile, useT());
  const others = cars.filter(({ uuid }) => uuid !== activeCarUUID);
  return (
    <View style={styles.content}>
      <StatRow image={Images.bookings} text={trips} />
      <ReviewsCountRow count={ratings?.count ?? 0} avg={ratings?.average ?? 0} />
      <Divider />
      <VerifiedInfo name={name.value} items={profile.verifiedInfo} isVerified />
      <Divider />
      {others.length > 0 && (
        <>
          <AppText tKey="more_cars_from_host" value={name} accessibilityRole="header" bold title dark />
          <HostCarsList list={others} dateTime={props.dateTime} setVisible={props.setVisible} />
          <Divider />
        </>
      )}
      {ratings && reviewsOf(profile, type).length > 0 && (
        <View style={styles.ratings}>
          <AppText
            tKey="account_reviews_count"
            value={{ value: ratings.count }}
            accessibilityRole="header"
            bold
            title
            dark
          />
          <RatingStars score={ratings.average} counts={ratings.count} />
        </View>
      )}
    </View>
  );
}

interface HostCarsListProps extends Pick<UserProfileProps, 'dateTime' | 'setVisible'> {
  list: readonly Listing[];
}

function HostCarsList({ list, dateTime, setVisible }: HostCarsListProps) {
  const open = (car: Listing) => {
    openRoute('ProfileCarDetailsScreen', { ...dateTime, id: car.uuid, data: car });
    setVisible();
  };
  return <CarTiles cars={list} open={open} />;
}

const styles = StyleSheet.create({
  content: { gap: Metrics.section, padding: Metrics.section },
  ratings: { gap: 2 },
});
