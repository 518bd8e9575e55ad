import { local } from 'App/base/time';
import { useT } from 'App/base/translations/Translator';
import type { RatingSummary, Review } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { Avatar, AvatarStyles, InitialsAvatar } from './Avatar';
import { fullName } from './profileUser';
import { RatingStars } from './RatingStars';

interface ReviewsListProps {
  list?: readonly Review[];
  /** Stands above the reviews. */
  ratings?: RatingSummary;
}

/** What others said of a member. The page around it scrolls. */
export function ReviewsList({ list = [], ratings }: ReviewsListProps) {
  if (list.length === 0) return <NoReviews />;
  return (
    <View style={styles.list}>
      {ratings && (
        <View style={styles.about}>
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
      {list.map((review, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: reviews have no id, and the list never changes its order.
        <View key={index} style={styles.list}>
          {index > 0 && <Divider />}
          <MemberReview {...review} />
        </View>
      ))}
    </View>
  );
}

export function NoReviews() {
  const t = useT();
  return (
    <PictureView
      picture={Images.noReviews}
      size={200}
      label={t('car_detail_no_reviews_yet')}
      style={styles.none}
    />
  );
}

export function MemberReview({ user, createdAt, rating, review, featuredMedia }: Review) {
  return (
    <View style={styles.review}>
      <View style={styles.header}>
        {user?.picture ? (
          <Avatar image={user.picture} />
        ) : (
          <View style={AvatarStyles.frame}>
            <InitialsAvatar user={user ?? {}} customStyle={styles.initials} />
          </View>
        )}
        <View style={styles.about}>
          <AppText bold>{fullName(user)}</AppText>
          {createdAt && (
            <AppText caption light>
              {local(createdAt).format('MMM YYYY')}
            </AppText>
          )}
          <RatingStars score={rating} />
        </View>
        {featuredMedia ? (
          <PictureView picture={featuredMedia} size={36} fit="cover" style={styles.car} />
        ) : null}
      </View>
      {review ? <AppText>{review}</AppText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  none: { alignSelf: 'center' },
  list: { gap: Metrics.section },
  review: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  about: { flex: 1, gap: 2 },
  initials: { width: 40, height: 40, borderRadius: 20 },
  car: { borderRadius: 8 },
});
