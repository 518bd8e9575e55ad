/*
 * Lays out the button row of a dialog: an optional secondary button on the left and the main one
 * on the right. Which of them are shown decides their widths. A press only calls the handler
 * given, so after `onConfirmation` the owner has to hide the dialog.
 */
import type { TextKey } from 'App/base/translations/en';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { FormButton } from '../forms/FormButton';
import { AppText } from '../text/AppText';
import { Metrics } from '../theme/Metrics';

export interface ConfirmDialogButtonsProps {
  btnText?: TextKey;
  onConfirmation?: () => void;
  /**
   * With this set and `noBtn` not, the row is empty but keeps its top margin.
   */
  hideMainBtn?: boolean;
  /** Shows the secondary button. */
  noBtn?: boolean;
  noBtnText?: TextKey;
  /** Without it, the secondary button hides the dialog. */
  onSecondaryConfirmation?: () => void;
  hideModal?: () => void;
  btnStyle?: StyleProp<ViewStyle>;
  btnTextStyle?: StyleProp<TextStyle>;
  noBtnStyle?: StyleProp<ViewStyle>;
  noBtnTextStyle?: StyleProp<TextStyle>;
  buttonWrapperStyle?: StyleProp<ViewStyle>;
}

export function ConfirmDialogButtons(props: ConfirmDialogButtonsProps) {
  const { btnText = 'okay_btn', hideMainBtn, noBtn, noBtnText = 'NO', hideModal } = props;
  // The default applies only to `undefined`. An action given here replaces `hideModal`, so it must
  // hide the dialog itself if that is wanted.
  const { onSecondaryConfirmation = hideModal } = props;
  return (
    <View style={[styles.row, props.buttonWrapperStyle]}>
      {noBtn && (
        <Tappable
          onPress={onSecondaryConfirmation}
          reach={5}
          style={[styles.no, hideMainBtn ? styles.full : styles.beside, props.noBtnStyle]}
        >
          <AppText
            tKey={noBtnText}
            caption
            fwBold
            centered
            color="#999999"
            lh={14}
            style={props.noBtnTextStyle}
          />
        </Tappable>
      )}
      {!hideMainBtn && (
        <FormButton
          title={btnText}
          reach={5}
          onPress={props.onConfirmation}
          style={[styles.main, noBtn ? styles.beside : styles.alone, props.btnStyle]}
          textStyle={[styles.mainText, props.btnTextStyle]}
        />
      )}
    </View>
  );
}

/**
 * Two buttons side by side take 86.66% of the row, and `space-evenly` splits the other 13.34% into
 * three gaps of about 4.4%. A main button on its own fills the row less 60 on either side: 180 in
 * a row of 300.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignItems: 'center',
    marginTop: Metrics.section,
  },
  no: { paddingVertical: 10 },
  full: { width: '100%' },
  beside: { width: '43.33%' },
  alone: { flex: 1, marginHorizontal: 60 },
  // As high as its text, which takes two lines in some languages.
  main: { height: 'auto', minHeight: 36, paddingVertical: 6, paddingHorizontal: 4 },
  mainText: { fontSize: 12 },
});
