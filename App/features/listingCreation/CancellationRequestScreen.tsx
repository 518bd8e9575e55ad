import { FormButton } from 'App/ui/forms/FormButton';
import { FormPage } from 'App/ui/forms/FormPage';
import { RadioOptions } from 'App/ui/forms/RadioOptions';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StepTitles } from './StepTitles';

const STEPS = ['return_tracker_condition', 'return_tracker_collection', 'return_tracker_deposit'] as const;
const AGREEMENT = { key: 'check', label: 'i_understand_agree' } as const;

/** Explains how a tracker is given back. Nothing opens it yet, and its buttons do nothing. */
export default function CancellationRequestScreen() {
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  const [hasAgreed, setAgreed] = useState(false);
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
      <FormPage
        button={
          <>
            <RadioOptions
              options={[AGREEMENT]}
              selectedOption={hasAgreed ? AGREEMENT : undefined}
              selectOption={() => setAgreed(!hasAgreed)}
            />
            <FormButton title="proceed_btn" isValid={hasAgreed} />
            <AppText tKey="cancel_btn" bold centered lighter style={styles.cancel} />
          </>
        }
      >
        <StepTitles title="return_tracker_title" subtitle="return_tracker_subtitle" />
        {STEPS.map((step) => (
          <View key={step} style={styles.step}>
            <PictureView picture={Images.tick} size={18} />
            <AppText tKey={step} shrink lh={20} />
          </View>
        ))}
      </FormPage>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  step: { flexDirection: 'row', gap: Metrics.halfSection, marginBottom: Metrics.section },
  cancel: { marginTop: Metrics.section },
});
