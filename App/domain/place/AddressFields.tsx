import { useT } from 'App/base/translations/Translator';
import type { BookedPlace } from 'App/services/records';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import type { FormHandle } from 'App/ui/forms/formHandle';

/** People can correct these lines of the place that they have found. */
const FIELDS = [
  { key: 'addressLine1', label: 'form_label_address_line_one', placeholder: 'address_line_one_example' },
  { key: 'addressLine2', label: 'form_label_address_line_two', placeholder: 'Damansara Heights' },
  { key: 'stateRegionProvince', label: 'form_label_state', placeholder: 'Kuala Lumpur' },
  { key: 'postalCode', label: 'form_label_postcode', placeholder: '50490' },
] as const;

type AddressLines = Record<(typeof FIELDS)[number]['key'], string>;

/** As they stand, blanks included: these are the texts in the fields of somebody who is still typing. */
export const addressLinesOf = (place: BookedPlace | null | undefined): AddressLines => ({
  addressLine1: place?.addressLine1 ?? '',
  addressLine2: place?.addressLine2 ?? '',
  stateRegionProvince: place?.stateRegionProvince ?? '',
  postalCode: place?.postalCode ?? '',
});

/** To send: without the blank that a phone's keyboard puts behind a suggested word. */
export const trimLines = (lines: AddressLines): AddressLines => ({
  addressLine1: lines.addressLine1.trim(),
  addressLine2: lines.addressLine2.trim(),
  stateRegionProvince: lines.stateRegionProvince.trim(),
  postalCode: lines.postalCode.trim(),
});

export function AddressFields({ form }: { form: FormHandle<AddressLines> }) {
  const t = useT();
  return FIELDS.map((field) => (
    <FormTextInput
      key={field.key}
      formikProps={form}
      formikKey={field.key}
      label={field.label}
      placeholder={t<string>(field.placeholder)}
    />
  ));
}
