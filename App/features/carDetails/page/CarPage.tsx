/*
 * Puts a car's page together around one booking and one verification state. From the offer that
 * useBooking yields come the changed price on the card, the notice and the dialog, while the
 * verification decides on the price footer and the gate. The content, the footer and the sheets
 * all open sheets through one shared function. A new notice scrolls the page back to the period,
 * and so does closing the dialog.
 */
import { CarCardContent } from 'App/domain/car/CarCardContent';
import { CarDetailsStyles } from 'App/domain/car/CarDetailsStyles';
import type { CarDetailsParams } from 'App/domain/car/visit';
import { Host } from 'App/domain/person/Host';
import { useLiveChat } from 'App/domain/person/useLiveChat';
import type { RouteName } from 'App/navigation/openRoute';
import type { ListingDetails } from 'App/services/records';
import { scale } from 'App/ui/theme/Metrics';
import { useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { CarContent } from '../sections/CarContent';
import { AvailabilityNotice } from './AvailabilityNotice';
import { BookingExistsDialog } from './BookingExistsDialog';
import { CarPhotoPage } from './CarPhotoPage';
import { type CarSheet, CarSheets } from './CarSheets';
import { reasonOf } from './offer';
import { PriceFooter } from './PriceFooter';
import { useBooking } from './useBooking';
import { useVerification } from './useVerification';
import { VerificationGate } from './VerificationGate';
import type { Visit } from './visit';

interface CarPageProps {
  car: ListingDetails;
  visit: Visit;
  /** What led here. */
  from: NonNullable<CarDetailsParams>;
}

/** Where the booking period stands, and what is said of it. */
const PERIOD_AT = scale(260);

export function CarPage({ car, visit, from }: CarPageProps) {
  const scroller = useRef<ScrollView>(null);
  // One value stands for all sheets, so two can't be asked for at once; undefined means none.
  const [sheet, setSheet] = useState<CarSheet>();
  const verification = useVerification();
  const booking = useBooking(car, visit);
  const liveChat = useLiveChat();
  const { offer, period } = booking;
  // Marked here, the car is marked on the card as well: both draw the same record.
  const [marked] = useState(() => from.data ?? { ...car, bookmark: car.bookmark ?? from.isBookmark });

  // Null unless the quote comes from a check made on this page. The one for the period that led
  // here has isChecked false, so card and content get no changed price then.
  const newQuote = offer.kind === 'quote' && offer.isChecked ? offer.quote : null;
  const notAvailable = offer.kind === 'refused' && reasonOf(offer.refusal) === 'not_available';
  const showPeriod = () => scroller.current?.scrollTo({ y: PERIOD_AT, animated: true });
  // The period that led here may bring a notice as well, but newQuote is null then and the page
  // stays where it opened.
  const hasNotice = notAvailable || newQuote?.isOutOfAvailability === true;
  // Runs when hasNotice changes, not with each new offer. While a check runs the offer is
  // 'running' and hasNotice is false, so a second unavailable period scrolls again.
  useEffect(() => {
    if (hasNotice) showPeriod();
  }, [hasNotice]);

  const open = (next: CarSheet | undefined) => {
    // A period chosen now would not be the one that is on its way to the checkout.
    if (next !== 'period' || !booking.isSending) setSheet(next);
  };
  // Read from the route, since the same page may stand under several route names; the gate hands
  // it on as the place to come back to.
  const returnTo = useRoute().name as RouteName;
  return (
    <View style={CarDetailsStyles.container}>
      <CarPhotoPage car={car} marked={marked} mark={from.bookmark} scroller={scroller}>
        <CarCardContent
          data={car}
          changedPrice={newQuote}
          cardContentStyle={CarDetailsStyles.carDetailContent}
        />
        <CarContent
          item={car}
          period={period}
          newData={newQuote}
          notAvailable={notAvailable}
          choosePeriod={() => open('period')}
          report={() => open('report')}
          host={car.user?.firstName ? <Host user={car.user} onPress={() => open('host')} /> : null}
          notice={<AvailabilityNotice offer={offer} period={period} others={booking.others} />}
          isLoadingMember={verification.isRunning}
          gate={verification.isClosed ? <VerificationGate returnTo={returnTo} /> : undefined}
        />
      </CarPhotoPage>
      {verification.isVerified && (
        <PriceFooter car={car} booking={booking} open={open} isBusy={liveChat.isOpening} />
      )}
      <CarSheets
        {...{ car, booking, sheet, open }}
        isVerified={verification.isVerified}
        openLiveChat={liveChat.open}
      />
      {/* While another period is being chosen, nothing is said of the one before. */}
      {sheet !== 'period' && <BookingExistsDialog offer={offer} onClose={showPeriod} />}
    </View>
  );
}
