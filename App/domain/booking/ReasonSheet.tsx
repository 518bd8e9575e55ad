import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { showAlert } from 'App/platform/alert';
import { draftNames, forgetDraft, useDraft } from 'App/requests/drafts';
import type { Id } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { RadioOptions } from 'App/ui/forms/RadioOptions';
import { ReasonField } from 'App/ui/forms/ReasonField';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { ReportModalStyles } from 'App/ui/windows/ReportModalStyles';
import { type ReactNode, useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { chosenReason, isOwnReason, type ReasonRow } from './reasonTables';

interface ReasonSheetProps {
  bookingId: Id;
  visible: boolean;
  /** Both are translation keys. */
  title: TextKey;
  button: TextKey;
  /** Draws the button in the usual colour instead of red, where the person loses little. */
  isMild?: boolean;
  reasons: readonly ReasonRow[];
  loading?: boolean;
  submit: (reason: string) => void;
  hideModal: () => void;
  /** Stands above the button, such as a warning about fees. In low windows it scrolls, above the reasons. */
  children: ReactNode;
}

/** Points. In a lower window, such as that of an enlarged page, note and button would leave no room for the reasons. */
const LOW = 480;

/**
 * Asks why a booking is cancelled, withdrawn or declined. What the person has chosen and written is kept until the answer was
 * sent or they close the sheet themselves.
 */
export function ReasonSheet(props: ReasonSheetProps) {
  const {
    bookingId,
    visible,
    title,
    button,
    isMild = false,
    reasons,
    loading = false,
    submit,
    hideModal,
  } = props;
  const t = useT();
  const { name, draft, write } = useDraft(draftNames.reason(bookingId));
  const chosen = reasons.find(({ key }) => key === draft.choice) ?? null;
  const [isTextMissing, setTextMissing] = useState(false);

  const { width, height } = useWindowDimensions();
  // Not by each change of the height: a phone's keyboard lowers the window, too, and the field must not move then.
  const isLow = useMemo(() => height < LOW, [width, visible]);
  const scroller = useRef<ScrollView>(null);
  // The field for the person's own words appears below the last row, out of view.
  const scrollToField = () => {
    if (isOwnReason(chosen)) scroller.current?.scrollToEnd();
  };
  const dismiss = () => {
    if (loading) return;
    forgetDraft(name);
    setTextMissing(false);
    hideModal();
  };
  const send = () => {
    const answer = chosenReason(chosen, draft.words);
    if ('reason' in answer) submit(answer.reason);
    else if (answer.missing === 'text') setTextMissing(true);
    else showAlert(t('error_title'), t('reason_missing'), [{ text: t('okay_btn') }]);
  };
  return (
    <BottomModal
      visible={visible}
      hideModal={dismiss}
      height={isLow ? '100%' : '85%'}
      containerStyle={isLow && styles.low}
      accessibilityLabel={t(title)}
    >
      <HeaderBar leftIcon={Images.iconHeaderClose} leftAction={dismiss} title={title} />
      <View style={ReportModalStyles.container}>
        <ScrollView
          ref={scroller}
          onContentSizeChange={scrollToField}
          style={styles.area}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
        >
          {isLow && <View style={styles.scrolling}>{props.children}</View>}
          <RadioOptions
            options={reasons}
            selectedOption={chosen}
            selectOption={({ key }) => write({ choice: key })}
          />
          {isOwnReason(chosen) && (
            <ReasonField
              value={draft.words}
              onChangeText={(words) => write({ words })}
              isMissing={isTextMissing && !draft.words}
            />
          )}
        </ScrollView>
        {!isLow && props.children}
        <SendingPlace isSending={loading} height={scale(48)}>
          <Button
            critical={!isMild}
            secondary={isMild}
            title={button}
            onPress={send}
            buttonStyles={styles.button}
          />
        </SendingPlace>
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  low: { marginTop: 0 },
  area: { flex: 1 },
  content: { paddingHorizontal: Metrics.section },
  // The note has margins of its own.
  scrolling: { marginHorizontal: -Metrics.section },
  button: { marginHorizontal: Metrics.section },
});
