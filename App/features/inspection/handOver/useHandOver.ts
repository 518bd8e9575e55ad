import { api } from 'App/services/api';
import type { BookingInspection, Id } from 'App/services/records';
import { openRoute } from 'App/shell/navigation/openRoute';
import { useIsHere } from 'App/ui/useIsHere';
import { useSubmit } from 'App/ui/useSubmit';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { InspectionCodeParams } from '../params';
import { following, PAUSE } from './following';

/** Waits for the host's answer to an inspection and goes on with it; `skip` goes on without it. */
export function useHandOver(inspectionId: Id, onSkip: InspectionCodeParams['onSkip']) {
  const isHere = useIsHere();
  const newest = useRef<BookingInspection>(undefined);

  const read = async () => {
    const answer = await api.getBookingInspection({ bookingInspectionId: inspectionId });
    if (answer.ok) newest.current = answer.data;
    return answer;
  };
  /** The guest has to take the photos anew, or can drive on. */
  const goOn = async ({ status }: BookingInspection) => {
    if (status === 'rejected') openRoute('RentScreen');
    else await onSkip?.(status === 'pending');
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
    // It did not work: the host's answer still counts.
    if (isHere() && onSkip) start(PAUSE);
  };
  return { skip, isSkipping: isSending, stop, bookingId: () => newest.current?.bookingId };
}
