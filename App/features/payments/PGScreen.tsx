import { settings } from 'App/base/settings';
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { firebase } from 'App/platform/analytics';
import { networkState } from 'App/platform/network';
import { WebFrame } from 'App/platform/webFrame';
import { useIsHere } from 'App/requests/useIsHere';
import { logEvent, streamEvent } from 'App/services/analytics';
import { TokenService } from 'App/services/token';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { Colors } from 'App/ui/theme/Colors';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CARD_OUTCOMES, type CardOutcome, isCardOutcome } from './cards/cardOutcomes';

/** Milliseconds: the message is seen before the screen goes. */
const BACK_AFTER = 400;

function isOfService(address: string): boolean {
  try {
    return new URL(address).origin === new URL(settings.API_PAYMENT_URL).origin;
  } catch {
    return false;
  }
}

function tell(outcome: CardOutcome): void {
  const { event } = CARD_OUTCOMES[outcome];
  if (outcome === 'success') firebase.logEvent('add_payment_info');
  logEvent({ key: event }, ['leanplum', 'firebase', 'appsflyer']);
  void streamEvent({ data: { type: event } });
}

/** A card is typed into the payment service's own page: the app never sees it. */
export default function PGScreen() {
  const t = useT();
  const { code } = useCountry();
  const { token, read } = useToken();
  const isHere = useIsHere();
  const goBack = useGoBack();
  const isOver = useRef(false);

  const leave = () => setTimeout(() => isHere() && goBack?.(), BACK_AFTER);
  const end = (text: string, from: string) => {
    // A bank's own page may stand in the frame meanwhile: it has no say in this.
    if (isOver.current || !isCardOutcome(text) || !isOfService(from)) return;
    isOver.current = true;
    const { text: key, type } = CARD_OUTCOMES[text];
    showMessage({ message: t(key), type });
    tell(text);
    leave();
  };
  const leaveWhenOffline = async () => {
    const { connected } = await networkState();
    if (!connected) leave();
  };

  if (token === undefined) return <LoadingIndicator />;
  if (!token) return <LoadFailure text="network_error" onRetry={read} />;
  return (
    <View style={styles.screen}>
      <WebFrame
        title={t('add_credit_debit_card')}
        source={{
          uri: `${settings.API_PAYMENT_URL}/payment-method/card/add-view`,
          headers: { Authorization: `Bearer ${token}`, 'x-country-code': code ?? 'MY' },
        }}
        loadingView={<LoadingIndicator />}
        onError={leaveWhenOffline}
        onMessage={end}
      />
    </View>
  );
}

/** Undefined until it is known, null without one. */
function useToken() {
  const [token, setToken] = useState<string | null>();
  const read = () => {
    setToken(undefined);
    TokenService.getValidToken().then(
      (valid) => setToken(valid || null),
      () => setToken(null),
    );
  };
  useEffect(read, []);
  return { token, read };
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.background } });
