import { useCountry } from 'App/shell/country';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { useAppDispatch, useAppSelector } from 'App/state';
import payment from 'App/state/payment';
import { Button } from 'App/ui/Button';
import { HeaderBar } from 'App/ui/HeaderBar';
import { LoadingIndicator } from 'App/ui/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useGoBack } from 'App/ui/useGoBack';
import { WarningAlert } from 'App/ui/WarningAlert';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type EWallet, eWalletItems, MY_EWALLET_OPTIONS } from './ewallets/channels';
import { EWalletList } from './ewallets/EWalletList';
import { usePayByWallet } from './ewallets/usePayByWallet';
import type { EWalletOptionsParams } from './params';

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
