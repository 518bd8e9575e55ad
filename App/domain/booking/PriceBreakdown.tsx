import { useT } from 'App/base/translations/Translator';
import type { CountryCode } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Images } from 'App/ui/theme/images';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ShownPrice } from './bookingPriceRules';
import { PriceBreakdownStyles } from './PriceBreakdownStyles';
import { PriceRows } from './PriceRows';

interface PriceBreakdownProps {
  showPriceModal: boolean;
  /** Closes the sheet. */
  onPress: () => void;
  price?: ShownPrice | null;
  /** Names some lines differently. */
  country?: CountryCode;
  checkout?: () => void;
  /** Either leaves out the button that goes on to the checkout. */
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
  if (!price) return null;
  const goOn = () => {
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
      <ScrollView contentContainerStyle={PriceBreakdownStyles.container}>
        <AppText tKey="booking_fee_details_title" bold />
        <View style={styles.lines}>
          <PriceRows price={price} country={country} />
        </View>
        <View style={PriceBreakdownStyles.itemWrapper}>
          <AppText tKey="total_title" bold>
            Total
          </AppText>
          <AppText bold style={PriceBreakdownStyles.sum}>
            {formatPrice(price.netAmount, price.currency)}
          </AppText>
        </View>
      </ScrollView>
      {!rent && !noCTA && (
        <View style={PriceBreakdownStyles.buttonContainer}>
          <Button title="next_btn" onPress={goOn} />
        </View>
      )}
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  lines: { marginBottom: 4, paddingBottom: 4, borderBottomWidth: 1, borderBottomColor: '#DADADA' },
});
