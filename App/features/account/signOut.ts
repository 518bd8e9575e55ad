import { tryEach } from 'App/base/tryEach';
import { useAuthContext } from 'App/context/auth';
import { firebase } from 'App/platform/analytics';
import { deletePushTag } from 'App/platform/push';
import { resetChatUser } from 'App/platform/supportChat';
import { logEvent, streamEvent } from 'App/services/analytics';
import { TokenService } from 'App/services/token';
import { useAppDispatch } from 'App/state';
import UserActions from 'App/state/user';

/** In milliseconds. Without this wait the closing dialog would stay over the next screen on iOS. */
const DIALOG_CLOSING_TIME = 50;

interface Leaving {
  /** Empties the store. */
  forget: () => void;
  /** Shows the visitors' screens. */
  leave: () => void;
}

/** Signs the member out and removes their data from this device, so that the next person finds nothing of them. */
export function signOut({ forget, leave }: Leaving): void {
  tryEach(() => deletePushTag('email'));
  setTimeout(
    () =>
      tryEach(
        resetChatUser,
        () => logEvent({ key: 'logout' }, ['firebase']),
        // Before the token is cleared, as that closes the event stream.
        () => streamEvent({ data: { type: 'logout' } }),
        () => TokenService.clearToken(),
        forget,
        () => firebase.reset(),
        leave,
      ),
    DIALOG_CLOSING_TIME,
  );
}

export function useSignOut(): () => void {
  const dispatch = useAppDispatch();
  const { signOut: leave } = useAuthContext();
  return () => signOut({ forget: () => dispatch(UserActions.reset()), leave });
}
