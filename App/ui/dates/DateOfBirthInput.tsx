import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { useId, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, type TextStyle, View } from 'react-native';
import { BoxInput, FaultText } from '../forms/BoxInput';
import { FormLabel } from '../forms/FormLabel';
import type { FormHandle, FormKey } from '../forms/formHandle';
import { InputWrapper } from '../forms/InputWrapper';
import { AppText } from '../text/AppText';
import { Metrics } from '../theme/Metrics';
import {
  checkDate,
  checkPartBefore,
  LENGTH,
  ORDER,
  type Part,
  type Parts,
  padPart,
  readWholeDate,
} from './dateOfBirth';

interface DateOfBirthInputProps<Form> {
  label?: TextKey;
  labelStyle?: StyleProp<TextStyle>;
  formikProps: Pick<FormHandle<Form>, 'setFieldValue'>;
  formikKey: FormKey<Form>;
  flexDirection?: 'row' | 'column';
}

const BOXES = {
  day: { placeholder: 'DD', label: 'date_day' },
  month: { placeholder: 'MM', label: 'date_month' },
  year: { placeholder: 'YYYY', label: 'date_year' },
} as const;

const neighbour = (part: Part, step: 1 | -1) => ORDER[ORDER.indexOf(part) + step];

export function DateOfBirthInput<Form>(props: DateOfBirthInputProps<Form>) {
  const { label, labelStyle, formikProps, formikKey, flexDirection = 'column' } = props;
  const t = useT();
  const id = useId();
  const [message, setMessage] = useState<TextKey | null>(null);
  const [parts, setParts] = useState<Parts>({ day: '', month: '', year: '' });
  // Besides the state: the last digit moves the focus on, and `leaveBox` runs before that digit is in the state.
  const latest = useRef(parts);
  const boxes = useRef<Partial<Record<Part, TextInput | null>>>({});

  /**
   * Each change hands on the date that the boxes then show, as NEXT can be pressed without leaving a box. Answers with what
   * is wrong with it.
   */
  const updateParts = (changed: Partial<Parts>) => {
    latest.current = { ...latest.current, ...changed };
    setParts(latest.current);
    const { date, message: fault = null } = checkDate(latest.current);
    formikProps.setFieldValue(formikKey, date);
    if (date) setMessage(null);
    return fault;
  };

  const readText = (part: Part, text: string) => {
    const pasted = readWholeDate(text);
    if (pasted) {
      updateParts(pasted);
      // `leaveBox` then says what is wrong with the date.
      return boxes.current[part]?.blur();
    }
    const digits = text.replace(/\D/g, '');
    const isFull = digits.length === LENGTH[part];
    if (digits.length > LENGTH[part] || (isFull && digits === latest.current[part])) return;
    updateParts({ [part]: digits });
    if (part === 'year' && !isFull) return setMessage('Year must have 4 numbers');
    // Many people type "/" behind a single digit.
    const isEnded = digits !== '' && digits !== text;
    if (!isFull && !isEnded) return;
    const next = neighbour(part, 1);
    if (next) boxes.current[next]?.focus();
    else boxes.current.year?.blur();
  };

  const enterBox = (part: Part) => setMessage(checkPartBefore(part, latest.current));

  const leaveBox = () => {
    const { day, month } = latest.current;
    setMessage(updateParts({ day: padPart(day), month: padPart(month) }));
  };

  const returnToBoxBefore = (part: Part) => {
    const isShort = latest.current[part].length <= (part === 'month' ? 1 : 0);
    const before = neighbour(part, -1);
    // After this event, else the browser would delete a digit of the box that gets the focus.
    if (before && isShort) setTimeout(() => boxes.current[before]?.focus());
  };

  return (
    <View style={{ flexDirection }}>
      <View>
        <FormLabel label={label} labelStyle={labelStyle} />
        <InputWrapper customStyles={styles.frame}>
          {ORDER.map((part, index) => (
            <View key={part} style={styles.part}>
              {index > 0 && <AppText caption>/</AppText>}
              <BoxInput
                ref={(box) => {
                  boxes.current[part] = box;
                }}
                accessibilityLabel={`${label ? t(label) : ''} ${t(BOXES[part].label)}`.trim()}
                aria-describedby={message ? id : undefined}
                placeholder={BOXES[part].placeholder}
                keyboardType="phone-pad"
                maxFontSizeMultiplier={2}
                autoComplete="off"
                value={parts[part]}
                onChangeText={(text) => readText(part, text)}
                onFocus={() => enterBox(part)}
                onBlur={leaveBox}
                onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && returnToBoxBefore(part)}
                style={styles.box}
              />
            </View>
          ))}
        </InputWrapper>
      </View>
      {message && (
        <View style={flexDirection === 'column' && styles.message}>
          <FaultText id={id} message={t(message)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { justifyContent: 'flex-start' },
  part: { flexDirection: 'row', alignItems: 'center', width: 68 },
  // All of the width: with large system text a year would be cut off.
  box: { textAlign: 'center', paddingHorizontal: 0 },
  // As close to its field as the messages of other fields.
  message: { marginTop: -Metrics.baseMargin, marginBottom: Metrics.baseMargin },
});
