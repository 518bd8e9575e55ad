import { settings } from 'App/base/settings';
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { firebase } from 'App/platform/analytics';
import { logEvent, streamEvent } from 'App/services/analytics';
import { TokenService } from 'App/services/token';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { Colors } from 'App/ui/theme/Colors';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ServiceFrame, useGoBackSoon } from './ServiceFrame';

/** What the payment service's page can send at its end, with the message for the member and the event for analytics. */
const CARD_OUTCOMES = {
  success: { text: 'card_added', type: 'success', event: 'card_added' },
  error: { text: 'card_refused', type: 'danger', event: 'card_fail' },
  duplicate_card: { text: 'card_known', type: 'danger', event: 'card_duplicate' },
} as const;

type CardOutcome = keyof typeof CARD_OUTCOMES;

const isCardOutcome = (text: string): text is CardOutcome => Object.hasOwn(CARD_OUTCOMES, text);

function isPaymentService(address: string): boolean {
  try {
    return new URL(address).origin === new URL(settings.API_PAYMENT_URL).origin;
  } catch {
    return false;
  }
}

function reportOutcome(outcome: CardOutcome): void {
  const { event } = CARD_OUTCOMES[outcome];
  if (outcome === 'success') firebase.logEvent('add_payment_info');
  logEvent({ key: event }, ['leanplum', 'firebase', 'appsflyer']);
  void streamEvent({ data: { type: event } });
}

/** Members add a card on the payment service's own page, so that the app never has the card's number. */
export default function PGScreen() {
  const t = useT();
  const { code } = useCountry();
  const { token, read } = useToken();
  const goBack = useGoBack();
  const goBackSoon = useGoBackSoon(goBack);
  const hasEnded = useRef(false);

  const endWith = (text: string, from: string) => {
    // The frame may also show a bank's page. Only the payment service can say that a card was added.
    if (hasEnded.current || !isCardOutcome(text) || !isPaymentService(from)) return;
    hasEnded.current = true;
    const { text: key, type } = CARD_OUTCOMES[text];
    tellNextScreen(t(key), type);
    reportOutcome(text);
    goBackSoon();
  };

  if (token === undefined) return <LoadingIndicator />;
  if (!token) return <LoadFailure text="network_error" onRetry={read} />;
  return (
    <View style={styles.screen}>
      <ServiceFrame
        title={t('add_credit_debit_card')}
        source={{
          uri: `${settings.API_PAYMENT_URL}/payment-method/card/add-view`,
          headers: { Authorization: `Bearer ${token}`, 'x-country-code': code ?? 'MY' },
        }}
        onMessage={endWith}
        goBack={goBack}
      />
    </View>
  );
}

/** `token` is undefined while it is read, and null when there is none. */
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

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
});
