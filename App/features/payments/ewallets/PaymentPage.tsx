import { settings } from 'App/base/settings';
import { Button } from 'App/ui/buttons/Button';
import { GradientView } from 'App/ui/pages/GradientView';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { ThreePartHeader } from 'App/ui/pages/ThreePartHeader';
import { useArrival } from 'App/ui/pages/useArrival';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ProviderPage } from './ProviderPage';
import type { CheckState, useStatusChecks } from './statusChecks';

/** The query of an address, without decoding the values. */
const parseParamUrl = (address = ''): Record<string, string> =>
  Object.fromEntries(
    [...address.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, name = '', value = '']) => [name, value]),
  );

/** The provider's error code for a guest who has gone back without paying. */
const NOT_PAID = 'AE15112168003064';

/**
 * Recognises by the address in the frame that the provider has sent the guest back: "unpaid" when they have not paid,
 * "back" when they may have. Null while they are still paying. `prefix` begins the address to which payments return.
 */
export function readReturn(address: string, prefix: string): 'back' | 'unpaid' | null {
  const { errorCode, cashierOrderId, usePCI } = parseParamUrl(address);
  if (errorCode === NOT_PAID) return 'unpaid';
  const isBack = (prefix !== '' && address.startsWith(prefix)) || (cashierOrderId && usePCI === 'false');
  return isBack ? 'back' : null;
}

interface PaymentPageProps {
  /** The provider's page. Undefined when the guest pays in the wallet's app. */
  address?: string;
  payment: ReturnType<typeof useStatusChecks>;
  /** Set when the payment will never arrive: takes the place of the provider's page. */
  end?: ReactNode;
  /** Called when the provider sends the guest back. `isUnpaid`: it says that they have not paid. */
  onReturn: (isUnpaid: boolean) => void;
  onOpenApp?: () => void;
  goBack: () => void;
}

export function PaymentPage({ address, payment, end, onReturn, onOpenApp, goBack }: PaymentPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  const checkAddress = (visited: string) => {
    const outcome = readReturn(visited, settings.PAYMENT_REDIRECT_URL);
    if (outcome) onReturn(outcome === 'unpaid');
  };
  const isCovered = payment.isProcessing && !end;
  return (
    <View style={styles.screen}>
      {/* Hidden, not removed: the provider's last page may still be sending something. */}
      <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }, isCovered && styles.covered]}>
        <ThreePartHeader leftIcon={Images.leftArrow} leftAction={goBack} style={styles.header} />
        {end ? (
          <View style={styles.end}>{end}</View>
        ) : (
          address && <ProviderPage address={address} onAddress={checkAddress} goBack={goBack} />
        )}
      </View>
      {isCovered && (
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

interface PaymentProcessingProps extends CheckState {
  onCheck: () => void;
  onLeave: () => void;
  /** Opens the wallet's app again. */
  onOpenApp?: () => void;
}

/** Covers the page while the app finds out whether the payment has arrived. */
function PaymentProcessing(props: PaymentProcessingProps) {
  const { isChecking, openCount, hasFailed, onCheck, onLeave, onOpenApp } = props;
  const isFocused = useIsFocused();
  const translateY = useArrival(300).interpolate({
    inputRange: [0, 1],
    outputRange: [Metrics.screenHeight, 0],
  });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY }] }]}>
      {isFocused && <StatusBar style="light" />}
      <GradientView colors={['#8075FF', '#892AE2']} style={styles.page}>
        <PictureView picture={Images.walletPendingPayment} width={240} height={200} />
        <AppText tKey="ewallet_processing" accessibilityLiveRegion="polite" display bold white centered />
        <View style={styles.waiting}>
          {isChecking && <LoadingIndicator type="small" color={Colors.snow} />}
        </View>
        <View style={styles.buttons}>
          {onOpenApp && <Button title="ewallet_go_to_payment" onPress={onOpenApp} />}
          {(openCount >= 2 || hasFailed) && (
            <>
              <Button title="virtual_account_check_status" onPress={onCheck} />
              <Button transparent whiteText title="back_label" onPress={onLeave} />
            </>
          )}
        </View>
      </GradientView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  covered: { display: 'none' },
  header: { height: Metrics.header },
  end: { padding: Metrics.section },
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.section,
    padding: Metrics.doubleSection,
    backgroundColor: Colors.primary,
  },
  waiting: { height: 40 },
  buttons: { alignSelf: 'stretch', gap: Metrics.section, minHeight: 176 },
});
