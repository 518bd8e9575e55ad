import { local } from 'App/base/time';
import { useT } from 'App/base/translations/Translator';
import { LongList } from 'App/platform/longList';
import type { Review } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Avatar, AvatarStyles, InitialsAvatar } from './Avatar';
import { fullName } from './profileUser';
import { RatingStars } from './RatingStars';

interface ReviewsListProps {
  /** Undefined until the reviews have loaded. */
  list: readonly Review[] | undefined;
  /** Scrolls with the reviews. */
  header?: ReactElement;
  contentStyle?: StyleProp<ViewStyle>;
}

/** What others said of a member. */
export const ReviewsList = ({ list, header, contentStyle }: ReviewsListProps) => (
  <LongList
    data={list ?? []}
    keyOf={(_, index) => String(index)}
    renderRow={(review, index) => (
      <View style={styles.row}>
        {index > 0 && <Divider />}
        <MemberReview {...review} />
      </View>
    )}
    header={header}
    footer={list?.length === 0 ? <NoReviews /> : undefined}
    contentStyle={contentStyle}
  />
);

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
  row: { gap: Metrics.section, paddingHorizontal: Metrics.section, paddingBottom: Metrics.section },
  review: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  about: { flex: 1, gap: 2 },
  initials: { width: 40, height: 40, borderRadius: 20 },
  car: { borderRadius: 8 },
});
