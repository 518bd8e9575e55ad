/*
 * Draws a form field whose value is picked from a sheet instead of typed. A press opens
 * `OptionSheet`, and `choose` writes the option it reports to the form, tells the owner and closes
 * the sheet. The text and the arrow in the box come from the caller, so fields that word their
 * value differently can share the rest.
 */
import { useT } from 'App/base/translations/Translator';
import { type ReactNode, useState } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppText } from './AppText';
import { FormLabel } from './FormLabel';
import { errorOf, type FormHandle, type FormKey } from './formHandle';
import { InputBoxStyles } from './InputBoxStyles';
import { OptionSheet, type SelectOption } from './OptionSheet';
import { PictureView } from './Picture';
import { Tappable } from './Tappable';
import type { Picture } from './theme/images/picture';
import { Metrics } from './theme/Metrics';

export interface SelectFieldProps<Form, Option extends SelectOption> {
  options: readonly Option[];
  label?: string;
  /**
   * Only these three members are needed, so a caller can do without a full form handle.
   */
  formikProps: Pick<FormHandle<Form>, 'values' | 'errors' | 'setFieldValue'>;
  formikKey: FormKey<Form>;
  /**
   * Applies to the box alone; `style` goes to the whole control.
   */
  width?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  icon?: Picture;
}

interface SelectBoxProps<Form, Option extends SelectOption> extends SelectFieldProps<Form, Option> {
  /** The choice as the box shows it. */
  shown: string;
  shownStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  arrow: ReactNode;
  /**
   * Runs after the form was given the option. The key lets one handler serve several fields.
   */
  onSelect?: (formikKey: FormKey<Form>, option: Option) => void;
}

/** Label, box and error are one button that opens the options. */
export function SelectBox<Form, Option extends SelectOption>(props: SelectBoxProps<Form, Option>) {
  const { label, formikProps, formikKey, shown, icon } = props;
  const t = useT();
  const [visible, setVisible] = useState(false);
  const error = errorOf(formikProps, formikKey);

  const choose = (option: Option) => {
    // Stores the option itself, not its name: a record stays a record in the form.
    formikProps.setFieldValue(formikKey, option);
    props.onSelect?.(formikKey, option);
    setVisible(false);
  };

  // The spoken label joins what is there and skips what is empty: 'Colour' and 'Red' without an
  // error give 'Colour: Red', and without a choice just 'Colour'. An error is spoken with the
  // button, too.
  return (
    <View style={[styles.control, props.style]}>
      <Tappable
        onPress={() => setVisible(true)}
        accessibilityLabel={[label && t(label), shown, error].filter(Boolean).join(': ')}
      >
        <FormLabel label={label} labelStyle={props.labelStyle} />
        <View
          style={[
            InputBoxStyles.wrapper,
            styles.box,
            { width: props.width },
            error && styles.wrong,
            props.boxStyle,
          ]}
        >
          {icon && <PictureView picture={icon} />}
          <AppText numberOfLines={1} style={[styles.shown, props.shownStyle]}>
            {shown}
          </AppText>
          {props.arrow}
        </View>
        {error ? (
          <AppText error accessibilityLiveRegion="polite" style={styles.error}>
            {error}
          </AppText>
        ) : null}
      </Tappable>
      <OptionSheet
        visible={visible}
        label={label && t(label)}
        options={props.options}
        onChoose={choose}
        onClose={() => setVisible(false)}
      />
    </View>
  );
}

/**
 * `shown` takes the free width, which pushes the arrow to the right end of the box.
 */
const styles = StyleSheet.create({
  control: { flex: 1 },
  box: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 40, paddingHorizontal: 10 },
  wrong: { borderColor: 'red', borderWidth: 2 },
  shown: { flex: 1 },
  error: { marginTop: Metrics.baseMargin },
});
