import { local } from 'App/base/time';
import { REASON_TO_COME } from 'App/domain/inspection/awaitsHost';
import { bookingSoon, isCodeOpen } from 'App/domain/inspection/leaveCode';
import { openRoute } from 'App/navigation/openRoute';
import { useIsHere } from 'App/requests/useIsHere';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { Booking, BookingInspection, ChangedBooking, Id } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import rent from 'App/state/rent';
import { useRef } from 'react';
import type { InspectionCodeParams } from '../params';

/** Until the booking can be read, the guest knows at least that they have to photograph the car again. */
function refused(inspection: BookingInspection, known: readonly Booking[]): ChangedBooking {
  const id = inspection.bookingId ?? '';
  const others = known.find((booking) => booking.id === id)?.bookingInspection ?? [];
  const bookingInspection = [...others.filter((other) => other.id !== inspection.id), inspection];
  return { id, status: 'active', reason: REASON_TO_COME, bookingInspection };
}

/** The list of bookings may not get through a moment later: what the host has said is known by then. */
async function changeBy(inspection: BookingInspection, known: readonly Booking[]) {
  const { status, type, bookingId: id } = inspection;
  if (id === undefined || status === 'pending') return null;
  // Only the booking knows the reason.
  if (status === 'rejected') return rent.rentUpdate((await bookingSoon(id)) ?? refused(inspection, known));
  if (type === 'end') return rent.rentRemove({ id });
  return rent.rentUpdate({ id, status: 'active', bookingStartAt: local().toISOString() });
}

/** Milliseconds. */
const NEXT_LOOK = 10_000;

/** Waits for the host's answer to an inspection and goes on with it; `skip` goes on without it. */
export function useHandOver(inspectionId: Id, onSkip: InspectionCodeParams['onSkip']) {
  const isHere = useIsHere();
  const dispatch = useAppDispatch();
  const { list } = useAppSelector((state) => state.rent);

  const read = () => api.getBookingInspection({ bookingInspectionId: inspectionId });
  /** The guest has to take the photos anew, or can drive on. */
  const goOn = async (inspection: BookingInspection) => {
    const { status } = inspection;
    const change = await changeBy(inspection, list);
    if (change) dispatch(change);
    if (!isCodeOpen()) return;
    if (status === 'rejected') openRoute('RentScreen');
    else if ((await onSkip?.(status === 'pending')) && status === 'pending') {
      const skipped = await changeBy({ ...inspection, status: 'accepted' }, list);
      if (skipped) dispatch(skipped);
    }
  };
  /** The host has answered, or the guest doesn't wait for it. */
  const isOver = useRef(false);
  const lookForAnswer = async () => {
    if (isOver.current) return;
    const answer = await read();
    if (!answer.ok || answer.data.status === 'pending' || isOver.current || !isHere()) return;
    isOver.current = true;
    await goOn(answer.data);
  };
  const lookNow = useKeepFresh(lookForAnswer, {
    onVisit: () => {
      isOver.current = false;
      return lookForAnswer();
    },
    every: NEXT_LOOK,
  });

  const { isSending, submit } = useSubmit({
    send: async () => {
      isOver.current = true;
      const answer = await read();
      if (answer.ok && isHere()) await goOn(answer.data);
      return answer;
    },
  });
  const skip = async () => {
    await submit();
    if (!isHere() || !onSkip) return;
    // It did not work: the host's answer still counts, and may be there by now.
    isOver.current = false;
    lookNow();
  };
  return { skip, isSkipping: isSending };
}
