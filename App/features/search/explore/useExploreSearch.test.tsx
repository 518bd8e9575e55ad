/*
 * Runs the choices and the search hook together on a real store with its reducers and tasks; only
 * the request for cars and useKeepFresh are mocked. Opening the screen sends the first request at
 * once, so its ending must be queued beforehand. Later endings are queued in the middle of a test,
 * just before the step that sends the request. The tests then wait for a request state or a number
 * of requests and compare the pages asked for with the cars shown.
 */
import { setZoneOf } from 'App/base/timeZone';
import { CountryContext, type CountryContextValue } from 'App/context/country';
import { api } from 'App/services/api';
import type { ActiveSearch, Listing, Page } from 'App/services/records';
import { reducers, rootTask } from 'App/state';
import ListingActions from 'App/state/listing';
import LocationActions from 'App/state/location';
import type { AccountEffects } from 'App/state/tasks';
import { taskMiddleware } from 'App/state/tasks';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, combineReducers, createStore } from 'redux';
import { useExploreChoices } from './useExploreChoices';

jest.mock('App/services/api', () => ({ api: { getListing: jest.fn() } }));
jest.mock('App/requests/useKeepFresh');

const LAST_PAGE = 3;
/**
 * Each page holds one car named after it, so the list on the screen tells which pages were loaded
 * and in which order.
 */
const answer = (ok: boolean, { page = 0 }: ActiveSearch) => {
  const data = {
    data: [{ uuid: `car ${page}` } as Listing],
    total: 3,
    currentPage: page,
    lastPage: LAST_PAGE,
  };
  return ok
    ? { ok, status: 200, problem: null, data }
    : { ok, status: 500, problem: 'SERVER_ERROR' as const, data: null };
};

/** How the next requests end. All others are answered. */
let ends: ('fails' | 'hangs')[] = [];
const getListing = jest.mocked<(query: ActiveSearch) => Promise<unknown>>(api.getListing);
getListing.mockImplementation((query) => {
  // With an empty queue this is undefined, which counts as an answer. A request that hangs gets a
  // promise that never settles.
  const end = ends.shift();
  return end === 'hangs' ? new Promise(() => {}) : Promise.resolve(answer(end !== 'fails', query));
});

const asked = () => getListing.mock.calls.map(([query]) => query);
/**
 * Waits until exactly this many requests were sent since the screen was opened.
 */
const times = (count: number) => waitFor(() => expect(asked()).toHaveLength(count));

/**
 * Opens the screen in Malaysia with Penang as its city. The endings apply to its first requests,
 * in order. Clearing the mock forgets the earlier calls but keeps its implementation.
 */
function open(...endings: typeof ends) {
  getListing.mockClear();
  ends = endings;
  const tasks = taskMiddleware(rootTask, { api, effects: {} as AccountEffects });
  const store = createStore(combineReducers(reducers), applyMiddleware(tasks));
  store.dispatch(LocationActions.locationSet({ lat: 3, lng: 101 }));
  // After a cancelled booking, the app loads other cars into the list that a search shows.
  store.dispatch(
    ListingActions.listingSuccess({ data: [{ uuid: 'any car' } as Listing] } as Page<Listing>, ''),
  );
  // The wrapper reads this variable at each render, so a new value takes effect with the next
  // rerender.
  let code: CountryContextValue['code'] = 'MY';
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <CountryContext value={{ code } as CountryContextValue}>{children}</CountryContext>
    </Provider>
  );
  const params = { city: { name: 'Penang', slug: 'penang' } };
  const { result, rerender, unmount } = renderHook(() => useExploreChoices(params), { wrapper });
  const state = (page: number, state: string) =>
    waitFor(() => expect(result.current.request).toEqual({ page, state }));
  return {
    store,
    unmount,
    state,
    // Functions rather than values, as each render replaces the result.
    search: () => result.current,
    cars: () => result.current.found?.data?.map(({ uuid }) => uuid),
    enter: (country: CountryContextValue['code']) => {
      code = country;
      // The zone must change before the rerender, whose effect turns the hours of the period into
      // instants.
      setZoneOf(country);
      rerender();
    },
  };
}

test('a search whose first page fails shows no other cars', async () => {
  const { state, cars } = open('fails');
  await state(1, 'failed');
  // The car that was put into the store before the screen opened must be gone: the hook empties
  // the list when it mounts.
  expect(cars()).toBeUndefined();
});

test('a page that failed is loaded again by the button only, and before the next one', async () => {
  const { search, state, cars } = open();
  await state(1, 'done');
  ends = ['fails'];
  // The second call restarts the timer of the first, so page 2 is requested once.
  act(() => {
    search().more();
    search().more();
  });
  await state(2, 'failed');
  act(() => search().more());
  // Longer than the 200 ms after which a page would load. A shorter wait would prove nothing.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(search().request.state).toBe('failed');
  act(() => search().retry());
  await state(2, 'done');
  expect(asked().map(({ page }) => page)).toEqual([1, 2, 2]);
  expect(cars()).toEqual(['car 1', 'car 2']);
});

test.each(['hangs', 'fails'] as const)(
  'a changed search loads although the first request %s',
  async (end) => {
    const { search, state } = open(end);
    // The first request must have taken its ending from the queue before the change sends the
    // second.
    await times(1);
    act(() => search().change({ isNew: true }));
    await state(1, 'done');
    expect(asked().at(-1)).toMatchObject({ page: 1, city: 'penang', isNew: true });
  },
);

test('an unchanged search loads nothing; a change at the end of the list replaces its next page', async () => {
  const { search, state, cars } = open();
  await state(1, 'done');
  // The city is the same, so the search reads the same as text and nothing loads.
  act(() => search().change({ city: 'penang' }));
  // The change clears the timer that was just started, so page 2 of the old search is never
  // requested.
  act(() => {
    search().more();
    search().change({ isNew: true });
  });
  await times(2);
  await state(1, 'done');
  act(() => search().more());
  await state(2, 'done');
  expect(asked().map(({ page, isNew }) => [page, isNew])).toEqual([
    [1, undefined],
    [1, true],
    [2, true],
  ]);
  expect(cars()).toEqual(['car 1', 'car 2']);
});

test('a new position leaves the member where they are in the list; another country and another visit begin a new one', async () => {
  const { store, search, state, cars, enter, unmount } = open();
  await state(1, 'done');
  act(() => search().more());
  await state(2, 'done');

  act(() => void store.dispatch(LocationActions.locationSet({ lat: 4, lng: 101 })));
  // The old cars are being read again, but while they stay on the screen the hook reports this
  // loading as done.
  expect(search().request.state).toBe('done');
  expect(cars()).toEqual(['car 1', 'car 2']);
  // Two requests before the move and two after it, as both loaded pages are read from the new
  // position.
  await times(4);
  expect(asked().slice(2)).toMatchObject([
    { page: 1, lat: 4 },
    { page: 2, lat: 4 },
  ]);
  await state(2, 'done');
  expect(cars()).toEqual(['car 1', 'car 2']);

  act(() => search().change({ minPrice: 50, isNew: true }));
  // The request for the filters must be out before the failure is queued, or it would take that
  // ending in place of the one for the new country.
  await times(5);
  ends = ['fails'];
  enter('ID');
  await state(1, 'failed');
  // The city and the price fall away with the country, while the filter for new cars stays.
  expect(asked().at(-1)).toMatchObject({ page: 1, city: null, minPrice: null, isNew: true });
  expect(cars()).toBeUndefined();

  unmount();
  // Leaving the screen empties the shared list.
  expect(store.getState().listing).toMatchObject({ list: {}, paginationHash: null });
});

test('after a new position from which the cars could not be read, the list stays and can still be continued', async () => {
  const { store, search, state, cars } = open();
  await state(1, 'done');
  act(() => search().more());
  await state(2, 'done');

  ends = ['fails'];
  act(() => void store.dispatch(LocationActions.locationSet({ lat: 4, lng: 101 })));
  // Page 1 was the one that failed, but the failure is reported for page 2, the last one kept,
  // since the list on the screen ends there.
  await state(2, 'failed');
  expect(cars()).toEqual(['car 1', 'car 2']);

  act(() => search().retry());
  // Pages 1 and 2, the failed page 1, then both pages again: five requests. Page 3 becomes the
  // sixth.
  await times(5);
  await state(2, 'done');
  act(() => search().more());
  await state(3, 'done');
  expect(asked().map(({ page, lat }) => [page, lat])).toEqual([
    ...[1, 2].map((page) => [page, 3]),
    ...[1, 1, 2, 3].map((page) => [page, 4]),
  ]);
  expect(cars()).toEqual(['car 1', 'car 2', 'car 3']);
});

test('a chosen period keeps its hours in another country, where they are other instants', async () => {
  const { search, state, enter } = open();
  const days = { startDate: '2027-01-10', endDate: '2027-01-12' };
  // Both are set, as the picker does it: the hours for the screen and the instants for the search.
  // Noon in Malaysia is 04:00 UTC.
  act(() => {
    search().setPeriod({ ...days, startTime: '12:00pm', endTime: '12:00pm' });
    search().change({ startDate: '2027-01-10T04:00:00.000Z', endDate: '2027-01-12T04:00:00.000Z' });
  });
  enter('ID');
  await state(1, 'done');
  // Noon in Jakarta is an hour later, 05:00 UTC.
  const inJakarta = { startDate: '2027-01-10T05:00:00.000Z', endDate: '2027-01-12T05:00:00.000Z' };
  // Only the last request counts: the new country starts a load before the effect of the period
  // has put in the new instants.
  expect(asked().at(-1)).toMatchObject(inJakarta);
});
