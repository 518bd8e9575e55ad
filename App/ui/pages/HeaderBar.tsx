/*
 * Lays out a header row in three parts: icon and text on the left, title over subtitle in the
 * middle, icon and text on the right. Parts that aren't given are left out, but the side columns
 * remain and keep the title centred. Both icons go through one helper, which decides whether they
 * are buttons or mere pictures. The header holds no state; presses go straight to the caller's
 * callbacks.
 */
import type { KnownKey, TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { iconLabel } from '../theme/images/iconLabels';
import type { Picture } from '../theme/images/picture';
import { Metrics } from '../theme/Metrics';

/** Title and subtitle are translation keys, or the texts themselves. */
interface HeaderBarProps<Title extends string, Subtitle extends string> {
  leftIcon?: Picture;
  /**
   * Belongs to the left icon alone; `leftText` beside it doesn't react to presses. Without this
   * the icon is just a picture.
   */
  leftAction?: () => void;
  /** The text itself, not a translation key. */
  leftText?: string;
  title?: KnownKey<Title>;
  titleStyles?: StyleProp<TextStyle>;
  subtitle?: KnownKey<Subtitle>;
  rightIcon?: Picture;
  rightText?: TextKey;
  /**
   * Shared by the right icon and the right text: where both are shown, either one calls it.
   */
  rightAction?: () => void;
  /** False greys out and disables the right text, but not the right icon. */
  rightActionEnabled?: boolean;
  /**
   * Applied twice: to the column on the right, and to its text while that is enabled. A disabled
   * text gets the grey style in its place.
   */
  rightSideStyle?: StyleProp<ViewStyle & TextStyle>;
  bordered?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Translation keys of what the icons do, for screen readers. Well-known icons need none. */
  leftLabel?: TextKey;
  rightLabel?: TextKey;
}

export function HeaderBar<Title extends string, Subtitle extends string>(
  props: HeaderBarProps<Title, Subtitle>,
) {
  const { title, subtitle, rightText, rightAction, rightActionEnabled = true, rightSideStyle } = props;
  return (
    <View style={[styles.header, props.bordered && styles.bordered]}>
      <View style={[styles.row, props.wrapperStyle]}>
        <View style={styles.left}>
          <HeaderIcon icon={props.leftIcon} label={props.leftLabel} onPress={props.leftAction} />
          {props.leftText ? <AppText style={styles.leftText}>{props.leftText}</AppText> : null}
        </View>
        <View style={[styles.middle, !props.leftText && !rightText && styles.betweenIcons]}>
          {title ? (
            <AppText
              tKey={title}
              accessibilityRole="header"
              centered
              bold
              subheader
              fw500
              style={props.titleStyles}
            />
          ) : null}
          {subtitle ? <AppText tKey={subtitle} centered caption /> : null}
        </View>
        <View style={[styles.right, rightSideStyle]}>
          <HeaderIcon icon={props.rightIcon} label={props.rightLabel} onPress={rightAction} />
          {rightText ? (
            <Tappable
              reach={12}
              disabled={!rightActionEnabled}
              onPress={rightAction}
              style={styles.rightText}
            >
              <AppText
                tKey={rightText}
                alignRight
                bold={!rightActionEnabled}
                style={rightActionEnabled ? rightSideStyle : styles.disabled}
              />
            </Tappable>
          ) : null}
        </View>
      </View>
    </View>
  );
}

/**
 * Without `onPress` the label goes unused, since only the button passes it on.
 */
interface HeaderIconProps {
  icon?: Picture;
  label?: TextKey;
  onPress?: () => void;
}

/**
 * The default label is looked up only if the caller gave none, so a label from the caller wins
 * over the well-known one.
 */
function HeaderIcon({ icon, label = iconLabel(icon), onPress }: HeaderIconProps) {
  // Must stay above the early returns: React needs the same hooks on each render, even when an
  // icon comes or goes.
  const t = useT();
  if (!icon) return null;
  if (!onPress) return <PictureView picture={icon} />;
  return (
    <Tappable reach={40} onPress={onPress} accessibilityLabel={label && t(label)}>
      <PictureView picture={icon} />
    </Tappable>
  );
}

/**
 * The `flex` numbers share out the row. With a text at either side the columns stand 1:2:1, so of
 * 350 points the middle gets 175. With icons alone they stand 1:5:1, and the middle gets 250,
 * which leaves more room for long titles.
 */
const styles = StyleSheet.create({
  header: { minHeight: Metrics.header, justifyContent: 'center' },
  bordered: { borderBottomWidth: 1, borderBottomColor: '#dadada' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginHorizontal: 15 },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  leftText: { marginLeft: 10, flexShrink: 1 },
  middle: { flex: 2, alignItems: 'center' },
  betweenIcons: { flex: 5 },
  right: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  // A long word may reach into the middle, but is not broken.
  rightText: { marginLeft: 10, flexShrink: 0 },
  disabled: { color: '#ccc' },
});
