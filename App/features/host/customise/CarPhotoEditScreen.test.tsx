/*
 * Tests how changes to a listing's photos are queued, merged and shown, also after the page is
 * closed. The row of photos is replaced by a mock, so a test acts as the host by calling the props
 * it was last given. `backEnd` takes the place of the store's dispatch and of `getMyCars`, and
 * holds each change back until `answer` is called. A test must therefore call `storeWith`,
 * `backEnd` and `open` in this order.
 */
import { PhotoUploads } from 'App/domain/car/PhotoUploads';
import { api } from 'App/services/api';
import type { HostListing } from 'App/services/records';
import { signOut } from 'App/services/session';
import MyCarsActions, { reducer } from 'App/state/myCars';
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import CarPhotoEditScreen from './CarPhotoEditScreen';

// Draws nothing, but records its props, which `open` reads.
jest.mock('App/domain/car/PhotoUploads', () => ({ PhotoUploads: jest.fn(() => null) }));
jest.mock('./EditPage', () => ({ EditPage: ({ children }: { children: unknown }) => children }));
jest.mock('App/services/api', () => ({ api: { getMyCars: jest.fn() } }));

const photo = (id: string) => ({ id, url: `/${id}` });
/**
 * A photo as the listing holds it: the entry has an id of its own and the photo lies in `media`.
 * `photo` alone is a fresh upload.
 */
const held = (type: string, id: string) => ({ id: `entry ${id}`, type, media: photo(id) });

const front = held('exterior', 'front');
const rear = held('exterior', 'rear');

function storeWith(...listingMedia: object[]) {
  const store = legacy_createStore(combineReducers({ myCars: reducer }));
  store.dispatch(MyCarsActions.myCarsSuccess([{ uuid: 'myvi', listingMedia } as unknown as HostListing]));
  return store;
}

/** Opens the page. `uploads` answers with what its rows of photos were last given. */
function open(store: ReturnType<typeof storeWith>) {
  const route = { params: { uuid: 'myvi' } } as Parameters<typeof CarPhotoEditScreen>[0]['route'];
  const { unmount } = render(
    <Provider store={store}>
      <CarPhotoEditScreen route={route} />
    </Provider>,
  );
  // The last call counts across pages: after `unmount` it still gives the closed page's callbacks,
  // and after a second `open` those of the new page.
  return { unmount, uploads: () => jest.mocked(PhotoUploads).mock.lastCall?.[0] };
}

type Sent = Record<'exteriorMedia' | 'interiorMedia', (ReturnType<typeof photo> & { media?: object })[]>;

/** Plays the back end: it holds these photos, and takes each change when the test calls `answer`. */
function backEnd(store: ReturnType<typeof storeWith>, ...listingMedia: object[]) {
  // Changes only when an answer is given, so a reading before that still gets the old photos.
  let media = listingMedia;
  const answers: (() => void)[] = [];
  jest.mocked(api.getMyCars).mockImplementation(async () => {
    const data = [{ uuid: 'myvi', listingMedia: media }] as unknown as HostListing[];
    return { ok: true, status: 200, data, problem: null };
  });
  const patch = jest.fn(({ data }: { data: Sent }) => {
    // Entries sent back are kept, while a fresh upload becomes one: `photo('rear')` turns into id
    // 'entry rear', type 'exterior', with the photo in `media`.
    const entry = (type: string) => (sent: Sent['exteriorMedia'][number]) =>
      sent.media ? sent : held(type, sent.id);
    return new Promise((resolve) =>
      answers.push(() => {
        media = [...data.exteriorMedia.map(entry('exterior')), ...data.interiorMedia.map(entry('interior'))];
        resolve({ kind: 'done', data: null });
      }),
    );
  });
  // Must come after `storeWith`, whose own dispatch has to reach the reducer. From here on the
  // listing in the store no longer changes.
  store.dispatch = patch as unknown as typeof store.dispatch;
  // Settles the oldest open request; `act` lets what follows from it run before the test goes on.
  return { patch, answer: () => act(async () => answers.shift()?.()) };
}

test('two uploads that end after the host has left the page both keep their photos, and those of another device', async () => {
  const store = storeWith(front);
  // Only the back end has this photo, as if it had been added on another device.
  const boot = held('interior', 'boot');
  const { patch, answer } = backEnd(store, front, boot);
  const { unmount, uploads } = open(store);
  unmount();
  await act(async () => uploads()?.onChange('exterior', [photo('rear')]));
  await act(async () => uploads()?.onChange('interior', [photo('seats')]));
  // Takes in the first change, upon which the second is sent. That one holds `rear` as a full
  // entry, so it was built on the photos after the first change, and `seats` is still a bare
  // upload.
  await answer();
  expect(patch.mock.lastCall).toMatchObject([
    { data: { exteriorMedia: [front, rear], interiorMedia: [boot, photo('seats')] } },
  ]);
  await answer();
});

test('a photo that is being removed is gone when the page is opened anew, and from what is sent next', async () => {
  const store = storeWith(front, rear);
  const { patch, answer } = backEnd(store, front, rear);
  const first = open(store);
  await act(async () => first.uploads()?.onChange('exterior', [rear], 'remove'));
  first.unmount();

  const { uploads } = open(store);
  // The store still has `front`, and nothing was answered yet: its absence comes from the change
  // under way.
  expect(uploads()?.photos).toEqual({ exterior: [rear], interior: [] });
  await act(async () => uploads()?.onChange('interior', [photo('seats')]));
  await act(async () => uploads()?.onCover?.(rear));
  // `seats` is shown although its change has not been sent.
  expect(uploads()?.photos.interior).toMatchObject([photo('seats')]);
  // The changes reach the back end one after the other.
  expect(patch).toHaveBeenCalledTimes(1);
  await answer();
  expect(patch).toHaveBeenCalledTimes(2);
  expect(patch.mock.lastCall).toMatchObject([
    { data: { exteriorMedia: [rear], interiorMedia: [photo('seats')] } },
  ]);
  // The last one would go out as the next member's.
  await act(signOut);
  // Ends the second change. The choice of a cover was the third, and the count staying at 2 shows
  // that it is dropped.
  await answer();
  expect(patch).toHaveBeenCalledTimes(2);
});
