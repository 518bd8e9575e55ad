import { useCountry } from 'App/context/country';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CaptureButtons } from './CaptureButtons';
import { CaptureSamples } from './CaptureSamples';
import { captureGuide } from './captureGuide';
import { LiveCheckWindow } from './LiveCheckWindow';
import { SubmittedNotice } from './SubmittedNotice';
import type { CaptureParams } from './types';
import { useCapture } from './useCapture';

export default function OnboardingKycCaptureScreen({ route: { params } }: ScreenProps<CaptureParams>) {
  const { code = 'MY' } = useCountry();
  const guide = captureGuide(params.screen, code, params.isForeigner);
  const { check, hasCamera, skip, resubmit, ...photo } = useCapture(params, guide.frontCamera);

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <AppText tKey={guide.title} accessibilityRole="header" bold display primaryColor />
        <AppText tKey="kyc_rules_references_to_follow" />
        <CaptureSamples samples={guide.samples} />
      </ScrollView>
      <CaptureButtons busy={check.phase === 'sending'} {...photo} />
      {!hasCamera && <AppText tKey="kyc_no_camera" accessibilityLiveRegion="polite" error centered />}
      {check.phase === 'submitted' && <SubmittedNotice />}
      <LiveCheckWindow document={params.screen} check={check} onSkip={skip} onResubmit={resubmit} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingHorizontal: Metrics.section,
    paddingBottom: Metrics.section,
    backgroundColor: Colors.background,
  },
  content: { gap: Metrics.halfSection, paddingBottom: Metrics.section },
});
