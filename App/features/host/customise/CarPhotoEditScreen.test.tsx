import { PhotoUploads } from 'App/domain/car/PhotoUploads';
import type { HostListing } from 'App/services/records';
import MyCarsActions, { reducer } from 'App/state/myCars';
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import { useChangeListing } from '../useOwnListing';
import CarPhotoEditScreen from './CarPhotoEditScreen';

jest.mock('App/domain/car/PhotoUploads', () => ({ PhotoUploads: jest.fn(() => null) }));
jest.mock('./EditPage', () => ({ EditPage: ({ children }: { children: unknown }) => children }));
jest.mock('../useOwnListing', () => ({
  ...jest.requireActual('../useOwnListing'),
  useChangeListing: jest.fn(),
}));

const photo = (id: string) => ({ id, url: `/${id}` });
const held = (type: string, id: string) => ({ id: `entry ${id}`, type, media: photo(id) });

test('two uploads that end after the host has left the page both keep their photos', async () => {
  const store = legacy_createStore(combineReducers({ myCars: reducer }));
  const listingMedia = [held('exterior', 'front')];
  store.dispatch(MyCarsActions.myCarsSuccess([{ uuid: 'myvi', listingMedia } as unknown as HostListing]));
  const save = jest.fn(async () => {
    const saved = [...listingMedia, held('exterior', 'rear')];
    store.dispatch(MyCarsActions.myCarsPatchSuccess({ uuid: 'myvi', listingMedia: saved }));
    return { kind: 'done' as const, data: null };
  });
  jest.mocked(useChangeListing).mockReturnValue(save);
  const route = { params: { uuid: 'myvi' } } as Parameters<typeof CarPhotoEditScreen>[0]['route'];
  const { unmount } = render(
    <Provider store={store}>
      <CarPhotoEditScreen route={route} />
    </Provider>,
  );
  const [uploads] = jest.mocked(PhotoUploads).mock.lastCall ?? [];
  unmount();
  await act(async () => uploads?.onChange('exterior', [photo('rear')]));
  await act(async () => uploads?.onChange('interior', [photo('seats')]));
  expect(save).toHaveBeenLastCalledWith({
    exteriorMedia: [held('exterior', 'front'), held('exterior', 'rear')],
    interiorMedia: [photo('seats')],
  });
});
