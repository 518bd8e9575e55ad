import { chooseAction, showAlert } from 'App/platform/alert';
import { pickPdf, pickPhotos } from 'App/platform/files';
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { CustomImagePicker } from './CustomImagePicker';
import { changePhotos } from './changePhotos';

jest.mock('App/platform/alert', () => ({ chooseAction: jest.fn(), showAlert: jest.fn() }));
jest.mock('App/platform/files', () => ({
  // The form, as the list of its parts.
  buildForm: async (parts: unknown) => parts,
  releaseFile: jest.fn(),
  resizePhoto: async (uri: string, { width }: { width: number }) => {
    if (uri.includes('odd')) throw new Error('No picture');
    if (width === 1920) return { uri: `${uri}#small`, type: 'image/jpeg', name: 'small.jpg' };
    return { uri, type: 'image/png', name: uri.replace('blob:', '') };
  },
  pickPhotos: jest.fn(),
  pickPdf: jest.fn(),
}));
jest.mock('App/services/api', () => ({
  api: { uploadMedia: jest.fn(), getUploadMediaURL: jest.fn(), uploadMediaCommon: jest.fn() },
}));
jest.mock('App/services/analytics', () => ({ logEvent: jest.fn(), streamEvent: jest.fn() }));

const service = jest.mocked(api as unknown as Record<string, jest.Mock>);
const updateItems = jest.fn();

const photo = (name: string, size = 1000) => ({
  path: `blob:${name}`,
  mime: 'image/png',
  size,
});
const asPicked = (name: string) => ({ uri: `blob:${name}`, type: 'image/png', name });
const FIELDS = [
  'Content-Disposition',
  'Content-Type',
  'key',
  'AWSAccessKeyId',
  'x-amz-security-token',
  'policy',
];

const media = (...ids: string[]) => ids.map((id) => ({ id, url: `https://cdn.test/${id}.jpg` }));

/** Presses the last button of the alert. */
const agree = () => act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.at(-1)?.onPress?.());

type Props = Omit<ComponentProps<typeof CustomImagePicker>, 'name' | 'updateItems'>;

/** Presses "+" and takes the given line of the choices. */
async function add(choice: string, props: Props = {}) {
  jest.mocked(chooseAction).mockImplementation(async (choices) => choices.indexOf(choice));
  render(<CustomImagePicker name="damage" updateItems={updateItems} {...props} />);
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'add_photo_label' })));
}

beforeEach(() => {
  jest.resetAllMocks();
  service.getUploadMediaURL?.mockImplementation(async (name: string) => ({
    kind: 'ok',
    data: { url: `https://storage.test/${name}`, bucket: 'photos', key: `claims/${name}`, fields: {} },
  }));
});

test('each photo travels by itself, large ones smaller and last, and their records are handed over', async () => {
  const records = [1, 2].map((id) => ({ id, url: `https://cdn.test/${id}.jpg` }));
  for (const record of records) service.uploadMedia?.mockResolvedValueOnce({ ok: true, data: [record] });
  jest.mocked(pickPhotos).mockResolvedValue([photo('large', 1_567_622), photo('fits', 1_567_621)]);
  await add('Choose from Gallery');
  expect(service.uploadMedia?.mock.calls).toEqual([
    [[['files[]', asPicked('fits')]]],
    [[['files[]', { uri: 'blob:large#small', type: 'image/jpeg', name: 'small.jpg' }]]],
  ]);
  expect(updateItems.mock.calls).toEqual([['damage', records]]);
});

test('of photos for the storage service those that arrived are kept, and the others can be sent again', async () => {
  const lost = new Set(['https://storage.test/lost']);
  service.uploadMediaCommon?.mockImplementation(async (url: string) => ({
    kind: lost.delete(url) ? 'timeout' : 'ok',
  }));
  jest.mocked(pickPhotos).mockResolvedValue([photo('a'), photo('lost'), photo('b')]);
  await add('Choose from Gallery', { destination: 'common', path: 'claims' });
  expect(service.getUploadMediaURL).toHaveBeenCalledWith('a', 'image/png', 'claims');
  expect(service.uploadMediaCommon).toHaveBeenCalledWith('https://storage.test/a', [
    ...FIELDS.map((name) => [name, '']),
    ['signature', ''],
    ['file', asPicked('a')],
  ]);
  const stored = (...names: string[]) =>
    names.map((name) => ({
      bucket: 'photos',
      path: `claims/${name}`,
      type: 'image/png',
      url: `blob:${name}`,
    }));
  expect(updateItems.mock.calls).toEqual([['damage', stored('a', 'b')]]);
  await agree();
  expect(updateItems.mock.calls.slice(1)).toEqual([['damage', stored('lost')]]);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('a large photo that did not arrive is sent again as it was made smaller', async () => {
  const records = media('1');
  service.uploadMedia?.mockResolvedValueOnce({ ok: false }).mockResolvedValue({ ok: true, data: records });
  jest.mocked(pickPhotos).mockResolvedValue([photo('large', 9_000_000)]);
  await add('Choose from Gallery');
  expect(updateItems).not.toHaveBeenCalled();
  await agree();
  const [first, second] = service.uploadMedia?.mock.calls ?? [];
  expect(second).toEqual(first);
  expect(updateItems.mock.calls).toEqual([['damage', records]]);
});

test('without a place for one photo none is sent, until there is one', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  service.getUploadMediaURL?.mockResolvedValueOnce({ kind: 'server' });
  jest.mocked(pickPhotos).mockResolvedValue([photo('a'), photo('b')]);
  await add('Choose from Gallery', { destination: 'common' });
  expect(service.uploadMediaCommon).not.toHaveBeenCalled();
  expect(updateItems).not.toHaveBeenCalled();
  expect(logEvent).toHaveBeenCalledWith({ key: 'upload_fail', data: { component: 'CustomImagePicker' } }, [
    'firebase',
  ]);
  service.uploadMediaCommon?.mockResolvedValue({ kind: 'ok' });
  await agree();
  expect(updateItems.mock.lastCall?.[1]).toHaveLength(2);
});

test('a file that is no picture keeps none of the others from being sent', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const [record] = media('1');
  service.uploadMedia?.mockResolvedValue({ ok: true, data: [record] });
  jest.mocked(pickPhotos).mockResolvedValue([photo('a'), photo('odd'), photo('b')]);
  await add('Choose from Gallery');
  expect(updateItems.mock.calls).toEqual([['damage', [record, record]]]);
  expect(logEvent).toHaveBeenCalledTimes(1);
});

test('documents go to the core service from everywhere', async () => {
  const file = { uri: 'blob:policy', type: 'application/pdf', name: 'policy.pdf' };
  service.uploadMedia?.mockResolvedValue({ ok: false });
  jest.mocked(pickPdf).mockResolvedValue(file);
  await add('Choose from Documents', { destination: 'common', showDocumentPicker: true });
  expect(service.uploadMedia).toHaveBeenCalledWith([['files[]', file]]);
  expect(updateItems).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledTimes(1);
});

/** Builds its next list from the one it was drawn with, as forms do. */
function Owner() {
  const [items, setItems] = useState(media('1', '2'));
  return (
    <CustomImagePicker
      items={items}
      updateItems={(_, next, mode) => setItems(changePhotos(items, next, mode))}
    />
  );
}

test.each(['before', 'after'])(
  'a photo stays that arrives %s somebody agrees to remove another',
  async (when) => {
    let arrive = (_: object) => {};
    service.uploadMedia?.mockReturnValue(new Promise((done) => (arrive = done)));
    jest.mocked(pickPhotos).mockResolvedValue([photo('new')]);
    jest.mocked(chooseAction).mockImplementation(async (choices) => choices.indexOf('Choose from Gallery'));
    render(<Owner />);
    await act(async () => fireEvent.click(screen.getByRole('button', { name: 'add_photo_label' })));
    fireEvent.click(screen.getAllByRole('button', { name: 'photo_label' })[0] as HTMLElement);
    fireEvent.click(screen.getByText('REMOVE'));
    if (when === 'after') await agree();
    await act(async () => arrive({ ok: true, data: media('3') }));
    if (when === 'before') await agree();
    const shown = screen.getAllByRole('button', { name: 'photo_label' });
    expect(shown.map((tile) => tile.querySelector('img')?.src)).toEqual(
      media('2', '3').map(({ url }) => url),
    );
  },
);

test('REMOVE asks, and hands over what is left', async () => {
  const items = ['1', '2', '3'].map((id) => ({ id, url: `https://cdn.test/${id}.jpg` }));
  render(<CustomImagePicker name="damage" items={items} updateItems={updateItems} />);
  fireEvent.click(screen.getAllByRole('button', { name: 'photo_label' })[1] as HTMLElement);
  fireEvent.click(screen.getByText('REMOVE'));
  expect(updateItems).not.toHaveBeenCalled();
  await agree();
  expect(updateItems.mock.calls).toEqual([['damage', [items[0], items[2]], 'remove']]);
  expect(screen.queryByText('REMOVE')).toBeNull();
});
