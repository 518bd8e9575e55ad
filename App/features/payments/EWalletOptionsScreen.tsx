import { useCountry } from 'App/context/country';
import type { EWalletOptionsParams } from 'App/domain/payment/params';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { useAppDispatch, useAppSelector } from 'App/state';
import payment from 'App/state/payment';
import { Button } from 'App/ui/buttons/Button';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type EWallet, eWalletItems, MY_EWALLET_OPTIONS } from './ewallets/channels';
import { EWalletList } from './ewallets/EWalletList';
import { usePayByWallet } from './ewallets/usePayByWallet';

const amountOf = (params: EWalletOptionsParams) => ('pricing' in params ? params.pricing.totalAmount : 0);

/** Wallets with a note of their own, or none. */
const NOTES: Readonly<Record<string, string>> = { OVO: '', GOPAY: 'ewallet_gopay_notes' };

export default function EWalletOptionsScreen({ route: { params } }: ScreenProps<EWalletOptionsParams>) {
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const isIndonesia = useCountry().code === 'ID';
  const channels = useAppSelector((state) => state.payment.channels);
  const [chosen, setChosen] = useState<EWallet>();
  const { pay, isSending } = usePayByWallet(params);

  useEffect(() => {
    dispatch(payment.paymentChannelsRequest());
    dispatch(payment.paymentListRequest());
  }, [dispatch]);

  const note = isIndonesia && !chosen ? '' : (NOTES[chosen?.channelCode ?? ''] ?? 'ewallet_phone_warning');
  const canPay = chosen && (!isIndonesia || amountOf(params));
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} title="ewallet_title" />
      {isSending ? (
        <LoadingIndicator type="small" />
      ) : (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <EWalletList
              wallets={isIndonesia ? eWalletItems(channels) : MY_EWALLET_OPTIONS}
              chosen={chosen}
              onChoose={setChosen}
            />
            {note !== '' && <WarningAlert section={note} />}
          </ScrollView>
          <View style={styles.bottom}>
            <Button title="pay_btn" disabled={!canPay} onPress={() => chosen && pay(chosen)} />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.section },
  bottom: { padding: Metrics.section },
});
