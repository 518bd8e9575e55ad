import { tryEach } from 'App/base/tryEach';
import { useAuthContext } from 'App/context/auth';
import { firebase } from 'App/platform/analytics';
import { deletePushTag } from 'App/platform/push';
import { resetChatUser } from 'App/platform/supportChat';
import { logEvent, streamEvent } from 'App/services/analytics';
import { TokenService } from 'App/services/token';
import { useAppDispatch } from 'App/state';
import UserActions from 'App/state/user';

/** A dialog that is still closing would stay over the next screen on iOS. */
const DIALOG_CLOSES = 50;

interface Leaving {
  /** Empties the store. */
  forget: () => void;
  /** Shows the visitors' screens. */
  leave: () => void;
}

/** Ends the member's time on this device: nothing of them stays for whoever signs in next. */
export function signOut({ forget, leave }: Leaving): void {
  tryEach(() => deletePushTag('email'));
  setTimeout(
    () =>
      tryEach(
        resetChatUser,
        () => logEvent({ key: 'logout' }, ['firebase']),
        // Before the token goes: with it ends the stream.
        () => streamEvent({ data: { type: 'logout' } }),
        () => TokenService.clearToken(),
        forget,
        () => firebase.reset(),
        leave,
      ),
    DIALOG_CLOSES,
  );
}

export function useSignOut(): () => void {
  const dispatch = useAppDispatch();
  const { signOut: leave } = useAuthContext();
  return () => signOut({ forget: () => dispatch(UserActions.reset()), leave });
}
