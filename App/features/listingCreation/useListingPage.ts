import type { ListingPayload } from 'App/services/records';
import { type RootState, useAppDispatch, useAppSelector } from 'App/state';
import CarActions, { type CarSliceState, type ListingPage } from 'App/state/car';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';

const shownOn = (page: ListingPage, { activeData, entered }: CarSliceState): ListingPayload => ({
  ...activeData,
  ...entered[page],
});

/**
 * One page on which the host enters a part of the listing. What is entered is kept on the device at once, so that a reload or
 * a closed app loses nothing of it. It is sent only after `handOn`, which NEXT calls: many hosts only try something.
 */
export function useListingPage(page: ListingPage) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const car = useAppSelector((state) => state.car);
  const [visit] = useState(() => ({ page }));
  return {
    /** With what the host has entered on this page. */
    listing: shownOn(page, car),
    /** Without what is only being tried, here or on another page. */
    joined: car.activeData ?? {},
    enter: (fields: ListingPayload) => void dispatch(CarActions.carEnter(page, fields)),
    /**
     * Makes all that was entered on this page a part of the listing, with these fields as they are given here. A form's
     * `onSubmit` that calls this must be async: only a promise unlocks the form again, for a host who comes back.
     */
    handOn: (fields: ListingPayload) => void dispatch(CarActions.carSet(fields, page)),
    /**
     * For pickers of photos and papers. The upload may have taken long: `change` is given the listing of this moment, so that
     * what has arrived joins the photos that are left.
     */
    enterFiles: (change: (listing: ListingPayload) => ListingPayload, mode?: 'remove') => {
      const fields = change(shownOn(page, store.getState().car));
      dispatch(CarActions.carEnter(page, fields, mode === 'remove' ? undefined : visit));
    },
    onUploading: (isUnderWay: boolean) => void dispatch(CarActions.carUpload(visit, isUnderWay)),
    /** Also for a host who has left the page during an upload, and come again. */
    isUploading: car.uploads.some((upload) => upload.page === page),
  };
}

/** Hears of everything that is typed or chosen in a form. */
export function useTyped<Values>(values: Values, onTyped: (values: Values) => void): void {
  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) isFirst.current = false;
    else onTyped(values);
  }, [values]);
}
