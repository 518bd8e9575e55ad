import { jobQueue } from 'App/base/jobQueue';
import { sharedValue, useSharedValue } from 'App/base/sharedValue';
import { useT } from 'App/base/translations/Translator';
import { OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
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

const isOn = (value: string) => value !== 'false';

/**
 * The member's settings. They are read each time the page is opened, which shows the kept ones meanwhile; `list` is null as
 * long as they never came. A change may be stored although its answer got lost: so they are read again before the member is
 * told that it failed.
 */
export function useSettings() {
  const t = useT();
  const dispatch = useAppDispatch();
  const { list, error } = useAppSelector(({ userSettings }) => userSettings);
  const changes = useSharedValue(underWay);
  const load = () => dispatch(UserSettingsActions.userSettingsRequest());
  useKeepFresh(load, { onVisit: load });

  const send = (change: Change) =>
    sendOrLook(
      () => dispatch(UserSettingsActions.userSettingsUpdateRequest(change)),
      async () => {
        const read = await load();
        if (read.kind !== 'done') return OUTCOME_UNKNOWN;
        const stored = read.data.find(({ key }) => key === change.key);
        return stored && isOn(stored.value) === isOn(change.value) ? read : null;
      },
    );

  const save = async (key: string, value: boolean) => {
    const change = { key, value: String(value) };
    const isPresent = presentPerson();
    underWay.set([...underWay.get(), change]);
    const outcome = await inOrder(async () => (isPresent() ? send(change) : null));
    underWay.set(underWay.get().filter((one) => one !== change));
    if (!outcome || !isPresent() || outcome.kind === 'done' || outcome.kind === 'cancelled') return;
    const description = outcome.kind === 'refused' ? outcome.refusal.message : outcome.message;
    showMessage({ message: t('change_not_saved'), description, type: 'danger' });
  };

  const shownValue = ({ key, value }: UserSetting) =>
    changes.findLast((one) => one.key === key)?.value ?? value;
  return {
    isLoading: !list && !error,
    hasFailed: !list && Boolean(error),
    load,
    settings: list?.map((setting) => ({ ...setting, isOn: isOn(shownValue(setting)) })) ?? [],
    save,
  };
}
