/*
 * Shows the payment page for a wallet that is charged by phone number, under a coloured header
 * with the wallet's name and logo. One route parameter, `checkPayment`, decides between two
 * states: asking for the payment, or following one that is under way. It also decides where the
 * back arrow leads. Both states receive the full route parameters, so whatever opens this page
 * must pass what they need.
 */
import type { EWalletPhoneParams } from 'App/domain/payment/params';
import { E_WALLET_CODE } from 'App/domain/payment/paymentTypes';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { ThreePartHeader } from 'App/ui/pages/ThreePartHeader';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type EWallet, eWalletLogo } from './ewallets/channels';
import { PhonePayment } from './ewallets/PhonePayment';
import { PhoneProcessing } from './ewallets/PhoneProcessing';

/** For e-wallets that are charged by the phone number of the guest. */
export default function EWalletOVOScreen({ route: { params } }: ScreenProps<EWalletPhoneParams>) {
  const { wallet, checkPayment } = params;
  const back = useGoBack();
  // While a payment is being checked, back leads to the app's main tabs and not to the page
  // before. Otherwise it is the usual way back, and a tap does nothing if there is none.
  const goBack = () => (checkPayment ? openRoute('AppTab') : back?.());
  // The header stands outside the scroll view and so stays in place. With "handled", a tap on a
  // button works at once while the keyboard is open; by default the first tap would only close the
  // keyboard.
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <WalletHeader wallet={wallet} goBack={goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {checkPayment ? <PhoneProcessing {...params} /> : <PhonePayment {...params} />}
        {wallet.channelCode === E_WALLET_CODE.OVO && <OvoNotes />}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

/**
 * Shown in both states of the page, but for OVO alone; a wallet such as LinkAja gets no notes.
 */
const OvoNotes = () => (
  <View style={styles.notes}>
    <AppText tKey="ewallet_notes_text" bold dark />
    <AppText tKey="ewallet_ovo_payment_notes" lh={20} />
    <AppText tKey="ewallet_ovo_payment_notes_one" lh={20} />
    <AppText tKey="ewallet_ovo_payment_notes_two" lh={20} />
    <AppText tKey="ewallet_ovo_payment_notes_three" lh={20} />
  </View>
);

function WalletHeader({ wallet, goBack }: { wallet: EWallet; goBack: () => void }) {
  // The inset is added as padding inside the band, so its colour reaches up behind the status bar
  // while the arrow stays below it. An inset of 47 moves the header down by 47.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.band, { paddingTop: top }]}>
      <ThreePartHeader leftIcon={Images.leftArrowWhite} leftAction={goBack} style={styles.header} />
      <View style={styles.wallet}>
        <View style={styles.tile}>
          <PictureView picture={eWalletLogo(wallet.channelCode)} size={36} />
        </View>
        <View>
          <AppText accessibilityRole="header" subheader bold white>
            {wallet.name}
          </AppText>
          <AppText tKey="ewallet_title" white />
        </View>
      </View>
    </View>
  );
}

/**
 * The wallet row has no padding at the top because the header is directly above it. The 48 point
 * tile leaves 6 points on each side of the 36 point logo.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.section },
  notes: { gap: 4 },
  band: { backgroundColor: Colors.primary },
  header: { height: Metrics.header },
  wallet: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: Metrics.section,
    paddingTop: 0,
  },
  tile: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.snow,
  },
});
