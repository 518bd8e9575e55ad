import { t } from 'App/base/translations/Translator';
import { useTransModule } from 'App/base/translations/TransModule';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { ENGLISH, LANGUAGE_OPTIONS, type LanguageOption, storePreferredLanguage } from './preferredLanguage';

/** The language that the app is shown in, and how to choose another one, also for the next start. */
export function useLanguage() {
  const { localeState, setLocale } = useTransModule();
  const language = LANGUAGE_OPTIONS.find(({ languageTag }) => languageTag === localeState.locale) ?? ENGLISH;
  const chooseLanguage = async (option: LanguageOption) => {
    try {
      await storePreferredLanguage(option);
      setLocale(option.languageTag);
    } catch (error) {
      console.log('The language could not be stored:', error);
      showFlashMessage(t('change_not_saved'), 'danger');
    }
  };
  return { language, chooseLanguage };
}
