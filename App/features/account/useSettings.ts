import { jobQueue } from 'App/base/jobQueue';
import { sharedValue, useSharedValue } from 'App/base/sharedValue';
import { useT } from 'App/base/translations/Translator';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import type { UserSetting } from 'App/services/records';
import { presentPerson } from 'App/services/session';
import { useAppDispatch, useAppSelector } from 'App/state';
import UserSettingsActions from 'App/state/userSettings';
import { showMessage } from 'App/ui/windows/flashMessage';

type Change = Pick<UserSetting, 'key'> & { value: string };

/** Changes that are not saved yet, the oldest first. The page shows them, also when it is opened anew meanwhile. */
const underWay = sharedValue<readonly Change[]>([]);
/** Whoever presses a switch twice wants the second press to count: the first must reach the back end before it. */
const inOrder = jobQueue();

/**
 * The member's settings. They are loaded once and stay until the sign-out; `list` is null as long as they never came. When a
 * change fails, its setting is shown again as the back end has it.
 */
export function useSettings() {
  const t = useT();
  const dispatch = useAppDispatch();
  const { list, error } = useAppSelector(({ userSettings }) => userSettings);
  const changes = useSharedValue(underWay);
  const loadOnce = () => (list ? undefined : dispatch(UserSettingsActions.userSettingsRequest()));
  useKeepFresh(loadOnce, { onVisit: loadOnce });

  const save = async (key: string, value: boolean) => {
    const change = { key, value: String(value) };
    const isPresent = presentPerson();
    underWay.set([...underWay.get(), change]);
    const outcome = await inOrder(async () =>
      isPresent() ? dispatch(UserSettingsActions.userSettingsUpdateRequest(change)) : null,
    );
    underWay.set(underWay.get().filter((one) => one !== change));
    if (!outcome || !isPresent() || outcome.kind === 'done' || outcome.kind === 'cancelled') return;
    const description = outcome.kind === 'refused' ? outcome.refusal.message : outcome.message;
    showMessage({ message: t('change_not_saved'), description, type: 'danger' });
  };

  const shownValue = ({ key, value }: UserSetting) =>
    changes.findLast((one) => one.key === key)?.value ?? value;
  return {
    isLoading: !list && !error,
    settings: list?.map((setting) => ({ ...setting, isOn: shownValue(setting) !== 'false' })) ?? [],
    save,
  };
}
