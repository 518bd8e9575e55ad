import { t } from 'App/base/translations/Translator';
import { useAuthContext } from 'App/context/auth/AuthServiceProvider';
import { type MemberChange, onMemberChange, onToken } from 'App/services/session';
import { useAppDispatch } from 'App/state';
import UserActions from 'App/state/user';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef } from 'react';
import { forgetMember } from './accountEffects';
import { memberReplaced } from './store';

/** Follows what happens to the sign-in without a word from the screens. */
export function useMemberChanges(): void {
  const dispatch = useAppDispatch();
  const { authState, signOut, restoreToken } = useAuthContext();
  const shown = useRef(authState.userToken);
  shown.current = authState.userToken;

  useEffect(() => {
    const follow: Record<MemberChange, () => void> = {
      refused: () => {
        forgetMember();
        signOut();
        // After what the screens say of their own failed requests.
        setTimeout(() => showFlashMessage(t('log_in_again'), 'warning'));
      },
      gone: () => {
        forgetMember();
        dispatch(UserActions.reset());
        signOut();
      },
      replaced: () => dispatch(memberReplaced()),
    };
    return onMemberChange((change) => follow[change]());
  }, []);

  // The wallet and some screens send the token themselves. A first one is shown by the screen that asked for it.
  useEffect(
    () =>
      onToken((token) => {
        if (token && shown.current && token !== shown.current) void restoreToken(token);
      }),
    [],
  );
}
