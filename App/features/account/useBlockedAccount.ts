/*
 * Watches the member's record in the store and, when a reload brings the status blocked, logs it
 * and shows an alert whose button signs the member out.
 */
import { t } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { supportAddress } from 'App/context/supportMail';
import { showAlert } from 'App/platform/alert';
import { logEvent, streamEvent } from 'App/services/analytics';
import { useAppSelector } from 'App/state';
import { useEffect, useRef } from 'react';
import { useSignOut } from './signOut';

/** Tells a member whose account has been blocked since the last load of their record, and signs them out. */
export function useBlockedAccount(): void {
  const user = useAppSelector((state) => state.user.info);
  const last = useRef(user);
  // Keeps further reloads from stacking a second alert on the first.
  const hasAlert = useRef(false);
  const { code } = useCountry();
  const signOut = useSignOut();

  useEffect(() => {
    const earlier = last.current;
    last.current = user;
    // Compares objects, not contents. The first run finds the same object, and a sign-in has null
    // before it, so neither counts as a reload.
    const isReloaded = earlier && user && earlier !== user;
    if (!isReloaded || user.status !== 'blocked' || hasAlert.current) return;
    hasAlert.current = true;
    logEvent({ key: 'user_blocked' }, ['firebase']);
    streamEvent({ data: { type: 'user_blocked' } });
    const message = t('account_blocked_text', { value: supportAddress(code) });
    showAlert(t('account_blocked_title'), message, [{ text: 'OK', onPress: signOut }]);
  }, [user]);
}
