import { local } from 'App/base/time';
import { REASON_TO_COME } from 'App/domain/inspection/awaitsHost';
import { bookingSoon, isCodeOpen } from 'App/domain/inspection/leaveCode';
import { openRoute } from 'App/navigation/openRoute';
import { useIsHere } from 'App/requests/useIsHere';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { Booking, BookingInspection, ChangedBooking, Id } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import rent from 'App/state/rent';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { InspectionCodeParams } from '../params';
import { following } from './following';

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
const SOON = 1000;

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
  const latest = useRef({ read, goOn });
  latest.current = { read, goOn };

  const [{ start, stop }] = useState(() =>
    following({
      read: async () => {
        const answer = await latest.current.read();
        return answer.ok ? answer.data : null;
      },
      onAnswer: (inspection) => void latest.current.goOn(inspection),
    }),
  );
  useFocusEffect(
    useCallback(() => {
      start();
      return stop;
    }, [start, stop]),
  );

  const { isSending, submit } = useSubmit({
    send: async () => {
      stop();
      const answer = await read();
      if (answer.ok && isHere()) await goOn(answer.data);
      return answer;
    },
  });
  const skip = async () => {
    await submit();
    // It did not work: the host's answer still counts, and may be there by now.
    if (isHere() && onSkip) start(SOON);
  };
  return { skip, isSkipping: isSending };
}
