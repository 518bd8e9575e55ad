import type { TextKey } from 'App/base/translations/en';
import { t } from 'App/base/translations/Translator';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormScope } from 'App/ui/forms/FormScope';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { useFormik } from 'formik';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { Inspection } from '../wizard/useInspection';
import { OdometerPhotoPicker } from './OdometerPhotoPicker';
import { StepPage } from './StepPage';

const MAX = 999_999;

/** What is wrong with a mileage. Only its upper bound counts. */
export function mileageFault(typed: string): TextKey | null {
  if (typed.trim() === '') return 'mileage_is_required';
  // "41.700" is meant as thousands, and would be read as 41.7.
  if (!/^-?\d+$/.test(typed.trim())) return 'mileage_is_no_number';
  return Number(typed) > MAX ? 'mileage_is_too_high' : null;
}

export const isBelow = (typed: string, earlier: number) =>
  mileageFault(typed) === null && Number(typed) < earlier;

interface InspectionMileageStepProps {
  inspection: Inspection;
  /** Known at return. */
  pickUpMileage?: number;
  onSubmit: () => void;
}

export function InspectionMileageStep(props: InspectionMileageStepProps) {
  const { inspection, pickUpMileage, onSubmit } = props;
  const { mileage } = inspection.notes;
  const form = useFormik({
    initialValues: { mileage },
    validate: (values) => {
      const fault = mileageFault(values.mileage);
      return fault ? { mileage: t(fault) } : {};
    },
    // Formik waits for a promise before the field can be changed again.
    onSubmit: async () => onSubmit(),
  });
  const type = (typed: string) => {
    inspection.change({ mileage: typed });
    void form.setFieldValue('mileage', typed);
  };
  const isComplete = inspection.countPhotos('odometer') > 0 && mileage !== '';
  return (
    <StepPage
      button={<FormButton title="submit_btn" isValid={isComplete} onPress={() => form.handleSubmit()} />}
    >
      <OdometerPhotoPicker inspection={inspection} />
      <FormScope form={isComplete ? form : undefined}>
        <FormTextInput
          formikProps={form}
          formikKey="mileage"
          label="form_label_ending_mileage"
          placeholder="10000"
          keyboardType="numeric"
          onChangeText={type}
          note={
            pickUpMileage !== undefined && <PickUpWarning typed={mileage} pickUpMileage={pickUpMileage} />
          }
        />
      </FormScope>
    </StepPage>
  );
}

/** Milliseconds. While a mileage is being typed it is lower than that of the pick-up until the last digit. */
const TYPING = 500;

/** Warns of a mileage below that of the pick-up. The guest can go on: the number of the pick-up may be the wrong one. */
function PickUpWarning({ typed, pickUpMileage }: { typed: string; pickUpMileage: number }) {
  const [finished, setFinished] = useState(typed);
  useEffect(() => {
    const timer = setTimeout(() => setFinished(typed), TYPING);
    return () => clearTimeout(timer);
  }, [typed]);
  if (finished !== typed || !isBelow(typed, pickUpMileage)) return null;
  return (
    <View accessibilityRole="alert">
      <WarningAlert section={t('mileage_below_pick_up', { value: pickUpMileage })} />
    </View>
  );
}
