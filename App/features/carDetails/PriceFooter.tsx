import type { TextKey } from 'App/base/translations/en';
import { CarDetailsStyles } from 'App/domain/car/CarDetailsStyles';
import { countryOf } from 'App/domain/car/countryOf';
import { SeasonalBundleBanner } from 'App/domain/car/SeasonalBundleBanner';
import type { ListingDetails, Quote } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { scale } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CarSheet } from './CarSheets';
import { totalOf } from './offer';
import type { Booking } from './useBooking';

interface PriceFooterProps {
  car: ListingDetails;
  booking: Booking;
  open: (sheet: CarSheet) => void;
  /** Shows the spinner while something else, such as the support chat, is being opened. */
  isBusy?: boolean;
}

/** Below the scrolling page, always in view: the price, if the app knows it, and the next step. */
export function PriceFooter(props: PriceFooterProps) {
  const { bottom } = useSafeAreaInsets();
  const { offer, isSending } = props.booking;
  return (
    <View style={[CarDetailsStyles.bookButtonContainer, styles.footer, { marginBottom: bottom }]}>
      <SeasonalBundleBanner
        pricing={offer.kind === 'quote' ? offer.quote : null}
        countryCode={countryOf(props.car.pricing)}
      />
      {props.isBusy || isSending || offer.kind === 'running' ? (
        <LoadingIndicator type="small" style={styles.spinner} />
      ) : (
        <PriceAndButtons {...props} />
      )}
    </View>
  );
}

function PriceAndButtons({ car, booking, open }: PriceFooterProps) {
  const { offer, checkAgain, goToCheckout } = booking;
  const contact = <FooterButton title="contact_title" outline onPress={() => open('contact')} />;
  const selectDates = <FooterButton title="select_dates_btn" onPress={() => open('period')} />;
  if (offer.kind === 'quote') {
    const isConfirmed = countryOf(car.pricing) !== 'ID' || !offer.isChecked;
    return (
      <>
        <Total quote={offer.quote} showBreakdown={() => open('price')} />
        <Row>
          {contact}
          <FooterButton
            title="next_btn"
            onPress={() => (isConfirmed ? goToCheckout() : open('confirmation'))}
          />
        </Row>
      </>
    );
  }
  if (offer.kind === 'refused') {
    return (
      <Row>
        <View>
          <AppText bold dark>
            {formatPrice(car.pricing.basePrice, car.pricing.currency)}
          </AppText>
          <AppText tKey="car_card_per_day" small />
        </View>
        {selectDates}
      </Row>
    );
  }
  return (
    <Row>
      {contact}
      {offer.kind === 'failed' ? (
        <FooterButton title="try_again_btn" onPress={() => void checkAgain()} />
      ) : (
        selectDates
      )}
    </Row>
  );
}

function Total({ quote, showBreakdown }: { quote: Quote; showBreakdown: () => void }) {
  const { amount, struck } = totalOf(quote);
  return (
    <Row>
      <View>
        <AppText tKey="total_title" />
        <Tappable reach={12} onPress={showBreakdown}>
          <AppText tKey="price_breakdown_label" caption underline primaryColor />
        </Tappable>
      </View>
      <View>
        <AppText bold dark alignRight>
          {amount}
        </AppText>
        {struck && (
          <AppText caption error alignRight style={styles.struck}>
            {struck}
          </AppText>
        )}
      </View>
    </Row>
  );
}

const Row = ({ children }: { children: ReactNode }) => (
  <View style={CarDetailsStyles.bookButtonWrapper}>{children}</View>
);

const FooterButton = (props: { title: TextKey; outline?: boolean; onPress: () => void }) => (
  <Button small buttonStyles={styles.button} {...props} />
);

const styles = StyleSheet.create({
  footer: { gap: 12 },
  spinner: { flex: 0, minHeight: scale(36) },
  button: { flex: 1 },
  struck: { textDecorationLine: 'line-through' },
});
