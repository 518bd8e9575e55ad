import { t } from 'App/base/translations/Translator';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormScope } from 'App/ui/forms/FormScope';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { useFormik } from 'formik';
import type { Inspection } from '../wizard/useInspection';
import { mileageFault } from './mileage';
import { OdometerPhotoPicker } from './OdometerPhotoPicker';
import { PickUpWarning } from './PickUpWarning';
import { StepPage } from './StepPage';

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
    // It may be typed in another window.
    enableReinitialize: true,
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
  const isComplete = inspection.countOf('odometer') > 0 && mileage !== '';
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
