import { useSharedValue } from 'App/base/sharedValue';
import { dateLanguage } from 'App/base/timeZone';
import { storage } from 'App/platform/storage';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import { addShippedTexts, shippedTexts, type Tables, tablesInUse } from './catalogue';
import { downloadTables, findNewerTables, STORED_TABLES, STORED_VERSION } from './updateTables';

interface InitialTranslation {
  translations: Tables;
  locale: string;
  version: number;
}

export interface TransContextValue {
  localeState: { locale: string };
  /** False when nothing changed: the locale is in use already, or there are no texts for it. */
  setLocale: (locale: string) => boolean;
  initTranslation: (initial: InitialTranslation) => Promise<void>;
}

const TransContext = createContext<TransContextValue>({
  localeState: { locale: 'en' },
  setLocale: () => false,
  initTranslation: async () => {},
});

export const useTransModule = () => useContext(TransContext);

const parse = (text: string | null): Tables | null => {
  try {
    return text ? JSON.parse(text) : null;
  } catch {
    return null;
  }
};

interface TransModuleProviderProps {
  /** Shown until the translation service has answered. */
  whileChecking?: ReactNode;
  children: ReactNode;
}

export function TransModuleProvider({ whileChecking, children }: TransModuleProviderProps) {
  const [checking, setChecking] = useState(true);
  const [localeState, setLocaleState] = useState({ locale: 'en' });

  useEffect(() => {
    findNewerTables()
      .then((newer) => {
        setChecking(false);
        return newer && downloadTables(newer);
      })
      .catch((error) => {
        setChecking(false);
        console.log('Translation check failed', error);
      });
  }, []);

  const { locale } = localeState;
  const texts = useSharedValue(tablesInUse)[locale];

  const setLocale = useCallback(
    (next: string) => {
      if (next === locale || !Object.hasOwn(tablesInUse.get(), next)) return false;
      // Before the redraw, which writes dates as well.
      dateLanguage.set(next);
      setLocaleState({ locale: next });
      return true;
    },
    [locale],
  );

  const initTranslation = useCallback(
    async ({ translations, locale: wanted, version }: InitialTranslation) => {
      const [storedVersion, storedTables] = await Promise.all([
        storage.get(STORED_VERSION),
        storage.get(STORED_TABLES),
      ]);
      addShippedTexts(translations);
      tablesInUse.set(parse(storedTables) ?? shippedTexts());
      setLocale(wanted);
      if (storedVersion !== null) return;
      // The app waits for this function, and must start on a full device, too.
      await storage.set(STORED_VERSION, String(version)).catch(() => undefined);
    },
    [setLocale],
  );

  // `texts` makes a new value, and so redraws all texts, when the table of the language is replaced.
  const value = useMemo(
    () => ({ localeState, setLocale, initTranslation, texts }),
    [localeState, setLocale, initTranslation, texts],
  );

  if (checking) return whileChecking;
  return <TransContext.Provider value={value}>{children}</TransContext.Provider>;
}
