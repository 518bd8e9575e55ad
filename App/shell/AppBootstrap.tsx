import { addOtherLanguages, addOtherScreens } from 'App/base/translations/shippedTables';
import { useTransModule } from 'App/base/translations/TransModule';
import { AuthServiceProvider } from 'App/context/auth';
import { isHMSAvailable } from 'App/context/location/position';
import { onLanguageChosenElsewhere } from 'App/context/preferredLanguage';
import { lazyScreen } from 'App/navigation/lazyScreen';
import { useAppDispatch } from 'App/state';
import setting from 'App/state/setting';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useEffect, useState } from 'react';
import { AppNavigation } from './AppNavigation';
import { firstTexts } from './firstParts';
import { PersistConfig, startup } from './persistence';

/** Milliseconds: the first screen gets the line to itself. A screen that needs its texts sooner asks for them itself. */
const SCREENS_AFTER = 1500;
const LANGUAGES_AFTER = 3000;

/** Development only: the address "/?gallery" shows the shared controls in place of the app. */
const Gallery =
  __DEV__ && new URLSearchParams(globalThis.location?.search).has('gallery')
    ? lazyScreen(() => import('App/shell/gallery/Gallery'))
    : null;

/** Loads the other screens' texts, then the other languages; these at once when one of them is chosen. */
function useOtherTexts(isReady: boolean): void {
  const { locale } = useTransModule().localeState;
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => addOtherScreens().catch(() => undefined), SCREENS_AFTER);
    return () => clearTimeout(timer);
  }, [isReady]);
  useEffect(() => {
    if (!isReady) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    firstTexts.then((first) => {
      const wait = locale === first.locale ? LANGUAGES_AFTER : 0;
      timer = setTimeout(() => addOtherLanguages().catch(() => undefined), wait);
    });
    return () => clearTimeout(timer);
  }, [isReady, locale]);
}

/** Shows the app as soon as it has its language and texts. */
export function AppBootstrap() {
  const { initTranslation, setLocale } = useTransModule();
  const dispatch = useAppDispatch();
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    if (!PersistConfig.active) dispatch(startup());
    isHMSAvailable().then((isAvailable) => dispatch(setting.settingHmsAvailable(isAvailable)));
    firstTexts.then(initTranslation).then(() => setReady(true));
  }, []);
  useOtherTexts(isReady);
  useEffect(() => onLanguageChosenElsewhere(setLocale), [setLocale]);

  if (!isReady) return <LoadingIndicator />;
  if (Gallery) return <Gallery />;
  return (
    <AuthServiceProvider>
      <AppNavigation />
    </AuthServiceProvider>
  );
}
