import { nameOf, SelectBox, type SelectFieldProps, type SelectOption } from './SelectBox';

export function SelectField<Form, Option extends SelectOption>(props: SelectFieldProps<Form, Option>) {
  const chosen = props.formikProps.values[props.formikKey] as SelectOption | null | undefined;
  return <SelectBox {...props} shown={chosen ? nameOf(chosen) : ''} />;
}
