/*
 * Draws a public promo with a button that adds it to the member's own. A press sends the code
 * through useSubmit, whose `isSending` locks the button and replaces its text with a spinner. An
 * accepted code is reported and confirmed by a message that can lead to the member's promos; a
 * refusal or a failure is told in words instead.
 */
import { local } from 'App/base/time';
import { useT } from 'App/base/translations/Translator';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { StyleSheet, View } from 'react-native';
import { PromoCodeText, PromoName } from './PromoCard';
import { PromoStyles } from './PromoStyles';
import { reportAddedPromo } from './useAddPromo';

interface PublicPromoCardProps {
  name: string;
  code: string;
  description?: string;
  expiryDate?: string;
  /** The service for which the promo can be used. */
  app?: string;
  /**
   * Optional: without it, the action of the success message does nothing.
   */
  jumpTo?: (tab: 'my_promos') => void;
}

export function PublicPromoCard({ name, code, description, expiryDate, app, jumpTo }: PublicPromoCardProps) {
  const t = useT();
  const redeeming = useSubmit({
    send: async () => {
      // Only 'wheelmate' has its own call; any other `app`, undefined included, goes to addPromo.
      const answer = await (app === 'wheelmate' ? api.addWMPromo({ code }) : api.addPromo({ code }));
      // A refused code is not reported. The answer is returned either way, as useSubmit needs it.
      if (answer.ok) reportAddedPromo(code, expiryDate);
      return answer;
    },
    onDone: () => showFlashMessage(t('promo_success_redeem'), 'success', () => jumpTo?.('my_promos')),
    // The first error serves as the translation key, with the server's message passed along to
    // `t`. An empty list of errors falls back to 'invalid_promo_code', and no list at all to the
    // general server error.
    onRefused: ({ errors, message }, say) =>
      say(errors ? t(errors[0] ?? 'invalid_promo_code', {}, message) : t('server_error')),
    onFailed: (_, say) => say(t('server_error')),
  });
  return (
    <Card style={[PromoStyles.promoItem, styles.card]}>
      <PromoName name={name} />
      <PromoCodeText code={code} />
      <AppText caption lh={16}>
        {description}
      </AppText>
      <View style={styles.foot}>
        {expiryDate ? (
          <AppText
            tKey="promo_expires_on"
            value={{ date: local(expiryDate).format('D MMM YYYY') }}
            lighter
            italic
            shrink
          />
        ) : null}
        <Tappable
          reach={6}
          disabled={redeeming.isSending}
          onPress={() => void redeeming.submit()}
          accessibilityLabel={t('redeem_promo_label', { code })}
          style={styles.button}
        >
          {redeeming.isSending ? (
            <LoadingIndicator type="small" />
          ) : (
            <AppText tKey="redeem_btn" fw500 primaryColor />
          )}
        </Tappable>
      </View>
    </Card>
  );
}

/**
 * `card` comes after `promoItem` in the style array, so its column replaces the row set there. The
 * automatic left margin keeps the button on the right when there is no expiry date beside it.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'column', alignItems: 'stretch', gap: 6 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  button: {
    minWidth: 90,
    height: 36,
    marginLeft: 'auto',
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.primary,
    borderRadius: 6,
  },
});
