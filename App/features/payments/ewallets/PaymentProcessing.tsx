/*
 * Slides a waiting page over its parent and keeps the guest informed while a payment is pending.
 * The state of the checks comes in as props and presses go out through callbacks, so nothing here
 * asks for the status by itself. The buttons to check and to leave stay away until `counted`
 * reaches 2 or `hasFailed` is set.
 */
import { Button } from 'App/ui/buttons/Button';
import { GradientView } from 'App/ui/pages/GradientView';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useArrival } from 'App/ui/pages/useArrival';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { Animated, StyleSheet, View } from 'react-native';
import type { CheckState } from './statusChecks';

/**
 * Extends the state of the checks, so a caller can spread that state into the props and add only
 * the callbacks.
 */
interface PaymentProcessingProps extends CheckState {
  onCheck: () => void;
  onLeave: () => void;
  /** Opens the wallet's app once more. */
  onOpenApp?: () => void;
}

/** Covers the screen from the moment that the provider has the payment. */
export function PaymentProcessing(props: PaymentProcessingProps) {
  const { isChecking, counted, hasFailed, onCheck, onLeave, onOpenApp } = props;
  // A page can stay mounted under another one. Without this test its light status bar would still
  // apply there.
  const isFocused = useIsFocused();
  // At 0 the page sits one full screen height below its place, and at 1 it has arrived. On a
  // screen 800 high, 0.25 puts it 600 down.
  const translateY = useArrival(300).interpolate({
    inputRange: [0, 1],
    outputRange: [Metrics.screenHeight, 0],
  });
  // Fills the parent and not the window, so it must be rendered after the content that it is to
  // cover.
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
          {/* By now the payment is late, or nothing is known of it. */}
          {(counted >= 2 || hasFailed) && (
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

/**
 * The content is centred, so any change in its height would move the picture and the text.
 * `waiting` therefore keeps its height without the indicator, and `buttons` reserves 176 before
 * any button shows.
 */
const styles = StyleSheet.create({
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
