/*
 * Joins a box that opens the sheet of dial codes with a text box for the digits. The digits live
 * in the form under `formikKey`, as a number or an empty string, while the dial code is kept here
 * and reported through `setPhoneCode`. The country code in storage picks the first dial code, by
 * way of the same `choose` that the sheet calls.
 */
import { useT } from 'App/base/translations/Translator';
import { storage } from 'App/platform/storage';
import { useEffect, useState } from 'react';
import { type BlurEvent, StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { BoxInput } from './BoxInput';
import { DialCodeSheet } from './DialCodeSheet';
import { DropdownIcon } from './DropdownIcon';
import type { DialCode } from './dialCodes';
import { FormLabel } from './FormLabel';
import type { FormHandle, FormKey } from './formHandle';
import { InputBoxStyles } from './InputBoxStyles';
import { InputWrapper } from './InputWrapper';
import { Tappable } from './Tappable';
import { Colors } from './theme/Colors';
import { useFieldBorder } from './useFieldBorder';

/** `code` is absent while the app does not know its country. */
type ChosenCode = Omit<DialCode, 'code'> & { code?: string };

interface PhoneNumberInputProps<Form> {
  label?: string;
  formikProps: FormHandle<Form>;
  formikKey: FormKey<Form>;
  /**
   * Called after the stored country is read as well as after each choice, so the owner learns the
   * first code without a press.
   */
  setPhoneCode: (code: ChosenCode) => void;
  onEndEditing?: () => void;
  /**
   * Blocks the press and hides the arrow; the dial code still follows the stored country.
   */
  countryDisabled?: boolean;
}

const MALAYSIA = { name: 'Malaysia', dial_code: '+60' };
/**
 * Used for the stored code 'ID' alone. Neither constant has a `code`: it is added from storage.
 */
const INDONESIA = { name: 'Indonesia', dial_code: '+62' };

/** Leading zeros and what stands behind the first other character fall away. */
const readNumber = (text: string): number | '' => Number.parseInt(text, 10) || '';

/**
 * Each change of the text goes through `readNumber`, and the box then shows what the form holds:
 * '012-34' becomes 12, while '0' and an empty text both become ''. A zero typed first therefore
 * vanishes at once.
 */
export function PhoneNumberInput<Form>(props: PhoneNumberInputProps<Form>) {
  const { label, formikProps, formikKey, setPhoneCode, countryDisabled } = props;
  const t = useT();
  const [selectedCode, setSelectedCode] = useState<ChosenCode>(MALAYSIA);
  const [visible, setVisible] = useState(false);
  const { border, highlight } = useFieldBorder();

  // Keeps the box and the owner on the same code, and closes the sheet, which does not close
  // itself.
  const choose = (code: ChosenCode) => {
    setSelectedCode(code);
    setPhoneCode(code);
    setVisible(false);
  };

  // Read once: a later change of country must not replace what the person has chosen here.
  useEffect(() => {
    // Storage gives null when nothing is stored, and `ChosenCode` wants `code` absent then, hence
    // the undefined. A failed read changes nothing: the box keeps the code it began with.
    storage.get('@countryCode').then(
      (code) => choose({ ...(code === 'ID' ? INDONESIA : MALAYSIA), code: code ?? undefined }),
      () => undefined,
    );
  }, []);

  // The form handles the blur first, then the owner is told.
  const leave = (event: BlurEvent) => {
    formikProps.handleBlur(formikKey)(event);
    // The browser's text boxes don't know `onEndEditing`.
    props.onEndEditing?.();
  };

  return (
    <View>
      <FormLabel label={label} />
      <View style={styles.row}>
        <Tappable
          disabled={countryDisabled}
          onPress={() => setVisible(true)}
          accessibilityLabel={`${t('country_code_label')}: ${selectedCode.name} ${selectedCode.dial_code}`}
          style={[InputBoxStyles.wrapper, styles.code, visible && styles.open]}
        >
          <AppText>{selectedCode.dial_code}</AppText>
          {!countryDisabled && <DropdownIcon customStyles={styles.arrow} />}
        </Tappable>
        <View style={styles.number}>
          <InputWrapper formikProps={formikProps} formikKey={formikKey} customStyles={border}>
            <BoxInput
              accessibilityLabel={t(label ?? 'phone_number_label')}
              placeholder="12345678"
              keyboardType="phone-pad"
              autoComplete="tel-national"
              // The longest number there is; longer ones would lose digits when read.
              maxLength={15}
              value={String(formikProps.values[formikKey] ?? '')}
              onChangeText={(text) => formikProps.setFieldValue(formikKey, readNumber(text))}
              onFocus={highlight}
              onBlur={leave}
            />
          </InputWrapper>
        </View>
      </View>
      <DialCodeSheet
        visible={visible}
        label={t('country_code_label')}
        onClose={() => setVisible(false)}
        onChoose={choose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  code: { width: 80, height: 46, marginRight: 10, justifyContent: 'center', paddingLeft: 10 },
  open: { borderColor: Colors.primary, borderWidth: 2 },
  arrow: { right: 8, bottom: 18 },
  number: { flex: 1 },
});
