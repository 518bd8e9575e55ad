import { PendingPaymentBanner } from 'App/domain/payment/PendingPaymentBanner';
import { useArrival } from 'App/ui/pages/useArrival';
import { Metrics } from 'App/ui/theme/Metrics';
import { COLUMN_WIDTH } from 'App/ui/theme/scale';
import { Animated, Easing, ScrollView, StyleSheet } from 'react-native';
import { PendingActionCard } from './PendingActionCard';
import { type HomeAction, pendingCard } from './pendingCards';

/** Room for the tallest card. The page below moves down with it, not at once. */
const MAX_HEIGHT = 260;

/** What waits for the member as a guest or as a host. */
export function PendingActionsStrip({ data }: { data: readonly HomeAction[] }) {
  return data.length > 0 ? <Strip data={data} /> : null;
}

function Strip({ data }: { data: readonly HomeAction[] }) {
  const arrival = useArrival(350, Easing.out(Easing.cubic));
  const translateX = arrival.interpolate({ inputRange: [0, 1], outputRange: [COLUMN_WIDTH, 0] });
  const maxHeight = arrival.interpolate({ inputRange: [0, 1], outputRange: [0, MAX_HEIGHT] });
  return (
    <Animated.View style={{ opacity: arrival, maxHeight, transform: [{ translateX }] }}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {data.map((action, position) => {
          const key = `${action.type}${position}`;
          if (action.type === 'pendingPaymentBooking' && action.userType === 'guest') {
            return <PendingPaymentBanner key={key} />;
          }
          const card = pendingCard(action);
          return card && <PendingActionCard key={key} card={card} />;
        })}
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: {
    gap: Metrics.halfSection,
    paddingHorizontal: Metrics.section,
    paddingTop: Metrics.section,
    paddingBottom: 4,
  },
});
