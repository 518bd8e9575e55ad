/*
 * Renders the foot of the first step: the total price, a way to its details, and the button that
 * goes on. While isLoading is true a spinner stands in for all of it, so NEXT can't be pressed
 * then. An outdated price stays visible with a notice above it. The price, the flags and the
 * actions come in through the props.
 */
import type { Quote } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { Shadows } from 'App/ui/theme/shadows';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OutdatedPrice } from '../OutdatedPrice';

interface StepOneFooterProps {
  quote: Quote;
  isLoading: boolean;
  /**
   * Adds the notice above the total; the total and the button stay.
   */
  isOutdated: boolean;
  /**
   * Handed to OutdatedPrice, so it shows only while isOutdated is true.
   */
  refusal: string | undefined;
  loadPrice: () => void;
  showDetails: () => void;
  next: () => void;
}

export function StepOneFooter(props: StepOneFooterProps) {
  // The inset is added to the normal padding: with a section of, say, 16 and an inset of 34 the
  // bottom gets 50. paddingBottom wins over the padding in styles.footer.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.footer, { paddingBottom: Metrics.section + bottom }]}>
      {props.isLoading ? <LoadingIndicator type="small" style={styles.spinner} /> : <Total {...props} />}
    </View>
  );
}

const Total = ({ quote, isOutdated, refusal, loadPrice, showDetails, next }: StepOneFooterProps) => (
  <>
    {isOutdated && <OutdatedPrice refusal={refusal} onRetry={loadPrice} />}
    <View style={styles.row}>
      <View style={styles.price}>
        <AppText bold dark subheader>
          {formatPrice(quote.totalAmount, quote.currency)} <AppText tKey="checkout_price_total" caption />
        </AppText>
        <Tappable reach={12} onPress={showDetails} style={styles.details}>
          <AppText tKey="view_details" caption underline primaryColor />
          <PictureView picture={Images.hint} size={14} />
        </Tappable>
      </View>
      <Button title="next_btn" onPress={next} buttonStyles={styles.next} />
    </View>
  </>
);

/**
 * The spinner's minHeight keeps the footer from collapsing while the price loads.
 */
const styles = StyleSheet.create({
  footer: {
    gap: 12,
    padding: Metrics.section,
    backgroundColor: Colors.snow,
    boxShadow: Shadows.above,
  },
  spinner: { flex: 0, minHeight: scale(48) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Metrics.section },
  price: { flex: 1, gap: 6 },
  details: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  next: { width: scale(140) },
});
