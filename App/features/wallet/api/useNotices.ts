import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import type { Failure } from 'App/platform/http/types';
import { networkState } from 'App/platform/network';
import type { ErrorBody } from 'App/services/records';
import { useWallet } from '../config';

/** The wallet's messages, which the app around it shows. Titles are text keys. */
export function useNotices() {
  const { errorNotification } = useWallet();
  const t = useT();

  /** Without the service's own words, the description says what is known of the connection. */
  const tellProblem = async (title: TextKey, message: string | undefined): Promise<void> => {
    const { connected } = await networkState();
    errorNotification(t(title), message ?? t(connected ? 'network_error' : 'no_connection'), 'danger');
  };
  return {
    tellProblem,
    tellFailure: ({ problem, data }: Failure<ErrorBody>) =>
      problem === 'ODD_ANSWER'
        ? tellProblem('wallet_error_occurred', data?.message ?? '')
        : tellProblem('wallet_error', data?.message),
    tellSuccess: (title: string, description = '') => errorNotification(title, description, 'success'),
  };
}
