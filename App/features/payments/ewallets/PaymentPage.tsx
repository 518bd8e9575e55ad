import { settings } from 'App/base/settings';
import { ThreePartHeader } from 'App/ui/pages/ThreePartHeader';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PaymentProcessing } from './PaymentProcessing';
import { ProviderPage } from './ProviderPage';
import { returnOf } from './returnAddress';
import type { useStatusChecks } from './useStatusChecks';

interface PaymentPageProps {
  /** Of the provider's checkout; without one, it is open in another app. */
  address?: string;
  payment: ReturnType<typeof useStatusChecks>;
  /** The provider has sent the guest back; `isUnpaid` when it says that there was no payment. */
  onReturn: (isUnpaid: boolean) => void;
  onOpenApp?: () => void;
  goBack: () => void;
}

export function PaymentPage({ address, payment, onReturn, onOpenApp, goBack }: PaymentPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  const arrive = (place: string) => {
    const outcome = returnOf(place, settings.PAYMENT_REDIRECT_URL);
    if (outcome) onReturn(outcome === 'unpaid');
  };
  return (
    <View style={styles.screen}>
      {/* What the provider's last page still has to send goes on unseen. */}
      <View
        style={[
          styles.screen,
          { paddingTop: top, paddingBottom: bottom },
          payment.isProcessing && styles.covered,
        ]}
      >
        <ThreePartHeader leftIcon={Images.leftArrow} leftAction={goBack} style={styles.header} />
        {address && <ProviderPage address={address} onAddress={arrive} goBack={goBack} />}
      </View>
      {payment.isProcessing && (
        <PaymentProcessing
          {...payment}
          onCheck={() => payment.check('press')}
          onLeave={goBack}
          onOpenApp={onOpenApp}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  covered: { display: 'none' },
  header: { height: Metrics.header },
});
