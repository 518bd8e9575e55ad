/*
 * Shows a web address inside the app, above a bar with two step buttons. The frame reports through
 * `onSteps` whether it can move back or forward; that is kept in state and decides which buttons
 * can be pressed. A press goes the other way, as a command through the frame's ref. Changes of
 * address and leaving the page are handed to the caller's callbacks.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import type { FrameCommands, FrameSteps } from 'App/platform/webFrame/types';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { type ImageKey, Images } from 'App/ui/theme/images';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ServiceFrame } from '../ServiceFrame';

interface ProviderPageProps {
  address: string;
  onAddress: (address: string) => void;
  /**
   * Leaves the whole page. The back button in the bar does not call it: that one steps through the
   * frame's own history by the ref.
   */
  goBack: () => void;
}

/** The payment provider's own pages, with buttons back and forward. */
export function ProviderPage({ address, onAddress, goBack }: ProviderPageProps) {
  const t = useT();
  // Null until the frame has mounted, so the buttons call it with `?.`.
  const frame = useRef<FrameCommands>(null);
  // Both start as false, so neither button can be pressed before the frame has reported its first
  // steps.
  const [steps, setSteps] = useState<FrameSteps>({ back: false, forward: false });
  return (
    <>
      <View style={styles.page}>
        <ServiceFrame
          ref={frame}
          title={t('ewallet_title')}
          source={{ uri: address }}
          onAddress={onAddress}
          onSteps={setSteps}
          goBack={goBack}
        />
      </View>
      <View style={styles.bar}>
        <StepButton
          icon="leftAngle"
          label="page_back_label"
          isOpen={steps.back}
          go={() => frame.current?.goBack()}
        />
        <StepButton
          icon="rightAngle"
          label="page_forward_label"
          isOpen={steps.forward}
          go={() => frame.current?.goForward()}
        />
      </View>
    </>
  );
}

interface StepButtonProps {
  icon: ImageKey;
  label: TextKey;
  isOpen: boolean;
  go: () => void;
}

/**
 * The button shows only a picture, so `label` is translated for screen readers. A closed button is
 * both disabled and faded.
 */
function StepButton({ icon, label, isOpen, go }: StepButtonProps) {
  const t = useT();
  return (
    <Tappable
      disabled={!isOpen}
      onPress={go}
      accessibilityLabel={t(label)}
      style={[styles.step, !isOpen && styles.closed]}
    >
      <PictureView picture={Images[icon]} size={30} />
    </Tappable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: Colors.lightGrey },
  step: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  closed: { opacity: 0.3 },
});
