import { startServer, type TestServer } from 'App/base/testing/server';
import { local } from 'App/base/time';
import { storage } from 'App/platform/storage';
import { act, render, screen, waitFor } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { Translator, TranslatorHandle, t, useT } from './Translator';
import { type TransContextValue, TransModuleProvider, useTransModule } from './TransModule';
import { TransText } from './TransText';

const shipped = {
  en: { hi: 'Hello', headlamp_left: 'Left headlamp', cars: '%{count} cars%{constructor}' },
  ms: { hi: 'Helo' },
  id: { hi: 'Halo' },
};
const newer = { en: { hi: 'Hi' } };

let server: TestServer;
let texts: TransContextValue;
let mounts = 0;

beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.stop());
beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  server.seen.length = 0;
  await storage.remove('version', 'translations');
});

function Greeting() {
  return `${useT()('hi')}, ${local('2024-05-05T00:00:00Z').format('MMMM')}`;
}

function Page() {
  useState(() => {
    mounts += 1;
  });
  return (
    <>
      <TransText tKey="hi">Unused</TransText>
      <TransText tKey="headlamp_left">Lamp</TransText>
      <p>
        <Greeting />
      </p>
    </>
  );
}

function Gate() {
  texts = useTransModule();
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    texts.initTranslation({ translations: shipped, locale: 'en', version: 69 }).then(() => setReady(true));
  }, []);
  return isReady && <Page />;
}

const keepTranslator = (handle: Parameters<typeof TranslatorHandle.setInstance>[0]) => {
  TranslatorHandle.setInstance(handle);
};

async function start() {
  const { unmount } = render(
    <TransModuleProvider>
      <Translator ref={keepTranslator} />
      <Gate />
    </TransModuleProvider>,
  );
  await screen.findAllByText(/./);
  return unmount;
}

/** What the service announces, and what its file holds. */
function offer(latestVersion: number, file: object, status = 200) {
  server.answers = ({ url }) =>
    url.startsWith('/translations/app')
      ? { body: { latestVersion, url: `${server.address}/tables.json` } }
      : { status, body: file };
}

test('a new language reaches open screens, and lacks no text that English has', async () => {
  await start();
  const before = mounts;
  expect(texts.setLocale('en')).toBe(false);
  expect(texts.setLocale('fr')).toBe(false);
  act(() => expect(texts.setLocale('ms')).toBe(true));
  expect(screen.getByText('Helo')).toBeTruthy();
  expect(screen.getByText('Left headlamp')).toBeTruthy();
  expect(mounts).toBe(before);
  expect([t('hi'), t('cars', { count: 3 }), t('next', {}, 'New'), t('server_error')]).toEqual([
    'Helo',
    '3 cars',
    'New',
    'server_error',
  ]);
  expect(t<string>('Rejected: "%{reason}"')).toBe('Rejected: "%{reason}"');
  expect(server.seen).toEqual([]);
});

test('dates change their language together with the texts', async () => {
  await start();
  act(() => void texts.setLocale('id'));
  expect(screen.getByText('Halo, Mei')).toBeTruthy();
  act(() => void texts.setLocale('en'));
  expect(screen.getByText('Hello, May')).toBeTruthy();
});

test('the app starts on a full device, too', async () => {
  jest.spyOn(storage, 'set').mockRejectedValueOnce(new Error('Disk full'));
  await start();
  expect(screen.getByText('Hello')).toBeTruthy();
});

test('newer tables replace all texts at once, and at the next start', async () => {
  await storage.set('version', '69');
  offer(70, { translatable: newer });
  const leave = await start();
  expect(await screen.findByText('Hi')).toBeTruthy();
  expect(await storage.get('version')).toBe('70');
  leave();
  offer(70, {});
  await start();
  expect(screen.getByText('Hi')).toBeTruthy();
});

test.each([
  ['a failed download', { translatable: newer }, 500],
  ['a file without tables', {}, 200],
  ['tables without English', { translatable: { ms: { hi: 'Hei' } } }, 200],
  ['tables that hold no texts', { translatable: { en: { hi: { a: 1 } } } }, 200],
])('%s changes nothing and is tried again', async (_, file, status) => {
  await storage.set('version', '69');
  offer(70, file, status);
  await start();
  await waitFor(() => expect(server.seen.map(({ url }) => url)).toContain('/tables.json'));
  await act(async () => {});
  expect(screen.getByText('Hello')).toBeTruthy();
  expect([await storage.get('version'), await storage.get('translations')]).toEqual(['69', null]);
});
