/*
 * Shows options as a column of radio buttons, each a box with a tick and a text beside it. The
 * choice belongs to the caller: a press hands over the whole option, and the tick moves once a new
 * `selectedOption` comes back. `RadioGroup` clicks the button that an arrow key moves to, so in
 * browsers the arrow keys choose too.
 */
import type { TextKey } from 'App/base/translations/en';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Images } from '../theme/images';
import { RadioGroup } from './RadioGroup';
import { RadioOptionsStyles } from './RadioOptionsStyles';

export interface RadioOption {
  key: string;
  label: TextKey;
}

interface RadioOptionsProps<Option extends RadioOption> {
  options: readonly Option[];
  /**
   * Only its `key` is compared, so an object with nothing else will do.
   */
  selectedOption?: Partial<RadioOption> | null;
  selectOption: (option: Option) => void;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Its width also limits the size of the tick.
   */
  checkBoxStyle?: StyleProp<ViewStyle>;
  checkedStyle?: StyleProp<ViewStyle>;
  unCheckedStyle?: StyleProp<ViewStyle>;
}

/** The tick must fit into the caller's box. */
const markSize = (box: StyleProp<ViewStyle>) => {
  // Leaves 2 points on each side: a box of 20 gets a tick of 16, and one of 36 the full 24. A
  // missing width, or one in per cent, gives 24.
  const { width } = StyleSheet.flatten(box) ?? {};
  return typeof width === 'number' ? Math.min(24, width - 4) : 24;
};

export function RadioOptions<Option extends RadioOption>(props: RadioOptionsProps<Option>) {
  const {
    checkBoxStyle = RadioOptionsStyles.circle,
    checkedStyle = RadioOptionsStyles.checkedCircle,
    unCheckedStyle = RadioOptionsStyles.uncheckedCircle,
  } = props;
  return (
    <RadioGroup>
      {props.options.map((option) => {
        const checked = option.key !== '' && option.key === props.selectedOption?.key;
        return (
          <Tappable
            key={option.key}
            accessibilityRole="radio"
            aria-checked={checked}
            onPress={() => props.selectOption(option)}
            style={styles.row}
          >
            <View style={[checkBoxStyle, checked ? checkedStyle : unCheckedStyle]}>
              {checked && <PictureView picture={Images.checked} size={markSize(checkBoxStyle)} />}
            </View>
            <AppText tKey={option.label} style={[styles.label, props.labelStyle]} />
          </Tappable>
        );
      })}
    </RadioGroup>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 5 },
  label: { flex: 1, marginLeft: 6 },
});
