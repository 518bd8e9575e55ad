import { t } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { supportAddress } from 'App/context/supportMail';
import { showAlert } from 'App/platform/alert';
import { logEvent, streamEvent } from 'App/services/analytics';
import { useAppSelector } from 'App/state';
import { useEffect, useRef } from 'react';
import { useSignOut } from './signOut';

/** Signs a member out whose account was blocked since their record came last. */
export function useBlockedAccount(): void {
  const user = useAppSelector((state) => state.user.info);
  const last = useRef(user);
  const isTold = useRef(false);
  const { code } = useCountry();
  const signOut = useSignOut();

  useEffect(() => {
    const earlier = last.current;
    last.current = user;
    const isNews = earlier && user && earlier !== user;
    if (!isNews || user.status !== 'blocked' || isTold.current) return;
    isTold.current = true;
    logEvent({ key: 'user_blocked' }, ['firebase']);
    streamEvent({ data: { type: 'user_blocked' } });
    const message = t('account_blocked_text', { value: supportAddress(code) });
    showAlert(t('account_blocked_title'), message, [{ text: 'OK', onPress: signOut }]);
  }, [user]);
}
