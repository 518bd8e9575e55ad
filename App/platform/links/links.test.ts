/*
 * Checks how the web page hands its opening link to listeners, and that an address without link
 * fields stays as it is.
 */
import type { LinkEvent } from './types';

/**
 * The module takes the link while it loads, so the address must be set and the module registry
 * emptied before the import.
 */
async function openPageWith(address: string) {
  window.history.replaceState(null, '', address);
  jest.resetModules();
  return await import('.');
}

const aMoment = () => new Promise((resolve) => setTimeout(resolve, 5));

test('the link that opened the page reaches one listener, once, and leaves the address bar', async () => {
  const { onLink } = await openPageWith('/?panel&page=listing&id=a%2Fb%20c&token=secret#top');
  const events: LinkEvent[] = [];
  const collect = (event: LinkEvent) => events.push(event);

  // Ends the listener before its timer fires, so the link is kept for the next one.
  onLink(collect)();
  await aMoment();
  expect(events).toEqual([]);

  onLink(collect);
  await aMoment();
  onLink(collect);
  await aMoment();

  expect(events).toEqual([{ params: { page: 'listing', id: 'a/b c', token: 'secret' } }]);
  expect(window.location.href).toBe('http://localhost/?panel#top');
});

test('an address without a link is left alone', async () => {
  const { onLink } = await openPageWith('/?panel&theme=dark');
  const listener = jest.fn();
  onLink(listener);
  await aMoment();
  expect(listener).not.toHaveBeenCalled();
  expect(window.location.search).toBe('?panel&theme=dark');
});
