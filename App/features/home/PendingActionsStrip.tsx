/*
 * Shows the member's pending actions as a row of cards that scrolls sideways and slides in from
 * the right. Each action becomes a payment banner, a card made by pendingCard, or nothing. One
 * animated value drives the opacity, the shift and the height together, so the page below moves
 * down while the cards arrive.
 */
import { getNewestVersion } from 'App/context/openStorePage';
import { TimesNote } from 'App/domain/car/TimesNote';
import { PendingPaymentBanner } from 'App/domain/payment/PendingPaymentBanner';
import { openRoute } from 'App/navigation/openRoute';
import { Button } from 'App/ui/buttons/Button';
import { Card } from 'App/ui/lists/Card';
import { useArrival } from 'App/ui/pages/useArrival';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { COLUMN_WIDTH, useColumnWidth } from 'App/ui/theme/scale';
import { Animated, Easing, ScrollView, StyleSheet, View } from 'react-native';
import { type HomeAction, PENDING_ACTION_STATUS, type PendingCard, pendingCard } from './pendingCards';

/** As high as the tallest card. The strip grows to it, so that the page below slides down instead of jumping. */
const MAX_HEIGHT = 260;

/** Cards for what the member should do next, as a guest or as a host. */
export function PendingActionsStrip({ data }: { data: readonly HomeAction[] }) {
  // Strip is a component of its own so that its animation hook runs only while there are actions.
  // When the list becomes empty Strip unmounts, and a later list starts with fresh state.
  return data.length > 0 ? <Strip data={data} /> : null;
}

function Strip({ data }: { data: readonly HomeAction[] }) {
  const arrival = useArrival(350, Easing.out(Easing.cubic));
  // Both values follow arrival from 0 to 1. Halfway, the strip is half a column to the right and
  // may be 130 high. The limit of 260 still holds after the arrival, so MAX_HEIGHT has to grow if
  // a card gets taller.
  const translateX = arrival.interpolate({ inputRange: [0, 1], outputRange: [COLUMN_WIDTH, 0] });
  const maxHeight = arrival.interpolate({ inputRange: [0, 1], outputRange: [0, MAX_HEIGHT] });
  return (
    <Animated.View style={{ opacity: arrival, maxHeight, transform: [{ translateX }] }}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {data.map((action, position) => {
          // The same type can occur twice, for example for two trips, so the position keeps the
          // keys apart: upcomingBooking0 and upcomingBooking1.
          const key = `${action.type}${position}`;
          // This has to come before pendingCard, whose guest table has no row for this type and
          // would give null. The banner gets nothing from the action. A host's action of the same
          // type goes on to pendingCard.
          if (action.type === 'pendingPaymentBooking' && action.userType === 'guest') {
            return <PendingPaymentBanner key={key} />;
          }
          // An action without a card gives null, which React leaves out, so the other cards are
          // not affected.
          const card = pendingCard(action);
          return card && <PendingActionCard key={key} card={card} />;
        })}
      </ScrollView>
    </Animated.View>
  );
}

/**
 * A card opens either the store or a route. For example, a guest's active booking leads to
 * RentScreen with the tab "active".
 */
const openTarget = ({ opens }: PendingCard) =>
  opens === 'store' ? getNewestVersion() : openRoute(opens.route, opens.params);

function PendingActionCard({ card }: { card: PendingCard }) {
  const width = useColumnWidth() * 0.85;
  // Fields that are missing take no room. The note about the times belongs to the period, so a
  // listing alone doesn't bring it up.
  const { picture, status, text, car, period, listing, button } = card;
  const { label, colour } = PENDING_ACTION_STATUS[status];
  return (
    <Card style={[styles.card, { width }]}>
      <PictureView picture={Images[picture]} size={60} />
      <View style={styles.content}>
        <View style={styles.status}>
          <View style={[styles.bar, { backgroundColor: Colors[colour] }]} />
          <AppText tKey={label} small dark numberOfLines={1} shrink />
        </View>
        <View style={styles.texts}>
          {text && <AppText tKey={text} caption />}
          {car && (
            <AppText bold dark numberOfLines={1}>
              {car}
            </AppText>
          )}
          {period && <AppText caption>{period}</AppText>}
          {period && listing && <TimesNote car={listing} />}
        </View>
        <Button
          xsmall
          primaryReversed
          title={button}
          onPress={() => openTarget(card)}
          buttonStyles={styles.button}
        />
      </View>
    </Card>
  );
}

/**
 * The side padding belongs to the content of the scroll view, so the first card starts in line
 * with the page while cards can still scroll up to the edge. Cards in the row stretch to the
 * height of the tallest, and the growing block of texts pushes each button to the bottom, so that
 * the buttons line up.
 */
const styles = StyleSheet.create({
  strip: {
    gap: Metrics.halfSection,
    paddingHorizontal: Metrics.section,
    paddingTop: Metrics.section,
    paddingBottom: 4,
  },
  card: { flexDirection: 'row', gap: scale(12), padding: scale(12) },
  content: { flex: 1, gap: Metrics.halfSection },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingRight: 8,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.lightGreyLight,
    backgroundColor: Colors.snow,
  },
  bar: { width: 6, height: 20 },
  texts: { flex: 1, gap: 2 },
  button: { alignSelf: 'flex-start', paddingHorizontal: Metrics.section },
});
