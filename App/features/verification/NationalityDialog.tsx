/*
 * Asks whether the member is a national of the current country and turns the two buttons into one
 * boolean for onAnswer. It keeps no state: the parent decides when it is visible and has to hide
 * it after an answer.
 */
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { StyleSheet } from 'react-native';

interface NationalityDialogProps {
  visible: boolean;
  onAnswer: (isForeigner: boolean) => void;
}

/** Can only be closed by one of its two answers. */
export function NationalityDialog({ visible, onAnswer }: NationalityDialogProps) {
  const { code, name } = useCountry();
  // The name is used only when there is a country code. With no code the title asks about
  // Malaysia, whatever the name holds.
  const country = code ? name : 'Malaysia';
  return (
    <ConfirmDialog
      visible={visible}
      title={useT()('kyc_nationality_popup_title', { value: country })}
      titleStyle={styles.title}
      btnText="kyc_nationality_popup_yes_i_am"
      onConfirmation={() => onAnswer(false)}
      btnStyle={styles.yes}
      btnTextStyle={styles.yesText}
      noBtn
      noBtnText="kyc_nationality_popup_no_foreigner"
      onSecondaryConfirmation={() => onAnswer(true)}
      noBtnStyle={styles.no}
      noBtnTextStyle={styles.noText}
      buttonWrapperStyle={styles.buttons}
    />
  );
}

/**
 * Shared by both buttons so that they keep the same size; the "no" button adds only its border to
 * it.
 */
const button = { width: '100%', height: 48, justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  title: { fontFamily: Fonts.type.bold, fontSize: 22, color: Colors.primary },
  buttons: { flexDirection: 'column-reverse', gap: Metrics.section },
  yes: button,
  yesText: { fontSize: 14 },
  no: { ...button, borderWidth: 1, borderColor: Colors.primary, borderRadius: Metrics.borderRadius },
  noText: { fontSize: 14, color: Colors.primary },
});
