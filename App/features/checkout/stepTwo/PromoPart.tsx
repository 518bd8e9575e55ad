/*
 * Shows the promo part of the checkout in one of two forms. If the quote carries a pricing policy
 * and no promo, a disabled card names that policy. Otherwise a card opens the choice of a promo,
 * and is ticked and outlined once a code is chosen.
 */
import { OptionCard } from 'App/ui/forms/OptionCard';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, View } from 'react-native';
import type { StepTwo } from './useStepTwo';

/** Where the host's own offer holds, no promo can be chosen. */
export function PromoPart({ step: { quote, promo, choosePromo } }: { step: StepTwo }) {
  // A promo in the quote outranks the policy, so a guest who has one applied still gets the card
  // that can be pressed to change it.
  const { bookingPromo, pricingPolicy } = quote;
  if (!bookingPromo && pricingPolicy) {
    return (
      <OptionCard
        disabled
        title={pricingPolicy.name}
        subtitle="checkout_promo_excluded"
        customDisableColor={Colors.greenHiglight}
      />
    );
  }
  return (
    <View style={styles.part}>
      <AppText tKey="promo_code_title" accessibilityRole="header" caption bold />
      <OptionCard
        title={promo.code ? 'promo_code_chosen' : 'select_promo_code'}
        subtitle={promo.code ?? undefined}
        onPress={choosePromo}
        {...(promo.code && { customIcon: Images.tick, customStyles: styles.chosen })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ part: { gap: 12 }, chosen: { borderColor: Colors.green } });
