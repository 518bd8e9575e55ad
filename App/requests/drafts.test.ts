/*
 * Follows two drafts through the real hook and device storage: read, changed, forgotten, and then
 * out of reach after a sign-out.
 */
import { storage } from 'App/platform/storage';
import { setToken } from 'App/services/session';
import { OPEN_DRAFTS } from 'App/services/signInStore';
import { act, renderHook } from '@testing-library/react';
import { forgetDraft, useDraft } from './drafts';

const stored = async () => JSON.parse((await storage.get(OPEN_DRAFTS)) ?? '{}');

test('a draft stays on the device until it is forgotten, and the next member does not see it', async () => {
  setToken('ana');
  // The first draft lacks `stars`, the second is no record at all: it must read as an empty draft
  // and not spoil its neighbour.
  await storage.set(OPEN_DRAFTS, JSON.stringify({ 'report/1': { words: 'A scratch' }, 'report/2': 'odd' }));
  const { result } = renderHook(() => [useDraft('report/1'), useDraft('report/2')] as const);
  await act(async () => {});
  expect(result.current.map(({ draft }) => draft.words)).toEqual(['A scratch', '']);

  await act(async () => {
    result.current[1].write({ words: 'A dent' });
    // No render comes between the two writes, so only the function form sees "A dent";
    // `result.current[1].draft` still has empty words.
    result.current[1].write(({ words }) => ({ words: `${words} at the back` }));
    forgetDraft('report/1');
  });
  expect(await stored()).toEqual({ 'report/2': { words: 'A dent at the back', stars: 0 } });

  act(() => setToken(null));
  expect(result.current[1].draft.words).toBe('');
  await act(async () => result.current[1].write({ words: 'Too late' }));
  expect((await stored())['report/2'].words).toBe('A dent at the back');
});
