/*
 * Shows the agreements of the signup one after another as web pages, each with a button to agree.
 * `useConsents` decides which step is current and what agreeing does; `Agreement` loads that
 * step's page for the member's country. A failed load shows a retry in place of the page, and if
 * the device is offline it also closes the screen shortly after.
 */
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { networkState } from 'App/platform/network';
import { WebFrame } from 'App/platform/webFrame';
import { Button } from 'App/ui/buttons/Button';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CONSENT_STEPS, type StepName, useConsents } from './useConsents';

/** Closes the page when it did not load because the device is offline. */
function useLeaveWhenOffline(leave: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the screen by hand within the delay cancels the timer, so it does not go back a second
  // time.
  useEffect(() => () => clearTimeout(timer.current), []);
  return async () => {
    const { connected, reachable } = await networkState();
    // Either sign of a connection is enough to stay, so that the member can try again.
    if (connected || reachable) return;
    // Only the last failure's timer may remain, or two failures in a row could go back twice.
    clearTimeout(timer.current);
    timer.current = setTimeout(leave, 400);
  };
}

export default function ConsentWebView() {
  // Without a way back this does nothing, so the code below can call it unchecked.
  const goBack = useGoBack() ?? (() => {});
  const { isLoading, ...consents } = useConsents(goBack);
  if (isLoading) return <LoadingIndicator />;
  // The key gives each step a fresh `Agreement`. Without it, the attempts and failure of one page
  // would carry over to the next.
  return <Agreement key={consents.step} goBack={goBack} {...consents} />;
}

interface AgreementProps {
  step: StepName;
  version?: string;
  agree: () => void;
  goBack: () => void;
}

function Agreement({ step, version, agree, goBack }: AgreementProps) {
  const t = useT();
  const { code } = useCountry();
  const { top, bottom } = useSafeAreaInsets();
  const leaveWhenOffline = useLeaveWhenOffline(goBack);
  // Attempts count from 1 and the failed one starts at 0, so nothing is missing at first. If
  // attempt 1 fails, both are 1 and the retry appears; pressing it makes the attempt 2, which
  // differs again and brings the page back.
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);
  const isMissing = failedAttempt === attempt;

  const { title, button, page } = CONSENT_STEPS[step];
  const name = t(title);
  // Records which attempt failed instead of a plain flag, so a retry needs no reset. The check of
  // the network runs on its own, and the failure shows without waiting for it.
  const fail = () => {
    setFailedAttempt(attempt);
    void leaveWhenOffline();
  };
  // The attempt is also the frame's key, so every retry mounts a new frame and loads the page from
  // the start. The date of the last change appears only for the privacy step, and only when a
  // version is known.
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom + Metrics.section }]}>
      <StatusBar style="dark" />
      <HeaderBar
        leftIcon={Images.leftArrow}
        leftAction={goBack}
        title={name.charAt(0).toUpperCase() + name.slice(1)}
        titleStyles={styles.title}
        subtitle={step === 'privacy' && version ? t('last_modified', { value: version }) : undefined}
      />
      <View style={styles.frame}>
        {isMissing ? (
          <LoadFailure onRetry={() => setAttempt(attempt + 1)} />
        ) : (
          <WebFrame
            key={attempt}
            source={{ uri: page(code) }}
            title={name}
            loadingView={<LoadingIndicator />}
            onError={fail}
          />
        )}
      </View>
      {/* When the page did not load, the button to agree appears only after another attempt. */}
      {(!isMissing || attempt > 1) && (
        <Button small title={button} onPress={agree} buttonStyles={styles.button} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  title: { fontSize: Fonts.size.headline },
  frame: { flex: 1 },
  button: { marginHorizontal: Metrics.section, marginTop: Metrics.section },
});
