import { settings } from 'App/base/settings';
import { Translator, TranslatorHandle, type TranslatorInstance } from 'App/base/translations/Translator';
import { TransModuleProvider } from 'App/base/translations/TransModule';
import { CountryServiceProvider } from 'App/context/country';
import { loadFonts } from 'App/platform/fonts';
import { startPush } from 'App/platform/push';
import { TapArea } from 'App/platform/taps';
import { api } from 'App/services/api';
import { loadFailurePictures } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { FlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { AppBootstrap } from './AppBootstrap';
import { DevPanel } from './devPanel';
import { initLeanplum } from './engagement';
import { createAppStore } from './store';
import { UpdatePromptWrapper } from './UpdatePromptWrapper';

const store = createAppStore();
/** The first screen's own pictures go first. */
const PICTURES_AFTER = 4000;

const keepTranslator = (translator: TranslatorInstance | null) => {
  TranslatorHandle.setInstance(translator);
  if (translator) api.setLanguage(translator.locale);
};

export function AppRoot() {
  useEffect(() => {
    void loadFonts();
    startPush(settings.ONE_SIGNAL_APP_ID);
    initLeanplum();
    const timer = setTimeout(loadFailurePictures, PICTURES_AFTER);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Provider store={store}>
      <CountryServiceProvider>
        <TapArea>
          <TransModuleProvider whileChecking={<LoadingIndicator type="small" />}>
            <Translator ref={keepTranslator} />
            <AppBootstrap />
            <FlashMessage />
          </TransModuleProvider>
        </TapArea>
      </CountryServiceProvider>
      <DevPanel />
    </Provider>
  );
}

/** Over-the-air updates reach shipped apps only. */
export const Root = settings.MODE === 'LIVE' ? UpdatePromptWrapper(AppRoot) : AppRoot;
