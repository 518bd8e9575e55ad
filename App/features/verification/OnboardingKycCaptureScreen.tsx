/*
 * Guides the member through taking one document photo. The route's params and the country select a
 * guide, whose texts and samples fill the page and whose camera side goes to useCapture. That hook
 * supplies the check and the photo actions, and the check's phase then drives the rest: 'sending'
 * makes the buttons busy, 'submitted' brings up a notice, and LiveCheckWindow reacts to waiting
 * and rejection.
 */
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import type { Photo } from 'App/services/photos';
import { Button } from 'App/ui/buttons/Button';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { scale } from 'App/ui/theme/scale';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CaptureSamples } from './CaptureSamples';
import { captureGuide } from './captureGuide';
import { SendingText, WaitingPhoto } from './DocumentNotices';
import { LiveCheckWindow } from './LiveCheckWindow';
import type { CaptureParams } from './types';
import { useCapture } from './useCapture';

export default function OnboardingKycCaptureScreen({ route: { params } }: ScreenProps<CaptureParams>) {
  // The default applies only when the code is undefined, so that captureGuide has a country to
  // look up.
  const { code = 'MY' } = useCountry();
  const guide = captureGuide(params.screen, code, params.isForeigner);
  // The guide has to be worked out first, because the hook needs its camera side. Whatever is not
  // named here is collected in photo and spread into CaptureButtons, so a field added to the
  // hook's result is passed on there too.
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

/**
 * Apart from busy, these props come straight from useCapture under the same names; renaming one
 * means renaming it in both places.
 */
interface CaptureButtonsProps {
  busy: boolean;
  launchCamera: () => void;
  /** A photo that has not arrived yet. */
  waiting?: Photo;
  sendPhoto: () => void;
}

/**
 * A photo that is still waiting gets its own send action above the camera button, so the member
 * can either send that one or take another.
 */
function CaptureButtons({ busy, launchCamera, waiting, sendPhoto }: CaptureButtonsProps) {
  return (
    <View style={styles.buttons}>
      <SendingPlace isSending={busy} height={scale(48)}>
        {waiting && <WaitingPhoto photo={waiting.uri} onSend={sendPhoto} />}
        <Button title="kyc_launch_camera_btn" onPress={launchCamera} />
      </SendingPlace>
      {busy && <SendingText />}
    </View>
  );
}

function SubmittedNotice() {
  // Closing the notice changes only this state, not the phase. The notice is mounted only during
  // 'submitted', so it starts out visible again when a later photo reaches that phase.
  const [visible, setVisible] = useState(true);
  const label = useT()('kyc_documents_submitted');
  return (
    <BottomModal
      centered
      visible={visible}
      hideModal={() => setVisible(false)}
      accessibilityLabel={label}
      contentStyle={styles.box}
    >
      <PictureView picture={Images.sent} width={180} height={150} />
      <AppText tKey="kyc_documents_submitted" title bold primaryColor centered />
    </BottomModal>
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
  buttons: { gap: Metrics.section, marginVertical: Metrics.halfSection },
  box: { alignItems: 'center', gap: Metrics.section, padding: Metrics.doubleSection },
});
