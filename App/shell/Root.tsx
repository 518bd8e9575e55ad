/*
 * Builds the outermost layer of the app: the store, the providers and the services that start once
 * with it. The providers wrap AppBootstrap, while the translator's ref passes the current instance
 * to code outside React and its locale to the API. In LIVE mode the whole tree also gets a sibling
 * that listens for installed updates and may offer a relaunch.
 */
import { settings } from 'App/base/settings';
import { Translator, TranslatorHandle, type TranslatorInstance, t } from 'App/base/translations/Translator';
import { TransModuleProvider } from 'App/base/translations/TransModule';
import { CountryServiceProvider } from 'App/context/country';
import { showAlert } from 'App/platform/alert';
import { loadFonts } from 'App/platform/fonts';
import { startPush } from 'App/platform/push';
import { TapArea } from 'App/platform/taps';
import { relaunch, watchUpdates } from 'App/platform/updates';
import type { InstalledUpdate } from 'App/platform/updates/types';
import { api } from 'App/services/api';
import { loadFailurePictures } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { FlashMessage } from 'App/ui/windows/flashMessage';
import { type ComponentType, useEffect } from 'react';
import { Provider } from 'react-redux';
import { AppBootstrap } from './AppBootstrap';
import { DevPanel } from './devPanel';
import { initLeanplum } from './engagement';
import { createAppStore } from './store';

/**
 * Created when the module loads, not inside AppRoot, so a remount of the tree keeps the same
 * state.
 */
const store = createAppStore();

/** Milliseconds. On a slow line they would hold up the first screen's own pictures. */
const FAILURE_PICTURES_AFTER = 4000;

/**
 * Kept outside the component so that the ref callback has one identity: React would call a new one
 * with null and then the instance on each render. Null comes on unmounting, when the handle is
 * emptied but the API keeps its last language.
 */
const setTranslator = (translator: TranslatorInstance | null) => {
  TranslatorHandle.setInstance(translator);
  if (translator) api.setLanguage(translator.locale);
};

export function AppRoot() {
  useEffect(() => {
    void loadFonts();
    startPush(settings.ONE_SIGNAL_APP_ID);
    initLeanplum();
    // The cleanup stops just this timer; the fonts, push and engagement calls above it are not
    // undone.
    const timer = setTimeout(loadFailurePictures, FAILURE_PICTURES_AFTER);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Provider store={store}>
      <CountryServiceProvider>
        <TapArea>
          <TransModuleProvider whileChecking={<LoadingIndicator type="small" />}>
            <Translator ref={setTranslator} />
            <AppBootstrap />
            <FlashMessage />
          </TransModuleProvider>
        </TapArea>
      </CountryServiceProvider>
      <DevPanel />
    </Provider>
  );
}

/** A mandatory update is applied without asking, and one without a description waits for the next start. */
function offerRelaunch({ isMandatory, description }: InstalledUpdate): void {
  // An optional update with an empty description ends here as well, since the dialog would have no
  // text to show.
  if (isMandatory || !description) return;
  const buttons = [
    { text: t('later_btn'), style: 'cancel' as const },
    { text: t('relaunch_btn'), onPress: relaunch },
  ];
  showAlert(t('new_updates_title'), description, buttons, { dismissible: true });
}

/** Looks for over-the-air updates as long as the app is open. */
function UpdatePrompt() {
  useEffect(() => watchUpdates(offerRelaunch), []);
  return null;
}

/**
 * The prompt stands beside the wrapped component, outside its providers, so it can't use their
 * contexts; that is why the dialog's texts come from the plain t function and not from a hook.
 */
const UpdatePromptWrapper =
  <Props extends object>(Wrapped: ComponentType<Props>): ComponentType<Props> =>
  (props) => (
    <>
      <UpdatePrompt />
      <Wrapped {...props} />
    </>
  );

/** Over-the-air updates reach shipped apps only. */
export const Root = settings.MODE === 'LIVE' ? UpdatePromptWrapper(AppRoot) : AppRoot;
