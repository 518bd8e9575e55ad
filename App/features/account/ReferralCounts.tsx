/*
 * Draws three counts in a row, for sign-ups, first bookings and shared cars, joined by short
 * dashed lines. The colours of each circle tell whether its count is above zero. A missing
 * referral shows as three zeros, so the card keeps its layout while the record loads.
 */
import type { TextKey } from 'App/base/translations/en';
import type { Referral } from 'App/services/records';
import { ShadowCard } from 'App/ui/lists/ShadowCard';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/** How far the friends have come who were invited: from signing up to sharing a car. */
export function ReferralCounts({ referral }: { referral?: Referral }) {
  const { signupCount, bookingCount, listingCount } = referral ?? {};
  return (
    <ShadowCard style={styles.card}>
      <View style={styles.content}>
        <AppText tKey="your_referrals" accessibilityRole="header" bold subheader dark centered />
        <View style={styles.counts}>
          <ReferralCount count={signupCount} label="sign_up_from_link" isSignUp />
          <ReferralConnector />
          <ReferralCount count={bookingCount} label="completed_first_booking" />
          <ReferralConnector />
          <ReferralCount count={listingCount} label="shared_their_car" />
        </View>
      </View>
    </ShadowCard>
  );
}

interface ReferralCountProps {
  count?: number;
  /** Translation key. */
  label: TextKey;
  /**
   * Picks the stronger colours, and only once the count is above zero.
   */
  isSignUp?: boolean;
}

/**
 * Fill and text colour go in pairs, so that a change of one is weighed against the other and the
 * figure stays legible.
 */
const NONE = { fill: Colors.lightGreyLight, text: Colors.grey };
const SOME_SIGN_UPS = { fill: Colors.primary, text: Colors.snow };
const SOME = { fill: '#F6F2FF', text: Colors.text };

/**
 * The default turns an undefined count into 0, both for the figure and for the choice of colours.
 */
function ReferralCount({ count = 0, label, isSignUp }: ReferralCountProps) {
  const some = isSignUp ? SOME_SIGN_UPS : SOME;
  // With 0 the colours are NONE even for sign-ups; with 1, sign-ups take SOME_SIGN_UPS and the
  // other two take SOME.
  const { fill, text } = count > 0 ? some : NONE;
  return (
    <View style={styles.count}>
      <View style={[styles.circle, { backgroundColor: fill }]}>
        <AppText bold fs={20} color={text}>
          {count}
        </AppText>
      </View>
      <AppText tKey={label} fs={12} color={Colors.darkGreyLight} centered />
    </View>
  );
}

/**
 * The three names serve only as React keys, as the strokes look alike. Three strokes of 5 and two
 * gaps of 5 make it 25 wide.
 */
const ReferralConnector = () => (
  <View style={styles.connector}>
    {['left', 'middle', 'right'].map((place) => (
      <View key={place} style={styles.stroke} />
    ))}
  </View>
);

/**
 * Also the height of the connector, so that its strokes sit level with the middle of the circles
 * and not of the taller columns with their labels.
 */
const CIRCLE = 60;

/**
 * Three counts of 80 and two connectors of 25 need a row of 290.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'stretch' },
  content: { gap: Metrics.section, paddingVertical: Metrics.section },
  counts: { flexDirection: 'row', justifyContent: 'center' },
  count: { width: 80, alignItems: 'center', gap: Metrics.halfSection },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  connector: { flexDirection: 'row', alignItems: 'center', gap: 5, height: CIRCLE },
  stroke: { width: 5, height: 1.5, backgroundColor: '#E3D7FC' },
});
