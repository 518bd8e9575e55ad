import { useT } from 'App/base/translations/Translator';
import { goBack } from 'App/navigation/openRoute';
import { OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import { useAppDispatch } from 'App/state';
import UserActions from 'App/state/user';
import { useRef, useState } from 'react';

interface PasswordChange {
  password: string;
  /** Left out by members who have no password yet. */
  currentPassword?: string;
}

/**
 * Sets a new password. Where the answer gets lost, nobody could tell which password counts. The back end only says
 * whether a current password is right: so the new one is sent again as if it were the current one. `unsure` holds the
 * passwords of earlier tries that may count by now.
 */
export function changePassword(change: PasswordChange, unsure: readonly string[]): Promise<Outcome> {
  // Blanks around a password don't count at the log-in either.
  const password = change.password.trim();
  const currentPassword = change.currentPassword?.trim();
  return sendOrLook<unknown>(
    () =>
      currentPassword === undefined
        ? api.dodiPasswordChange({ password })
        : api.updatePassword({ password, currentPassword }),
    async (answer) => {
      const isLost = answer?.kind === 'failed' && answer.isLost;
      for (const perhaps of isLost ? [password, ...unsure] : unsure) {
        const outcome = outcomeOf(await api.updatePassword({ password, currentPassword: perhaps }));
        if (outcome.kind === 'done') return outcome;
        if (outcome.kind !== 'refused') return OUTCOME_UNKNOWN;
      }
      return null;
    },
  );
}

export function usePasswordChange() {
  const t = useT();
  const dispatch = useAppDispatch();
  const [error, setError] = useState<string>();
  const unsure = useRef<string[]>([]);
  const { submit } = useSubmit({
    send: async (change: PasswordChange) => {
      setError(undefined);
      const outcome = await changePassword(change, unsure.current);
      // From now on the profile asks for the present password.
      if (outcome.kind === 'done') dispatch(UserActions.userPasswordSet());
      if (outcome.kind === 'failed' && outcome.isLost) {
        unsure.current = [change.password.trim(), ...unsure.current];
        setError(t('password_perhaps_changed'));
      }
      return outcome;
    },
    onDone: goBack,
    onRefused: ({ message }) => setError(message || t('something_went_wrong')),
    elsewhere: { done: 'password_changed', failed: 'password_not_confirmed' },
  });
  return { error, submit };
}
