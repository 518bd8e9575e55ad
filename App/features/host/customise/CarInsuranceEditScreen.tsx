/*
 * Draws a hint, a sentence and a group of checkboxes with one option for each entry of `PACKAGES`.
 * Formik holds the choice under `additionalInsurance` for as long as the page is mounted, and
 * `onSubmit` does nothing with it.
 */
import { FormCheckboxGroup } from 'App/ui/forms/FormikCheckboxGroup';
import { HintRow } from 'App/ui/lists/HintRow';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { useFormik } from 'formik';
import { EditPage } from './EditPage';

const SAMPLE = 'Some details of the insurance package lorem ipsum dolor sit amet';

/**
 * The group is told by name to read `key` and `text`, so renaming either means changing
 * `checkBoxKey` or `checkBoxText`, too.
 */
const PACKAGES = [
  { key: 'a', text: 'Package A', subtitle: 'Full comprehensive package', extraInfo: '4% service fee' },
  { key: 'b', text: 'Package B', subtitle: SAMPLE, extraInfo: '10% service fee' },
  { key: 'c', text: 'Package C', subtitle: SAMPLE, extraInfo: '15% service fee' },
];

/** Shows how additional insurances could be offered one day. Nothing opens it, and nothing is saved. */
export default function CarInsuranceEditScreen() {
  // Null stands for no choice yet; the cast lets the field hold one of the packages later.
  const form = useFormik({
    initialValues: { additionalInsurance: null as (typeof PACKAGES)[number] | null },
    onSubmit: () => undefined,
  });
  return (
    <EditPage title="insurance_title">
      <HintRow title="additional_insurance_title" icon={Images.hintGray} />
      <AppText lh={21}>We provide additional insurance for extra peace of mind</AppText>
      <FormCheckboxGroup
        formikProps={form}
        formikKey="additionalInsurance"
        options={PACKAGES}
        checkBoxKey="key"
        checkBoxText="text"
      />
    </EditPage>
  );
}
