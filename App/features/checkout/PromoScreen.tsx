import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { useScreenView } from 'App/shell/useScreenView';
import { useAppSelector } from 'App/state';
import { AppText } from 'App/ui/AppText';
import { FormButton } from 'App/ui/FormButton';
import { LoadFailure } from 'App/ui/LoadFailure';
import { LoadingIndicator } from 'App/ui/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useGoBack } from 'App/ui/useGoBack';
import { useIsHere } from 'App/ui/useIsHere';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PromoTabParams } from './params';
import { AddPromoRow } from './promos/AddPromoRow';
import { NoPromos } from './promos/NoPromos';
import { PromoStyles } from './promos/PromoStyles';
import type { PromoChoice, PromoService } from './promos/promoRules';
import { UserPromoList } from './promos/UserPromoList';

interface PromoScreenProps extends ScreenProps<PromoTabParams> {
  /** Only promos of this service can be chosen. */
  promoService?: PromoService;
  /** The list is about to be asked for. */
  isWaiting?: boolean;
  onRetry?: () => void;
}

/** The promos that the member holds; opened by a checkout, one of them or none can be chosen. */
export default function PromoScreen(props: PromoScreenProps) {
  useScreenView('PromoScreen');
  const { promoService = 'korvi', isWaiting, onRetry } = props;
  const params = props.route.params ?? {};
  const { list, fetching, error } = useAppSelector(({ promo }) => promo);
  const [typed, setTyped] = useState('');
  const [isTyping, setTyping] = useState(false);
  const [chosen, setChosen] = useState<PromoChoice>({
    id: params.selectedPromoUUID ?? null,
    code: params.selectedPromoCode ?? null,
  });

  const content = () => {
    if (fetching || isWaiting) return <LoadingIndicator />;
    if (!list && error && onRetry) return <LoadFailure onRetry={onRetry} />;
    if (!list?.length) return <NoPromos title="no_promos_held" hint="add_promo_hint" />;
    return <UserPromoList service={promoService} {...{ list, typed, params, chosen, setChosen }} />;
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
  const press = () => {
    // A second press would leave the checkout too.
    if (!isHere()) return;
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
