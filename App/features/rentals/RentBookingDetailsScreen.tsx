/*
 * Shows a guest's booking with its places, reviews and a way to report an issue. It starts from
 * the record in the route and swaps in the loaded one when it arrives. The status of that booking
 * then decides the tag, where going back leads and whether a report is offered.
 */
import { BookingReviewBox } from 'App/domain/booking/BookingReviewBox';
import { bookingPlaces } from 'App/domain/booking/bookingPlaces';
import { PlaceBlocks } from 'App/domain/booking/PlaceBlocks';
import { countryOf } from 'App/domain/car/countryOf';
import { ReportIssue } from 'App/domain/report/ReportIssue';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack, openRoute } from 'App/navigation/openRoute';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { Divider } from 'App/ui/lists/Divider';
import { BookingPage } from './booking/BookingPage';
import { awaitsAnswer } from './bookingStages';
import type { BookingParams } from './params';

export default function RentBookingDetailsScreen({ route: { params } }: ScreenProps<BookingParams>) {
  // The second function gets nothing before the first answer, so it then judges the record from
  // the route.
  const { data } = useFreshlyLoaded(
    () => api.getBooking(params.item.id),
    (now) => awaitsAnswer(now ?? params.item),
  );
  const booking = data ?? params.item;
  const { id, status, listing } = booking;
  // A declined booking is stored as pending_refund but tagged as rejected. Going back from it
  // opens the bookings instead of the previous page, and like a mere request it offers no report.
  const isRejected = status === 'pending_refund';
  return (
    <BookingPage
      booking={booking}
      tag={isRejected ? 'rejected' : status}
      goBack={isRejected ? () => openRoute('RentScreen') : goBack}
      places={
        <>
          <PlaceBlocks blocks={bookingPlaces(booking, countryOf(listing.pricing))} />
          <Divider />
        </>
      }
      reviews={<BookingReviewBox type="renter" bookingData={booking} />}
      report={
        status !== 'requested' &&
        !isRejected && <ReportIssue subject={id} send={(report) => api.reportBooking({ ...report, id })} />
      }
    />
  );
}
