/*
 * Shows a price in a sheet from the bottom: the rows scroll together with the total, while the
 * button to the checkout stays below them. `PriceRows` draws the single lines, and the total is
 * `netAmount` as it comes with the price, not a sum made here. The caller owns the visibility:
 * close icon, sheet and button all report through `onPress`.
 */
import { useT } from 'App/base/translations/Translator';
import type { CountryCode } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Fonts } from 'App/ui/theme/Fonts';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ShownPrice } from './bookingPriceRules';
import { PriceBreakdownStyles, PriceRows } from './PriceRows';

interface PriceBreakdownProps {
  showPriceModal: boolean;
  /** Closes the sheet. */
  onPress: () => void;
  /**
   * Without a price nothing is drawn, even if `showPriceModal` is true.
   */
  price?: ShownPrice | null;
  /** Some price lines are shown in one country only. */
  country?: CountryCode;
  /**
   * Called after `onPress` when the button is pressed. If it is left out, the button merely closes
   * the sheet.
   */
  checkout?: () => void;
  /** Either of these leaves out the button to the checkout. */
  rent?: boolean;
  noCTA?: boolean;
}

export function PriceBreakdown({
  showPriceModal,
  onPress,
  price,
  country,
  checkout,
  rent,
  noCTA,
}: PriceBreakdownProps) {
  const t = useT();
  // Has to come after `useT`: React needs the same hooks in each render, and the price may arrive
  // later.
  if (!price) return null;
  const continueToCheckout = () => {
    // Asks for the sheet to be closed first, so that it does not stay open over what `checkout`
    // brings up.
    onPress();
    checkout?.();
  };
  return (
    <BottomModal
      visible={showPriceModal}
      hideModal={onPress}
      height="80%"
      accessibilityLabel={t('price_breakdown_label')}
    >
      <HeaderBar leftIcon={Images.iconHeaderClose} leftAction={onPress} title="price_breakdown_label" />
      <ScrollView contentContainerStyle={styles.content}>
        <AppText tKey="booking_fee_details_title" bold />
        <View style={styles.lines}>
          <PriceRows price={price} country={country} />
        </View>
        <View style={PriceBreakdownStyles.itemWrapper}>
          <AppText tKey="total_title" bold />
          <AppText bold style={styles.sum}>
            {formatPrice(price.netAmount, price.currency)}
          </AppText>
        </View>
      </ScrollView>
      {!rent && !noCTA && (
        <View style={styles.button}>
          <Button title="next_btn" onPress={continueToCheckout} />
        </View>
      )}
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Metrics.section, paddingBottom: Metrics.section },
  sum: { fontFamily: Fonts.type.rubikMedium },
  button: { paddingHorizontal: Metrics.section, paddingTop: Metrics.section },
  lines: { marginBottom: 4, paddingBottom: 4, borderBottomWidth: 1, borderBottomColor: '#DADADA' },
});
