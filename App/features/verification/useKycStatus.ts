import { settings } from 'App/base/settings';
import { t } from 'App/base/translations/Translator';
import { openSocket } from 'App/platform/socket';
import type { Socket } from 'App/platform/socket/types';
import { api } from 'App/services/api';
import type { CommonKycStatus } from 'App/services/records';
import { TokenService } from 'App/services/token';
import { useAppDispatch, useAppSelector } from 'App/state';
import UserActions from 'App/state/user';
import { showFlashMessage } from 'App/ui/flashMessage';
import { useEffect, useRef, useState } from 'react';

/** What is known of the member in every country; empty until an answer came. */
export function useKycStatus() {
  const dispatch = useAppDispatch();
  const { info, fetching } = useAppSelector(({ user }) => user);
  const [isLoading, setLoading] = useState(true);
  const [status, setStatus] = useState<CommonKycStatus>();

  const load = async () => {
    setLoading(true);
    dispatch(UserActions.userRequest());
    const { ok, data } = await api.getCommonKycStatus();
    setLoading(false);
    if (ok) setStatus(data);
    else showFlashMessage(t('network_error'), 'danger');
    return ok ? data : undefined;
  };
  useEffect(() => void load(), []);

  return { member: info, status, load, isLoading: isLoading || (fetching && !info) };
}

async function openChannel(): Promise<Socket | null> {
  const token = await TokenService.getValidToken();
  return token ? openSocket({ address: settings.API_URL.replace('/v1', ''), query: { token } }) : null;
}

/**
 * Opens the channel for the machine's results, once for the whole flow: every later step lies above this screen and is
 * gone before it. Answers null where the member's token is no longer good.
 */
export function useChannel(): () => Promise<Socket | null> {
  const channel = useRef<Promise<Socket | null>>(null);
  useEffect(() => () => void channel.current?.then((socket) => socket?.close()), []);
  return () => {
    channel.current ??= openChannel();
    return channel.current;
  };
}
