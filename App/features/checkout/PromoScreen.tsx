/*
 * Lists the promos from the promo state of the store and lets the guest pick one when the page was
 * opened from the checkout. It loads nothing itself: whoever renders it starts the load and passes
 * isWaiting and onRetry. The pick stays local in chosen until the apply button hands it to
 * params.setPromo and closes the page, so leaving in another way changes nothing in the checkout.
 */
import { useScreenView } from 'App/context/useScreenView';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { useIsHere } from 'App/requests/useIsHere';
import { useAppSelector } from 'App/state';
import { FormButton } from 'App/ui/forms/FormButton';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PromoChoice, PromoTabParams } from './params';
import { AddPromoRow } from './promos/AddPromoRow';
import { NoPromos } from './promos/NoPromos';
import { PromoStyles } from './promos/PromoStyles';
import type { PromoService } from './promos/promoRules';
import { UserPromoList } from './promos/UserPromoList';

interface PromoScreenProps extends ScreenProps<PromoTabParams> {
  /** Only promos of this service can be chosen. */
  promoService?: PromoService;
  /** The list will be loaded in a moment. */
  isWaiting?: boolean;
  /**
   * Loads the list again. Without it, a failed load does not get the failure page.
   */
  onRetry?: () => void;
}

/** The member's own promos. In the checkout, the guest chooses one of them or none. */
export default function PromoScreen(props: PromoScreenProps) {
  useScreenView('PromoScreen');
  const { promoService = 'korvi', isWaiting, onRetry } = props;
  const params = props.route.params ?? {};
  const { list, fetching, error } = useAppSelector(({ promo }) => promo);
  const [typed, setTyped] = useState('');
  const [isTyping, setTyping] = useState(false);
  // The params only give the first value, and later changes to them do not reach this state. An id
  // and code of null mean that no promo is chosen.
  const [chosen, setChosen] = useState<PromoChoice>({
    id: params.selectedPromoUUID ?? null,
    code: params.selectedPromoCode ?? null,
  });

  // The order matters. Loading hides even a list that is already there, so that nobody picks from
  // one about to change. A failure takes the whole page only while there is no list; an older list
  // stays visible after an error and is marked as outdated instead.
  const content = () => {
    if (fetching || isWaiting) return <LoadingIndicator />;
    if (!list && error && onRetry) return <LoadFailure onRetry={onRetry} />;
    if (!list?.length) return <NoPromos title="no_promos_held" hint="add_promo_hint" />;
    return (
      <UserPromoList
        service={promoService}
        isOutdated={error === true}
        {...{ list, typed, params, chosen, setChosen, onRetry }}
      />
    );
  };
  return (
    <View style={PromoStyles.page}>
      <AddPromoRow
        {...{ typed, setTyped, isTyping, setTyping }}
        link={params.route}
        booking={params.booking}
      />
      <View style={styles.banner}>
        <AppText tKey="redeem_our_latest_promo" white />
      </View>
      <View style={PromoStyles.page}>{content()}</View>
      {params.checkout && (
        <ApplyButton isValid={!isTyping} onApply={() => params.setPromo?.(chosen.id, chosen.code)} />
      )}
    </View>
  );
}

function ApplyButton({ isValid, onApply }: { isValid: boolean; onApply: () => void }) {
  const goBack = useGoBack();
  const isHere = useIsHere();
  // Whether the page is still in front is asked at the moment of the press, not when the button
  // was rendered.
  const press = () => {
    // Otherwise a second press would close the checkout, too.
    if (!isHere()) return;
    // The choice is handed over before the page closes, so the checkout has it by the time it
    // shows again.
    onApply();
    goBack?.();
  };
  return (
    <FormButton
      title="apply_promo"
      isValid={isValid}
      onPress={press}
      style={PromoStyles.proceedButtonWrapper}
    />
  );
}

const styles = StyleSheet.create({
  banner: {
    marginHorizontal: Metrics.section,
    marginBottom: Metrics.section,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.greenDark,
  },
});
