import { t } from 'App/base/translations/Translator';
import { showAlert } from 'App/platform/alert';
import { relaunch, watchUpdates } from 'App/platform/updates';
import type { InstalledUpdate } from 'App/platform/updates/types';
import { type ComponentType, useEffect } from 'react';

/** A mandatory update is applied without asking, and one without a description waits for the next start. */
function offerRelaunch({ isMandatory, description }: InstalledUpdate): void {
  if (isMandatory || !description) return;
  const buttons = [
    { text: t('later_btn'), style: 'cancel' as const },
    { text: t('relaunch_btn'), onPress: relaunch },
  ];
  showAlert(t('new_updates_title'), description, buttons, { dismissible: true });
}

/** Looks for over-the-air updates while it is mounted. */
function UpdatePrompt() {
  useEffect(() => watchUpdates(offerRelaunch), []);
  return null;
}

export const UpdatePromptWrapper =
  <Props extends object>(Wrapped: ComponentType<Props>): ComponentType<Props> =>
  (props) => (
    <>
      <UpdatePrompt />
      <Wrapped {...props} />
    </>
  );
