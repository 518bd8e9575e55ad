/*
 * Draws a field that looks like an input but is one button, which calls `onOpen` when pressed. It
 * holds no state: the parent keeps the choice, says whether the list is open and shows that list
 * itself. Border styles are stacked in a fixed order, so that an error shows over the open state.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Images } from '../theme/images';
import { Metrics } from '../theme/Metrics';
import { FormLabel } from './FormLabel';
import { InputBoxStyles } from './InputBoxStyles';

interface ListFieldProps {
  /** Translation key. */
  label?: TextKey;
  /**
   * Taken from `FormLabel` itself, so the two types can't drift apart.
   */
  labelStyle?: Parameters<typeof FormLabel>[0]['labelStyle'];
  /** The choice as screen readers hear it. */
  spoken: string;
  /**
   * Only changes the border; opening and closing is up to the parent.
   */
  isOpen: boolean;
  onOpen: () => void;
  error?: string;
  disabled?: boolean;
  /**
   * Null removes the arrow, while leaving the prop out gives the default one. A disabled field
   * shows neither.
   */
  arrow?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Comes last in the style list, so a border set here also covers the open and the error border.
   */
  boxStyle?: StyleProp<ViewStyle>;
  /** The choice as the box shows it. */
  children: ReactNode;
}

/** A field that opens a list or a wheel. Label, box and error are one button. */
export function ListField(props: ListFieldProps) {
  const { label, spoken, isOpen, onOpen, error, disabled, arrow = <DropdownIcon /> } = props;
  const t = useT();
  // The parts are joined to one spoken text, such as "Country: Malaysia: Required". Missing or
  // empty parts are filtered out first, so that no stray colon is left.
  return (
    <Tappable
      disabled={disabled}
      onPress={onOpen}
      accessibilityLabel={[label && t(label), spoken, error].filter(Boolean).join(': ')}
      style={props.style}
    >
      {label !== undefined && <FormLabel label={label} labelStyle={props.labelStyle} />}
      <View
        style={[
          InputBoxStyles.wrapper,
          styles.box,
          isOpen && styles.open,
          error ? styles.wrong : null,
          props.boxStyle,
        ]}
      >
        <View style={styles.choice}>{props.children}</View>
        {!disabled && arrow}
      </View>
      {error ? (
        <AppText error accessibilityLiveRegion="polite" style={styles.error}>
          {error}
        </AppText>
      ) : null}
    </Tappable>
  );
}

/**
 * Can stand below its use, since the default in `ListField` is evaluated only when that renders,
 * after the module has loaded.
 */
const DropdownIcon = () => <PictureView picture={Images.dropDownIcon} size={7} />;

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 46, paddingHorizontal: 10 },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  open: { borderWidth: 2, borderColor: Colors.primary },
  wrong: { borderWidth: 2, borderColor: 'red' },
  error: { marginTop: Metrics.baseMargin },
});
