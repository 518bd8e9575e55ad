import { CarCardContent } from 'App/domain/car/CarCardContent';
import { CarDetailsStyles } from 'App/domain/car/CarDetailsStyles';
import type { CarDetailsParams } from 'App/domain/car/visit';
import { Host } from 'App/domain/person/Host';
import { useLiveChat } from 'App/domain/person/useLiveChat';
import type { ListingDetails } from 'App/services/records';
import { scale } from 'App/ui/theme/Metrics';
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { AvailabilityNotice, BookingExistsDialog } from './AvailabilityNotice';
import { CarContent } from './CarContent';
import { CarPhotoPage } from './CarPhotoPage';
import { type CarSheet, CarSheets } from './CarSheets';
import { isTaken } from './offer';
import { PriceFooter } from './PriceFooter';
import { useBooking } from './useBooking';
import { useVerification, VerificationGate } from './VerificationGate';
import type { Visit } from './visit';

interface CarPageProps {
  car: ListingDetails;
  visit: Visit;
  /** The parameters with which the page was opened. */
  params: NonNullable<CarDetailsParams>;
}

/** How far the page scrolls to show the booking period and the notice below it. */
const PERIOD_POSITION = scale(260);

export function CarPage({ car, visit, params }: CarPageProps) {
  const scroller = useRef<ScrollView>(null);
  const [sheet, setSheet] = useState<CarSheet>();
  const verification = useVerification();
  const booking = useBooking(car, visit);
  const liveChat = useLiveChat();
  const { offer, period } = booking;
  // The page marks the record of the card that opened it, so that the card shows the change as well.
  const [markedCar] = useState(() => params.data ?? { ...car, bookmark: car.bookmark ?? params.isBookmark });

  const newQuote = offer.kind === 'quote' && offer.isChecked ? offer.quote : null;
  const notAvailable = isTaken(offer);
  const showPeriod = () => scroller.current?.scrollTo({ y: PERIOD_POSITION, animated: true });
  const hasNotice = notAvailable || newQuote?.isOutOfAvailability === true;
  useEffect(() => {
    if (hasNotice) showPeriod();
  }, [hasNotice]);

  const open = (next: CarSheet | undefined) => {
    // The checkout is about to open with the present period: a new choice would be lost.
    if (next !== 'period' || !booking.isSending) setSheet(next);
  };
  return (
    <View style={CarDetailsStyles.container}>
      <CarPhotoPage car={car} markedCar={markedCar} toggleMark={params.bookmark} scroller={scroller}>
        <CarCardContent
          isHeading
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
          notice={<AvailabilityNotice offer={offer} period={period} otherCars={booking.otherCars} />}
          isLoadingMember={verification.isRunning}
          gate={verification.isLocked ? <VerificationGate /> : undefined}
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
      {/* Hidden while the member chooses another period: the dialog is about the last one. */}
      {sheet !== 'period' && <BookingExistsDialog offer={offer} onClose={showPeriod} />}
    </View>
  );
}
