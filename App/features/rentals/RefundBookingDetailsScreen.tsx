import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack } from 'App/navigation/openRoute';
import { BookingPage } from './booking/BookingPage';
import type { BookingParams } from './params';

/** A booking that the host declined, with the money that the guest paid for it. */
export default function RefundBookingDetailsScreen({ route }: ScreenProps<BookingParams>) {
  return <BookingPage booking={route.params.item} tag="rejected" goBack={goBack} />;
}
