/*
 * Reads the member's payment methods and offers the ways to change them. Both changes go through
 * one helper, which sends the request and then reads the list again or tells of the failure, so
 * the screen shows what the service holds and not a local guess.
 */
import { useT } from 'App/base/translations/Translator';
import type { HttpResponse } from 'App/platform/http/types';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import type { ErrorBody, Id } from 'App/services/records';
import { StackActions } from '@react-navigation/native';
import { useApi } from '../api/context';
import { useNotices } from '../api/useNotices';
import { useRead } from '../api/useRead';
import type { WalletApi } from '../api/WalletApi';
import { useHasHostLook, useWallet } from '../config';
import { useWalletNavigation } from '../navigation';

/** The member's payment methods, read again whenever they come back from managing them. */
export function usePaymentMethods() {
  const api = useApi();
  const t = useT();
  const { navigatorName, screenName } = useWallet();
  const isHostLook = useHasHostLook();
  const { dispatch } = useWalletNavigation();
  const { tellFailure, tellSuccess } = useNotices();
  const { data, view, load, reload, refresh } = useRead((wallet) => wallet.getPaymentMethods());
  useKeepFresh(refresh, { onVisit: data ? reload : load });

  // Gives true after a success, false after a failure that was told, and undefined without an api,
  // when nothing is sent or told.
  const change = async (send: (api: WalletApi) => Promise<HttpResponse<unknown, ErrorBody>>) => {
    const answer = api && (await send(api));
    // Awaited, so `unlink` tells of its success only after the list was read again.
    if (answer?.ok) await reload();
    else if (answer) await tellFailure(answer);
    return answer?.ok;
  };
  return {
    methods: data,
    view,
    load,
    /** The route belongs to the app around the wallet. */
    manageCards: () =>
      dispatch(
        StackActions.push(navigatorName, { screen: screenName, ...(isHostLook && { external: true }) }),
      ),
    makePrimary: (id: Id) => change((wallet) => wallet.setDefaultPayment(id)),
    unlink: async (id: Id) => {
      if (await change((wallet) => wallet.deletePaymentMethod(id))) tellSuccess(t('wallet_method_removed'));
    },
  };
}
