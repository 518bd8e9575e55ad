import type { TextKey } from 'App/base/translations/en';
import { t } from 'App/base/translations/Translator';
import { showAlert } from 'App/platform/alert';

/** For what somebody can't easily do again, such as a photo: says that it was not saved, and answers whether to try again. */
export const offerToTryAgain = (title: TextKey, reason?: string) =>
  new Promise<boolean>((resolve) =>
    showAlert(t(title), reason, [
      { text: t('Cancel'), style: 'cancel', onPress: () => resolve(false) },
      { text: t('try_again_btn'), onPress: () => resolve(true) },
    ]),
  );
