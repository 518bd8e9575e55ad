/*
 * Holds the parts from which the filter page and the period sheet are built: filled chips, rows
 * with a mark, and a titled block around either. None of them remembers what is chosen; the parent
 * passes the chosen value down and gets the pressed one back through onChoose or onPress. To
 * screen readers the choices are radio buttons, and Chips and ChoiceRows put theirs in a group
 * that is named by its title.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { PictureView } from 'App/ui/photos/Picture';
import { scale } from 'App/ui/theme/scale';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WalletText } from '../components/WalletText';
import { useWallet } from '../config';
import { pictures } from '../pictures';
import { palette } from '../theme';
import type { Option } from './filters';

interface ChipProps {
  text: string;
  isChosen: boolean;
  onPress: () => void;
  /** Where the text alone does not say what is chosen. */
  label?: string;
}

/** One of several choices, of which one is filled. */
export function Chip({ text, isChosen, onPress, label }: ChipProps) {
  // A chip knows nothing of its neighbours. That just one of them is filled is up to the parent,
  // which sets isChosen.
  const { buttonPrimaryColor, buttonSecondaryColor, fontColors } = useWallet();
  return (
    <Tappable
      accessibilityRole="radio"
      aria-checked={isChosen}
      accessibilityLabel={label}
      onPress={onPress}
      style={[styles.chip, { backgroundColor: isChosen ? buttonPrimaryColor : buttonSecondaryColor }]}
    >
      <WalletText preset="SBbody2" color={isChosen ? palette.white : fontColors.primary}>
        {text}
      </WalletText>
    </Tappable>
  );
}

interface ChoiceProps {
  /** The text key of what is chosen here. */
  title: TextKey;
  options: readonly Option[];
  /**
   * Compared with each option's value by ===. Null therefore marks "All", whose value is null too,
   * and a value that no option has leaves them all unmarked.
   */
  chosen: string | null;
  /**
   * Called for a press on the chosen option too. A second press does not clear it; going back to
   * no filter takes the option with null.
   */
  onChoose: (value: string | null) => void;
}

export function Chips({ title, options, chosen, onChoose }: ChoiceProps) {
  const t = useT();
  // The title is the key, as the value may be null; two options with the same title would clash.
  // The type argument of t widens what it accepts, because a title can be a plain name such as
  // "Korvi" and not a text key.
  return (
    <RadioGroup accessibilityLabel={t(title)} style={styles.chips}>
      {options.map(({ value, title: name }) => (
        <Chip key={name} text={t<string>(name)} isChosen={value === chosen} onPress={() => onChoose(value)} />
      ))}
    </RadioGroup>
  );
}

/** The choices one below the other, each with a mark. */
export function ChoiceRows({ title, options, chosen, onChoose }: ChoiceProps) {
  const { buttonPrimaryColor, fontColors } = useWallet();
  const t = useT();
  return (
    <RadioGroup accessibilityLabel={t(title)}>
      {options.map(({ value, title: name }) => (
        <Tappable
          key={name}
          accessibilityRole="radio"
          aria-checked={value === chosen}
          onPress={() => onChoose(value)}
          style={styles.row}
        >
          <WalletText<string> tKey={name} preset="Rbody" color={fontColors.primary} />
          <Mark isChosen={value === chosen} color={buttonPrimaryColor} />
        </Tappable>
      ))}
    </RadioGroup>
  );
}

/**
 * An explicit false for transform still gives the tick, since only undefined counts as not given.
 * The empty mark keeps its own colours, and color tints just the chosen one.
 */
function Mark({ isChosen, color }: { isChosen: boolean; color: string }) {
  const { transform } = useWallet();
  if (!isChosen) return <PictureView picture={pictures.notChosen} />;
  return <PictureView picture={transform === undefined ? pictures.chosen : pictures.tick} tint={color} />;
}

interface FilterPartProps {
  /** A text key. */
  title: TextKey;
  children: ReactNode;
}

/**
 * The title is a heading for screen readers, so they can jump from one part of the filter to the
 * next.
 */
export function FilterPart({ title, children }: FilterPartProps) {
  const { fontColors } = useWallet();
  return (
    <View style={styles.part}>
      <WalletText tKey={title} accessibilityRole="header" preset="sh2b" color={fontColors.lighter} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: scale(12), marginBottom: scale(24) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scale(8) },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: scale(72),
    minHeight: scale(36),
    paddingHorizontal: scale(12),
    borderRadius: 8,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: scale(44) },
});
