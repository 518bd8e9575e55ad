/*
 * Draws one pending card from ready-made data: a picture, a status label with a coloured bar, the
 * lines of text that are present, and a button. The card carries its own destination, so nothing
 * here depends on the type of the action behind it. Pressing the button hands the whole card to
 * open, which picks the store or a route.
 */
import { openStorePage } from 'App/context/openStorePage';
import { openRoute } from 'App/navigation/openRoute';
import { Button } from 'App/ui/buttons/Button';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useColumnWidth } from 'App/ui/theme/useColumnWidth';
import { StyleSheet, View } from 'react-native';
import { PENDING_ACTION_STATUS, type PendingCard } from './pendingCards';

/**
 * Comparing with 'store' also narrows the type: after it, opens can only be the object with route
 * and params.
 */
const open = ({ opens }: PendingCard) =>
  opens === 'store' ? openStorePage() : openRoute(opens.route, opens.params);

export function PendingActionCard({ card }: { card: PendingCard }) {
  // With a column of 360 the card is 306 wide, which leaves 54 free.
  const width = useColumnWidth() * 0.85;
  const { picture, status, text, car, period, button } = card;
  // The status is a key of the table, which gives a translation key for the label and the name of
  // a colour, not the colour itself.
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
        </View>
        <Button
          xsmall
          primaryReversed
          title={button}
          onPress={() => open(card)}
          buttonStyles={styles.button}
        />
      </View>
    </Card>
  );
}

/**
 * The bar has square corners, and overflow cuts them to the rounded border of the status label.
 */
const styles = StyleSheet.create({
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
