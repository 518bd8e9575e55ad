import { useT } from 'App/base/translations/Translator';
import { networkState } from 'App/platform/network';
import { WebFrame } from 'App/platform/webFrame';
import { useCountry } from 'App/shell/country';
import { Button } from 'App/ui/Button';
import { HeaderBar } from 'App/ui/HeaderBar';
import { LoadingIndicator } from 'App/ui/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useGoBack } from 'App/ui/useGoBack';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CONSENT_STEPS } from './consentSteps';
import { useConsents } from './useConsents';

/** Without a connection there is nothing to read and nothing to agree to. */
function useLeaveWhenOffline(leave: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return async () => {
    const { connected, reachable } = await networkState();
    if (connected || reachable) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(leave, 400);
  };
}

export default function ConsentWebView() {
  const t = useT();
  const { code } = useCountry();
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack() ?? (() => {});
  const { isLoading, step, version, agree } = useConsents(goBack);
  const leaveWhenOffline = useLeaveWhenOffline(goBack);
  if (isLoading) return <LoadingIndicator />;

  const { title, button, page } = CONSENT_STEPS[step];
  const name = t(title);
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
        <WebFrame
          key={step}
          source={{ uri: page(code) }}
          title={name}
          loadingView={<LoadingIndicator />}
          onError={leaveWhenOffline}
        />
      </View>
      <Button small title={button} onPress={agree} buttonStyles={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  title: { fontSize: Fonts.size.headline },
  frame: { flex: 1 },
  button: { marginHorizontal: Metrics.section, marginTop: Metrics.section },
});
