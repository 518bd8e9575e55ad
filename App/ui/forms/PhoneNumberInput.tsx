/*
 * Shows a phone number field in two parts: a box with the country's dial code, which opens a list,
 * and a text box for the number. The form holds only the number; the country lives in this
 * component's state and reaches the caller through `setPhoneCode`. A country can come from the
 * caller, from storage, from the list or from the typed text, and each of these goes through
 * `choose`, which keeps both copies alike.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { storage } from 'App/platform/storage';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../text/AppText';
import { BoxInput } from './BoxInput';
import { COUNTRY_DIAL_CODES, type DialCode } from './dialCodes';
import { FormLabel } from './FormLabel';
import { type FormHandle, type FormKey, leaveField } from './formHandle';
import { InputWrapper } from './InputWrapper';
import { ListField } from './ListField';
import { ListSheet } from './ListSheet';
import { findOtherCode, isPartOfCode, readPhoneNumber } from './phoneNumber';
import { useFieldBorder } from './useFieldBorder';

interface PhoneNumberInputProps<Form> {
  label?: TextKey;
  formikProps: FormHandle<Form>;
  formikKey: FormKey<Form>;
  /**
   * Called for each country chosen, also for the one that is set when the field first appears.
   */
  setPhoneCode: (code: DialCode) => void;
  /** The country code to begin with; by default that of the app's country. */
  firstCode?: DialCode;
  onEndEditing?: () => void;
  /**
   * Locks the list and stops a typed or pasted code from changing the country. `firstCode` and the
   * stored country still apply.
   */
  countryDisabled?: boolean;
}

const MALAYSIA: DialCode = { name: 'Malaysia', dial_code: '+60' };
export const INDONESIA: DialCode = { name: 'Indonesia', dial_code: '+62' };

export function PhoneNumberInput<Form>(props: PhoneNumberInputProps<Form>) {
  const { label, formikProps, formikKey, setPhoneCode, countryDisabled } = props;
  const t = useT();
  // Stands until the effect below has chosen. `setPhoneCode` is not called for this starting
  // value.
  const [selectedCode, setSelectedCode] = useState<DialCode>(MALAYSIA);
  const [visible, setVisible] = useState(false);
  /** What somebody has typed of a country's code, such as "+6", until the code is whole. */
  const [partOfCode, setPartOfCode] = useState('');
  const { border, highlight } = useFieldBorder();

  // Also drops a half-typed code and closes the list, so that no caller has to do so.
  const choose = (code: DialCode) => {
    setSelectedCode(code);
    setPhoneCode(code);
    setPartOfCode('');
    setVisible(false);
  };

  // Read once: a later change of country must not replace what the person has chosen here.
  useEffect(() => {
    // `firstCode` wins, and storage is then not read. Otherwise a stored "ID" gives Indonesia, and
    // anything else, or nothing, gives Malaysia.
    if (props.firstCode) return choose(props.firstCode);
    storage.get('@countryCode').then(
      (code) => choose({ ...(code === 'ID' ? INDONESIA : MALAYSIA), code: code ?? undefined }),
      () => undefined,
    );
  }, []);

  // The form's number goes first. While "+6" is only part of a code the form holds an empty text,
  // and without `partOfCode` the box would lose what was typed.
  const shown = String(formikProps.values[formikKey] || partOfCode);
  const type = (text: string) => {
    // Phones fill in and paste a number with its own country's code. A "+" typed before the number there changes no code.
    const isNew = text.replace(/\D/g, '') !== shown;
    const other = isNew && !countryDisabled ? findOtherCode(text, selectedCode) : undefined;
    // Must come before `setPartOfCode` below: `choose` empties that state, and the last call wins.
    if (other) choose(other);
    const isPart = !countryDisabled && isPartOfCode(text);
    setPartOfCode(isPart ? text : '');
    // `selectedCode` keeps its old value until the next render, so a country found just now must
    // be taken from `other`. Part of a code is not a number yet and leaves the form's field empty.
    const number = isPart ? '' : readPhoneNumber(text, (other ?? selectedCode).dial_code);
    void formikProps.setFieldValue(formikKey, number);
  };

  const leave = () => {
    leaveField(formikProps, formikKey);
    // The browser's text boxes don't know `onEndEditing`.
    props.onEndEditing?.();
  };

  return (
    <View>
      <FormLabel label={label} />
      <View style={styles.row}>
        <ListField
          disabled={countryDisabled}
          spoken={`${t('country_code_label')}: ${selectedCode.name} ${selectedCode.dial_code}`}
          isOpen={visible}
          onOpen={() => setVisible(true)}
          style={styles.code}
        >
          <AppText>{selectedCode.dial_code}</AppText>
        </ListField>
        <View style={styles.number}>
          <InputWrapper formikProps={formikProps} formikKey={formikKey} customStyles={border}>
            <BoxInput
              accessibilityLabel={t(label ?? 'phone_number_label')}
              placeholder="12345678"
              keyboardType="phone-pad"
              autoComplete="tel-national"
              // Room for the longest number, pasted with its code and gaps.
              maxLength={24}
              value={shown}
              onChangeText={type}
              onFocus={highlight}
              onBlur={leave}
            />
          </InputWrapper>
        </View>
      </View>
      <ListSheet
        visible={visible}
        label={t('country_code_label')}
        rows={COUNTRY_DIAL_CODES}
        keyOf={({ code }) => code}
        onClose={() => setVisible(false)}
        onChoose={choose}
      >
        {({ name, dial_code }) => (
          <>
            <AppText shrink>{name}</AppText>
            <AppText>{dial_code}</AppText>
          </>
        )}
      </ListSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  code: { width: 80, marginRight: 10 },
  number: { flex: 1 },
});
