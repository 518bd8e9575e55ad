import { useSharedValue } from 'App/base/sharedValue';
import type { Wish } from 'App/domain/payment/openRequest';
import type { BookingProgress } from 'App/services/records';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { runFor } from './bookingRun';

/** What became of the guest's wish so far. `leave` is called once it is booked and the guest is still here. */
export function useBookingRun(wish: Wish, leave: (progress: BookingProgress) => void) {
  const [run] = useState(() => runFor(wish));
  const state = useSharedValue(run.state);
  const isFocused = useIsFocused();
  const latest = useRef(leave);
  latest.current = leave;
  const { booked } = state;
  useEffect(() => {
    if (booked && isFocused) latest.current(booked);
  }, [booked, isFocused]);
  return { ...state, pay: run.pay };
}
