/*
 * Places the windows that can lie over a car's page and connects them to the booking. The page
 * owns `sheet`; each window compares it with its own name, and closing one asks the page to set
 * undefined. The picker writes its choice into the booking's period part by part and gets the
 * booking's check as its callback, while the price window and the confirmation both lead to the
 * same checkout.
 */
import { local } from 'App/base/time';
import { PriceBreakdown } from 'App/domain/booking/PriceBreakdown';
import { countryOf } from 'App/domain/car/countryOf';
import type { BookingPeriod } from 'App/domain/period/bookingPeriod';
import { GuestDateTimePicker } from 'App/domain/period/GuestDateTimePicker';
import { ContactModal } from 'App/domain/person/ContactModal';
import { UserProfileModal } from 'App/domain/person/UserProfileModal';
import type { ListingDetails } from 'App/services/records';
import { availableDates } from './availableDates';
import { CheckoutConfirmModal } from './CheckoutConfirmModal';
import { ReportSheet } from './ReportSheet';
import type { Booking } from './useBooking';

/**
 * A name alone does not guarantee a window: 'host' also needs `car.user`, and 'report' a verified
 * member. Otherwise nothing appears.
 */
export type CarSheet = 'period' | 'price' | 'confirmation' | 'contact' | 'host' | 'report';

interface CarSheetsProps {
  car: ListingDetails;
  booking: Booking;
  sheet: CarSheet | undefined;
  /**
   * Undefined closes whatever is open. The page may ignore a request: `CarPage` drops 'period'
   * while the booking is being sent.
   */
  open: (sheet: CarSheet | undefined) => void;
  isVerified: boolean;
  openLiveChat: () => void;
}

/** The windows over the page: at most one is open. */
export function CarSheets({ car, booking, sheet, open, isVerified, openLiveChat }: CarSheetsProps) {
  const { offer, period, setPeriod, goToCheckout } = booking;
  const close = () => open(undefined);
  // Makes a setter for one part of the period. It builds on the latest period, not on that of this
  // render, so several parts can be set in a row: startTime '10:00' and then endTime '18:00' keeps
  // both, where a copy of the rendered period would lose the first.
  const changePeriod = (part: keyof BookingPeriod) => (value: string | null) =>
    setPeriod((now) => ({ ...now, [part]: value }));
  return (
    <>
      <GuestDateTimePicker
        {...period}
        showDateModal={sheet === 'period'}
        setDateModalVisibility={close}
        flag="localSearch"
        listingUUID={car.uuid}
        availableDates={availableDates(car, local().format('YYYY-MM-DD'))}
        setStartDay={changePeriod('startDate')}
        setEndDay={changePeriod('endDate')}
        setStartTime={changePeriod('startTime')}
        setEndTime={changePeriod('endTime')}
        callBack={booking.checkPeriod}
      />
      <PriceBreakdown
        showPriceModal={sheet === 'price'}
        onPress={close}
        price={offer.kind === 'quote' ? offer.quote : null}
        country={countryOf(car.pricing)}
        checkout={goToCheckout}
      />
      <CheckoutConfirmModal
        {...period}
        visible={sheet === 'confirmation'}
        hideModal={close}
        onConfirmCheckout={() => {
          // Clears `sheet` before the checkout starts, so the confirmation is not still open on
          // this page afterwards.
          close();
          goToCheckout();
        }}
      />
      <ContactModal
        visible={sheet === 'contact'}
        hideModal={close}
        contactType="host"
        contactEnable={false}
        onLiveChat={openLiveChat}
      />
      {car.user && (
        <UserProfileModal
          visible={sheet === 'host'}
          setVisible={close}
          type="host"
          user={car.user}
          activeCarUUID={car.uuid}
          dateTime={period}
        />
      )}
      {isVerified && <ReportSheet uuid={car.uuid} visible={sheet === 'report'} hideModal={close} />}
    </>
  );
}
