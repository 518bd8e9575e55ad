import { useT } from 'App/base/translations/Translator';
import { showAlert } from 'App/platform/alert';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { Place, Prediction } from 'App/services/records';
import type { WheelMateAddress } from 'App/services/records/chauffeur';
import { useAppDispatch, useAppSelector } from 'App/state';
import PlacesActions from 'App/state/places';
import { useEffect, useRef, useState } from 'react';
import { findOwnPlace } from './ownPlace';
import type { PlaceSearchParams, TripEnd } from './params';
import { readPlace } from './readPlace';
import { findTripEnd } from './zones';

/** A text with fewer letters finds too many places. */
const SHORTEST_SEARCH = 3;
const RECENT_PLACES = 5;
/** Kilometres around the device. */
const RADIUS = 20;

/** The member's saved places, by the id under which a search finds them. */
function useSavedIds() {
  const { data, load } = useLoaded(api.getAddress);
  return { ids: (data ?? []).flatMap(({ placeId }) => placeId ?? []), read: load };
}

function useOwnPlace() {
  const t = useT();
  const [own, setOwn] = useState<Place>();
  useEffect(() => {
    let isOpen = true;
    void findOwnPlace().then((found) => {
      if (!isOpen || !found) return;
      if (typeof found === 'string') showAlert('', t(found));
      else setOwn(found);
    });
    return () => {
      isOpen = false;
    };
  }, []);
  return own;
}

/** What both fields find together: they share one text. */
function useFoundPlaces(query: string, own: Place | undefined) {
  const dispatch = useAppDispatch();
  const payload = useAppSelector(({ places }) => places.payload);
  const hasFailed = useAppSelector(({ places }) => places.error === true);
  const [found, setFound] = useState<readonly Prediction[]>([]);
  useEffect(() => {
    // While a search runs, the places of the last one stay.
    if (payload) setFound(payload.predictions);
  }, [payload]);
  const isSearching = query.length >= SHORTEST_SEARCH;
  const search = () => {
    if (!isSearching) return;
    const [lng, lat] = own?.geo.coordinates ?? [];
    const around = own ? { radius: RADIUS, origin: `${lat},${lng}` } : {};
    void dispatch(PlacesActions.placesRequest({ q: query, ...around }));
  };
  useEffect(search, [query]);
  return {
    isSearching,
    rows: isSearching ? found : found.slice(0, RECENT_PLACES),
    isEmpty: isSearching && payload?.predictions.length === 0,
    isFailed: isSearching && hasFailed,
    search,
  };
}

interface Way {
  goBack: (() => void) | undefined;
  focus: (end: TripEnd) => void;
}

/** The two ends of a trip, each chosen by its name, by the device's position or from the saved places. */
export function usePlaceSearch(params: PlaceSearchParams, { goBack, focus }: Way) {
  const { pickupLocation, dropoffLocation, setPickupLocation, setDropoffLocation } = params;
  const [chosen, setChosen] = useState<Partial<Record<TripEnd, WheelMateAddress>>>({
    pickup: pickupLocation,
    dropoff: dropoffLocation,
  });
  const [active, setActive] = useState<TripEnd>(params.focus ?? 'dropoff');
  const [query, setQuery] = useState('');
  const [isUnavailable, setUnavailable] = useState(false);
  const saved = useSavedIds();
  const own = useOwnPlace();
  const found = useFoundPlaces(query, own);
  const latest = useRef(chosen);
  latest.current = chosen;
  /** The place that was pressed last for each end, while the form is open. Answers about any other are ignored. */
  const lastPressed = useRef<Partial<Record<TripEnd, unknown>>>({});
  useEffect(
    () => () => {
      lastPressed.current = {};
    },
    [],
  );

  const offer = async (pressed: Place | Promise<Place | null>) => {
    // The member may be in the other field when the answers come.
    const end = active;
    const otherEnd = end === 'pickup' ? 'dropoff' : 'pickup';
    lastPressed.current[end] = pressed;
    const isLast = () => lastPressed.current[end] === pressed;
    const place = await pressed;
    const address = place && isLast() ? await findTripEnd(place, latest.current[otherEnd]) : undefined;
    if (!isLast() || address === undefined) return;
    if (!address) return setUnavailable(true);
    setChosen((now) => ({ ...now, [end]: address }));
    (end === 'pickup' ? setPickupLocation : setDropoffLocation)(address);
    if (latest.current[otherEnd]) goBack?.();
    else focus(otherEnd);
  };
  const type = (end: TripEnd, text: string) => {
    lastPressed.current[end] = undefined;
    setChosen((now) => ({ ...now, [end]: undefined }));
    setQuery(text);
  };
  return {
    active,
    setActive,
    query,
    saved,
    own,
    found,
    isUnavailable,
    setUnavailable,
    offer,
    type,
    other: chosen[active === 'pickup' ? 'dropoff' : 'pickup'],
    /** Both fields feed one search: without a place, the pick-up shows its text even while the drop-off has the focus. */
    textOf: (end: TripEnd) =>
      chosen[end] ? (chosen[end].name ?? '') : end === 'pickup' || active === end ? query : '',
    choose: async (row: Prediction) => {
      await offer(readPlace(row));
      // Until now the row that was pressed shows a spinner. What the member has typed for the other end meanwhile stays.
      setQuery((now) => (now === query ? '' : now));
    },
  };
}
