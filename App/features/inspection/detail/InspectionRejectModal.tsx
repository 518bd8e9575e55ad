/*
 * Shows a window in which the host picks a ready reason or types one, and passes the resulting
 * text to onConfirm. Chips and text field both write to one draft stored per inspection, and
 * refusalOf turns that draft into the text to send. A chosen chip wins over typed words and locks
 * the field until it is released. An empty reason is held back here with a message.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { INSPECTION_REASONS } from 'App/domain/booking/reasonTables';
import { type Draft, draftNames, useDraft } from 'App/requests/drafts';
import type { Id } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { ScrollingContent } from 'App/ui/pages/ScrollingContent';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { Shadows } from 'App/ui/theme/shadows';
import { Modal } from 'App/ui/windows/Modal';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

interface InspectionRejectModalProps {
  /**
   * Part of the draft's name, so what was typed for one inspection does not turn up in another.
   */
  inspectionId: Id;
  visible: boolean;
  hideModal: () => void;
  /**
   * Gets a reason that is not blank. The window does not close itself afterwards; that is left to
   * whoever passes this.
   */
  onConfirm: (reason: string) => void;
  /** A dialog that opens above this window. Phones show it only if it is drawn inside. */
  children?: ReactNode;
}

/** Asks the host why they reject. What they chose or typed is kept for the next opening, also after a restart. */
export function InspectionRejectModal(props: InspectionRejectModalProps) {
  const { inspectionId, visible, hideModal, onConfirm, children } = props;
  const t = useT();
  // Chips write the choice and the field writes the words, each without touching the other.
  const { draft, write } = useDraft(draftNames.refusal(inspectionId));
  // A translation key or undefined. The field shows its translation, while reason holds the text
  // that is sent, so the two can differ by language.
  const { choice } = draft;
  // Worked out anew from the draft on each render, so confirm, the field and the fault message go
  // by the same text.
  const reason = refusalOf(draft);
  // Remembers that the last confirm found no reason. The message also asks whether the reason is
  // still blank, so it goes away with the first typed letter or chosen chip, without another
  // confirm.
  const [isMissing, setMissing] = useState(false);
  const confirm = () => {
    // Set on each attempt, so a successful one also clears an earlier failure. Three spaces trim
    // to an empty string and count as missing.
    setMissing(!reason.trim());
    // The text goes out as it was typed; trimming is just for the check.
    if (reason.trim()) onConfirm(reason);
  };
  // The children are drawn inside the Modal but outside the scrolling content, so a dialog passed
  // in does not scroll with the form.
  return (
    <Modal
      visible={visible}
      hideModal={hideModal}
      label={t('inspection_reject_title')}
      areaStyle={styles.area}
      panelStyle={styles.card}
    >
      <ScrollingContent>
        <AppText
          tKey="inspection_reject_title"
          accessibilityRole="header"
          display
          primaryColor
          bold
          centered
        />
        <AppText tKey="inspection_reject_subtitle" centered style={styles.subtitle} />
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
          {INSPECTION_REASONS.map(({ key, label }) => (
            <RejectReasonChip
              key={key}
              label={label}
              isChosen={key === choice}
              onPress={() => write({ choice: key === choice ? undefined : key })}
            />
          ))}
        </ScrollView>
        <FormTextInput
          value={choice ? t(choice) : reason}
          onChangeText={(text) => write({ words: text })}
          fault={isMissing && !reason.trim() ? t('inspection_reject_missing') : undefined}
          placeholder={t('describe_issue')}
          multiline
          maxLength={255}
          autoCapitalize="sentences"
          textAlignVertical="top"
          disabled={choice !== undefined}
          inputWrapperStyles={styles.field}
          inputStyles={styles.text}
        />
        <View style={styles.buttons}>
          <Tappable onPress={hideModal} style={styles.notNow}>
            <AppText tKey="not_now_btn" caption bold color={Colors.grey} />
          </Tappable>
          <Button small title="okay_btn" onPress={confirm} buttonStyles={styles.okay} />
        </View>
      </ScrollingContent>
      {children}
    </Modal>
  );
}

/** What the guest is told: the reason that was chosen, or what the host has typed. */
const refusalOf = ({ choice, words }: Draft): string =>
  INSPECTION_REASONS.find(({ key }) => key === choice)?.reason ?? words;

/**
 * The chip keeps no state of its own: isChosen comes from the draft and sets both the colours and
 * what a screen reader announces.
 */
interface RejectReasonChipProps {
  label: TextKey;
  isChosen: boolean;
  onPress: () => void;
}

/** Pressed again, the chip is no longer chosen. */
const RejectReasonChip = ({ label, isChosen, onPress }: RejectReasonChipProps) => (
  <Tappable
    accessibilityRole="checkbox"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.chip, isChosen && styles.chosen]}
  >
    <AppText tKey={label} color={isChosen ? Colors.snow : Colors.darkGreyDark} />
  </Tappable>
);

/**
 * React Native views do not shrink by default; flexShrink lets the card stay within the padded
 * area when its content is tall. The chosen style is listed after chip, so its colours and shadow
 * win.
 */
const styles = StyleSheet.create({
  area: { justifyContent: 'center', padding: Metrics.section },
  card: {
    flexShrink: 1,
    padding: Metrics.section,
    backgroundColor: Colors.snow,
    borderRadius: Metrics.borderRadius,
  },
  subtitle: { marginTop: Metrics.halfSection },
  chips: { gap: Metrics.halfSection, paddingVertical: Metrics.section, paddingHorizontal: 2 },
  field: { height: 100 },
  text: { textAlignVertical: 'top' },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: Metrics.section },
  notNow: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  okay: { flex: 1, height: 44 },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    borderRadius: scale(12),
    backgroundColor: Colors.snow,
    boxShadow: Shadows.box,
  },
  chosen: { borderColor: Colors.primary, backgroundColor: Colors.primary, boxShadow: Shadows.none },
});
