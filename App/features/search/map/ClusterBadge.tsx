/*
 * Draws a number in bold white on a rounded badge in the primary colour.
 */
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { scale } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/**
 * Both the height and the least width. With half of it as the corner radius, a short number gives
 * a circle and a longer one a pill.
 */
export const BADGE_SIZE = scale(36);

export const ClusterBadge = ({ count }: { count: number }) => (
  <View style={styles.badge}>
    <AppText bold white>
      {count}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    minWidth: BADGE_SIZE,
    height: BADGE_SIZE,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE_SIZE / 2,
    backgroundColor: Colors.primary,
  },
});
