/*
 * Checks what becomes of three photos when the upload of the first one fails: whether the other
 * two are still tried, which arrive, and which a later `send` tries again. The mocks reduce a
 * photo to its path, so that calls of `uploadMedia` can be read as the letters a, b and c. The
 * first answer is held back until all three have been taken, so the other two are already in the
 * queue when it comes.
 */
import type { PickedPhoto } from 'App/platform/files/types';
import { api } from 'App/services/api';
import { act, renderHook } from '@testing-library/react';
import { usePhotoSet } from './usePhotoSet';

jest.mock('App/services/api', () => ({ api: { uploadMedia: jest.fn() } }));
jest.mock('App/services/preparePhoto', () => ({
  preparePhoto: async ({ path }: PickedPhoto) => ({ uri: path, type: 'image/png', name: path }),
}));
jest.mock('App/platform/files', () => ({
  buildForm: async ([[, file]]: [[string, { name: string }]]) => file.name,
  keepFile: async () => {},
  keptFiles: async () => [],
  forgetFile: async () => {},
  releaseFile: () => {},
  resizePhoto: async () => ({ uri: 'small' }),
}));

const upload = jest.mocked<(name: never) => Promise<unknown>>(api.uploadMedia);
const stored = async (name: string) => ({ ok: true, status: 200, data: [{ id: name, url: `/${name}` }] });
/**
 * Only "lost" has a null status, which `upload` counts as no answer and which makes it skip the
 * photos queued behind. The other two are answers, so the queue goes on.
 */
const answers = {
  lost: { ok: false, status: null, data: null, problem: 'TIMEOUT_ERROR' },
  refused: { ok: false, status: 422, data: { message: 'Too dark' } },
  'too large': { ok: false, status: 413, data: null },
};

test.each<[keyof typeof answers, tried: string[], arrived: string[], triedAgain: string[]]>([
  // Where nothing gets through, nobody waits for the others to fail.
  ['lost', ['a'], [], ['a', 'b', 'c']],
  ['refused', ['a', 'b', 'c'], ['b', 'c'], []],
  ['too large', ['a', 'b', 'c'], ['b', 'c'], []],
])(
  'the first of three photos is %s: the others are sent now, or with it later',
  async (answer, ...expected) => {
    const tried = () => upload.mock.calls.map(([name]) => name);
    let answerFirst = () => {};
    const isTaken = new Promise<void>((resolve) => (answerFirst = resolve));
    upload.mockReset().mockImplementation(stored);
    // Holds for the first call only; later calls fall back to `stored`.
    upload.mockImplementationOnce(() => isTaken.then(() => answers[answer]));
    // A start of its own for each row keeps the photos of one row out of the next.
    const { result, unmount } = renderHook(() => usePhotoSet(`test/${answer}/`));
    // Lets the photos on the device become known; until then the hook returns null.
    await act(async () => {});
    const picked = ['a', 'b', 'c'].map((path) => ({ path, mime: 'image/png', size: 1 }));
    await act(async () => result.current?.take('covers', picked));
    await act(async () => answerFirst());
    const arrived = result.current?.ofKind('covers').flatMap(({ media }) => media?.id ?? []);
    const first = tried();
    // Clears the recorded calls but keeps `stored` as the implementation, so `tried` now lists
    // just the second round.
    upload.mockClear();
    await act(async () => void (await result.current?.send()));
    expect([first, arrived, tried()]).toEqual(expected);
    unmount();
  },
);
