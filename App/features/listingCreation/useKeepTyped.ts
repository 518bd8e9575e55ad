import type { ListingPayload } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import CarActions from 'App/state/car';
import { useEffect, useRef } from 'react';

/** Puts what the host types into the listing at once, so that a reload or a closed app loses nothing of it. */
export function useKeepTyped<Values>(values: Values, toListing: (values: Values) => ListingPayload): void {
  const dispatch = useAppDispatch();
  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) isFirst.current = false;
    else dispatch(CarActions.carSet(toListing(values)));
  }, [values]);
}
