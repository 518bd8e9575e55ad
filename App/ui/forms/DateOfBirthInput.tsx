/*
 * Takes a date of birth in three boxes and hands the form either a checked date or null. Typing
 * stores the digits and moves the focus on by itself; the focus events then do the checking,
 * `enter` for the box before and `leave` for the whole date. Handlers therefore read the digits
 * from the `latest` ref, while `parts` only draws the boxes. A fault is shown below the boxes or
 * beside them, and also empties the form's value.
 */
import { useT } from 'App/base/translations/Translator';
import { useId, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, type TextStyle, View } from 'react-native';
import { AppText } from '../text/AppText';
import { Metrics } from '../theme/Metrics';
import { BoxInput, FaultText } from './BoxInput';
import {
  checkBefore,
  checkDate,
  LENGTH,
  ORDER,
  type Part,
  type Parts,
  padded,
  wholeDate,
} from './dateOfBirth';
import { FormLabel } from './FormLabel';
import type { FormHandle, FormKey } from './formHandle';
import { InputWrapper } from './InputWrapper';

interface DateOfBirthInputProps<Form> {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Gets "YYYY-MM-DD" for a date that passes, and null at each fault. The form's own value is not
   * read, so the boxes start empty even if it already holds a date.
   */
  formikProps: Pick<FormHandle<Form>, 'setFieldValue'>;
  formikKey: FormKey<Form>;
  flexDirection?: 'row' | 'column';
}

const BOXES = {
  day: { placeholder: 'DD', label: 'date_day' },
  month: { placeholder: 'MM', label: 'date_month' },
  year: { placeholder: 'YYYY', label: 'date_year' },
} as const;

/**
 * Undefined beyond either end: before the day (index -1) and after the year (index 3).
 */
const neighbour = (part: Part, step: 1 | -1) => ORDER[ORDER.indexOf(part) + step];

export function DateOfBirthInput<Form>(props: DateOfBirthInputProps<Form>) {
  const { label, labelStyle, formikProps, formikKey, flexDirection = 'column' } = props;
  const t = useT();
  const id = useId();
  const [message, setMessage] = useState<string | null>(null);
  const [parts, setParts] = useState<Parts>({ day: '', month: '', year: '' });
  // A box is left before the state of its last digit is drawn.
  const latest = useRef(parts);
  const boxes = useRef<Partial<Record<Part, TextInput | null>>>({});

  // Merges into the ref, not into `parts`, so that a second call before the next drawing keeps the
  // first one's digits.
  const store = (changed: Partial<Parts>) => {
    latest.current = { ...latest.current, ...changed };
    setParts(latest.current);
  };
  // The null matters as much as the message: without it, the form would keep a date that was valid
  // before the last edit.
  const fail = (text: string) => {
    setMessage(text);
    formikProps.setFieldValue(formikKey, null);
  };

  // Looks for a whole date first, as the length limit below would reject one. Otherwise a box that
  // becomes full passes the focus on: "15" as the day leads to the month, and the fourth digit of
  // the year leaves the last box, which runs `leave`.
  const type = (part: Part, text: string) => {
    const pasted = wholeDate(text);
    if (pasted) {
      setMessage(null);
      store(pasted);
      // Leaving the box checks the date.
      return boxes.current[part]?.blur();
    }
    // Text that is too long is dropped without being stored, so the box goes on showing its old
    // digits.
    if (text.length > LENGTH[part]) return;
    store({ [part]: text });
    const full = text.length === LENGTH[part];
    if (part === 'year' && !full) return fail('Year must have 4 numbers');
    if (!full) return;
    // Day and month need no clearing here: the focus moves to the next box, and its `enter` sets
    // or clears the message.
    if (part === 'year') setMessage(null);
    const next = neighbour(part, 1);
    if (next) boxes.current[next]?.focus();
    else boxes.current.year?.blur();
  };

  // Moving from one box to another can first run `leave`, which reports the date as unfinished.
  // Clearing the message here takes that away while somebody is still filling in the boxes; the
  // form's value stays null until a whole date passes.
  const enter = (part: Part) => {
    const before = neighbour(part, -1);
    if (before) store({ [before]: padded(latest.current[before]) });
    const fault = checkBefore(part, latest.current);
    if (fault) fail(fault);
    else setMessage(null);
  };

  // Runs whenever a box loses the focus, not just the year, so correcting the day of a finished
  // date also updates the form.
  const leave = () => {
    const { date, message: fault } = checkDate(latest.current);
    if (date === null) fail(fault);
    else formikProps.setFieldValue(formikKey, date);
  };

  // The key press comes before the text changes, so the length is the one before deleting. A month
  // with one digit loses it and the focus goes to the day; a year must already be empty before the
  // focus goes back to the month.
  const goBack = (part: Part) => {
    const isShort = latest.current[part].length <= (part === 'month' ? 1 : 0);
    const before = neighbour(part, -1);
    // A moment later: the browser deletes in the box that has the focus after this.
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
                autoComplete="off"
                value={parts[part]}
                onChangeText={(text) => type(part, text)}
                onFocus={() => enter(part)}
                onBlur={leave}
                onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && goBack(part)}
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
  box: { textAlign: 'center' },
  // As close to its field as the messages of other fields.
  message: { marginTop: -Metrics.baseMargin, marginBottom: Metrics.baseMargin },
});
