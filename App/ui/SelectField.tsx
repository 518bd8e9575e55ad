/*
 * A `SelectBox` for a form value that is itself an option: it shows the value's name beside a
 * dropdown arrow.
 */
import { StyleSheet } from 'react-native';
import { DropdownIcon } from './DropdownIcon';
import { nameOf, type SelectOption } from './OptionSheet';
import { SelectBox, type SelectFieldProps } from './SelectBox';

export function SelectField<Form, Option extends SelectOption>(props: SelectFieldProps<Form, Option>) {
  // Null, undefined and an empty string all leave the box empty.
  const chosen = props.formikProps.values[props.formikKey] as SelectOption | null | undefined;
  return (
    <SelectBox
      {...props}
      shown={chosen ? nameOf(chosen) : ''}
      arrow={<DropdownIcon customStyles={styles.arrow} />}
    />
  );
}

const styles = StyleSheet.create({ arrow: { right: 8, bottom: 15 } });
