/*
 * Lets the user pick a status, an app, a period and a type, and sends them to the history in one
 * go. The choices start from the route parameters that the history's filter button passes, and
 * live here as local state in two parts: choice for the values and period for the dates. Going
 * back drops both, while the show button joins them into one set of parameters, and the history
 * loads again when one of these differs from before.
 */
import { scale } from 'App/ui/theme/scale';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FilterHeader } from '../components/FilterHeader';
import { WalletPage } from '../components/WalletPage';
import { WideButton } from '../components/WideButton';
import { useWallet } from '../config';
import { useWalletNavigation, type WalletScreens } from '../navigation';
import { palette } from '../theme';
import { Chips, ChoiceRows, FilterPart } from './choices';
import {
  APP,
  DATA,
  defaultRange,
  FIRST_PRESET,
  type FilterChoice,
  historyParams,
  NO_CHOICE,
  STATUS,
} from './filters';
import { type Period, PeriodSheet, RangeBoxes } from './PeriodSheet';

/** Narrows the history. Nothing changes there until "Show" is pressed. */
export function FilterModal() {
  const { appHeaders, fontColors } = useWallet();
  const { params } = useRoute<RouteProp<WalletScreens, 'filter'>>();
  const { goBack, popTo } = useWalletNavigation();
  const [choice, setChoice] = useState<FilterChoice>(params);
  // Made by a function, so the dates are worked out on the first render only. The end stays at
  // that moment until the period is changed or reset.
  const [period, setPeriod] = useState<Period>(() => ({ ...defaultRange(), preset: FIRST_PRESET }));
  const [isPeriodOpen, setPeriodOpen] = useState(false);
  // Makes the handler for one field and leaves the others alone: choose('status')('failed') turns
  // a choice of refunds into one of failed refunds. Null, the value of "All", takes the field's
  // filter off.
  const choose = (name: keyof FilterChoice) => (value: string | null) =>
    setChoice((now) => ({ ...now, [name]: value }));
  // The new range counts back from the moment of the press, not from when the page was opened.
  const reset = () => {
    setChoice(NO_CHOICE);
    setPeriod({ ...period, ...defaultRange() });
  };

  // popTo returns to the history that lies below this page, so no second copy piles up. With the
  // status "failed" and the rest on "All", it gets a count of 2: one for the status and one for
  // the period. The choice of app appears only where the country header is "MY".
  return (
    <WalletPage>
      <FilterHeader title="wallet_filters" toggleModal={goBack} clickTitle="wallet_reset" action={reset} />
      <ScrollView contentContainerStyle={styles.content}>
        <FilterPart title="wallet_filter_status">
          <Chips
            title="wallet_filter_status"
            options={STATUS}
            chosen={choice.status}
            onChoose={choose('status')}
          />
        </FilterPart>
        {appHeaders['X-Country-Code'] === 'MY' && (
          <FilterPart title="wallet_app">
            <Chips title="wallet_app" options={APP} chosen={choice.appName} onChoose={choose('appName')} />
          </FilterPart>
        )}
        <FilterPart title="wallet_date">
          <RangeBoxes range={period} onPress={() => setPeriodOpen(true)} />
        </FilterPart>
        <FilterPart title="wallet_filter_type">
          <ChoiceRows
            title="wallet_filter_type"
            options={DATA}
            chosen={choice.data}
            onChoose={choose('data')}
          />
        </FilterPart>
      </ScrollView>
      <View style={styles.bottom}>
        <WideButton
          text="wallet_show"
          color={fontColors.balanceContainerText}
          onPress={() => popTo('walletTransaction', historyParams(choice, period))}
        />
      </View>
      <PeriodSheet
        isVisible={isPeriodOpen}
        onClose={() => setPeriodOpen(false)}
        period={period}
        onChange={setPeriod}
      />
    </WalletPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: scale(20), paddingHorizontal: scale(20) },
  bottom: { paddingVertical: scale(16), borderTopWidth: 1, borderTopColor: palette.border },
});
