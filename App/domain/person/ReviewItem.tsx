import { local } from 'App/base/time';
import type { Review } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { MemberAvatar } from './Avatar';

interface ReviewItemProps {
  item: Review;
  /** Draws a line below. */
  seperator?: boolean;
}

export function ReviewItem({ item, seperator = true }: ReviewItemProps) {
  const { user, createdAt, review } = item;
  return (
    <View>
      <View style={styles.header}>
        <MemberAvatar user={user} />
        <View style={styles.about}>
          <AppText bold>{user?.displayName}</AppText>
          {createdAt && (
            <AppText caption light>
              {local(createdAt).format('MMM YYYY')}
            </AppText>
          )}
        </View>
      </View>
      <AppText style={styles.text}>{review}</AppText>
      {seperator && <Divider customStyle={styles.separator} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  about: { flexShrink: 1, gap: 2 },
  text: { marginTop: 12 },
  separator: { marginVertical: Metrics.section },
});
