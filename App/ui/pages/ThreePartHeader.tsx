/*
 * Lays out a header row with a pressable side at the left and right and a heading between them.
 * Both sides go through `Side`, which makes one button of icon and text and gives it a spoken
 * label where there is no text. The three containers are drawn even when empty, so that the
 * heading keeps its place.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Fonts } from '../theme/Fonts';
import { iconLabel } from '../theme/images/iconLabels';
import type { Picture } from '../theme/images/picture';
import { Metrics } from '../theme/Metrics';

interface ThreePartHeaderProps {
  leftIcon?: Picture;
  leftText?: TextKey;
  /**
   * Has an effect only together with `leftIcon` or `leftText`: without them no button is drawn.
   * The same holds for `rightAction`.
   */
  leftAction?: () => void;
  middleText?: TextKey;
  middleTextStyle?: StyleProp<TextStyle>;
  rightText?: TextKey;
  rightTextStyle?: StyleProp<TextStyle>;
  rightIcon?: Picture;
  rightAction?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Translation keys of what the icons do, for screen readers. Well-known icons need none. */
  leftLabel?: TextKey;
  rightLabel?: TextKey;
}

export function ThreePartHeader(props: ThreePartHeaderProps) {
  const { leftIcon, leftText, middleText, rightText, rightIcon } = props;
  return (
    <View style={[styles.row, props.style]}>
      <View style={styles.left}>
        {(leftIcon || leftText) && (
          <Side text={leftText} label={props.leftLabel ?? iconLabel(leftIcon)} onPress={props.leftAction}>
            {leftIcon && <PictureView picture={leftIcon} />}
            {leftText ? <AppText tKey={leftText} /> : null}
          </Side>
        )}
      </View>
      <View style={styles.middle}>
        {middleText ? (
          <AppText
            tKey={middleText}
            accessibilityRole="header"
            style={[ThreePartHeaderStyles.middleText, props.middleTextStyle]}
          />
        ) : null}
      </View>
      <View style={styles.right}>
        {(rightIcon || rightText) && (
          <Side text={rightText} label={props.rightLabel ?? iconLabel(rightIcon)} onPress={props.rightAction}>
            {rightText ? (
              <AppText tKey={rightText} style={[ThreePartHeaderStyles.rightText, props.rightTextStyle]} />
            ) : null}
            {rightIcon && <PictureView picture={rightIcon} />}
          </Side>
        )}
      </View>
    </View>
  );
}

interface SideProps {
  /**
   * Only tells that the button has words of its own. The words that people see come in `children`.
   */
  text?: string;
  label?: TextKey;
  onPress?: () => void;
  children: ReactNode;
}

/**
 * The label is used only without a text: an icon alone is announced by it, while a side with words
 * is left to be read from those words.
 */
function Side({ text, label, onPress, children }: SideProps) {
  const t = useT();
  return (
    <Tappable
      reach={30}
      onPress={onPress}
      accessibilityLabel={!text && label ? t(label) : undefined}
      style={styles.side}
    >
      {children}
    </Tappable>
  );
}

/**
 * These come before `middleTextStyle` and `rightTextStyle` in the style lists, so a caller's style
 * wins where both set the same property.
 */
export const ThreePartHeaderStyles = StyleSheet.create({
  middleText: {
    width: '100%',
    textAlign: 'center',
    fontFamily: Fonts.type.bold,
    fontSize: 16,
    color: '#333333',
  },
  rightText: { fontFamily: Fonts.type.bold, fontSize: Fonts.size.regular, color: '#999999' },
});

/**
 * The shares are 1, 3 and 1, whatever the parts hold: 350 points give 70, 210 and 70.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: Metrics.section,
  },
  left: { flex: 1, alignItems: 'flex-start' },
  middle: { flex: 3 },
  right: { flex: 1, alignItems: 'flex-end' },
  side: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
