/*
 * Draws the sign-up's progress as dots that a screen reader takes for one image, with a label that
 * carries the step's number.
 */
import { useT } from 'App/base/translations/Translator';
import { AuthFormStyles } from 'App/ui/forms/FormPage';
import { StepDot } from 'App/ui/pages/StepDot';
import { View } from 'react-native';

/** Three dots, of which the present step's is marked. */
export function SignUpSteps({ step }: { step: 1 | 2 | 3 }) {
  const label = useT()('signup_step', { value: step });
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={label} style={AuthFormStyles.dotWrapper}>
      <StepDot active={step === 1} />
      <StepDot active={step === 2} />
      <StepDot active={step === 3} />
    </View>
  );
}
