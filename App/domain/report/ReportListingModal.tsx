/*
 * Lets a person pick a reason, write their own and add photos, in a window that slides over the
 * page. The draft belongs to the caller: each change goes out through `write` and comes back as a
 * prop. On sending, reportOf makes a report from the draft, the options and the position, and
 * `submit` takes it. The outer component holds the position and the state of the upload, the form
 * inside only the mark for a missing text.
 */
import { useT } from 'App/base/translations/Translator';
import { CustomImagePicker } from 'App/domain/photo/CustomImagePicker';
import { changePhotos } from 'App/domain/photo/changePhotos';
import { showAlert } from 'App/platform/alert';
import type { OpenDraft } from 'App/requests/drafts';
import type { Position, Report } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { FormScope } from 'App/ui/forms/FormScope';
import { type RadioOption, RadioOptions } from 'App/ui/forms/RadioOptions';
import { countExcess, ReasonField } from 'App/ui/forms/ReasonField';
import { HintRow } from 'App/ui/lists/HintRow';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { ScrollingContent } from 'App/ui/pages/ScrollingContent';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { ReportModalStyles } from 'App/ui/windows/ReportModalStyles';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OWN_REASON, REPORT_OPTIONS, reportOf } from './report';
import { useReportPosition } from './useReportPosition';

/**
 * As the draft lives with the caller, closing the window or drawing it anew loses none of the
 * entries.
 */
interface ReportProps extends Pick<OpenDraft, 'draft' | 'write'> {
  submit: (report: Report) => void;
  /** The report is being sent. */
  loading?: boolean;
  /**
   * Falls back to REPORT_OPTIONS. In a list of the caller's own, the text field still belongs to
   * the row whose key is OWN_REASON.
   */
  reportOptions?: readonly RadioOption[];
}

interface ReportListingModalProps extends ReportProps {
  visible: boolean;
  hideModal: () => void;
}

/** Asks what is wrong with a car or a booking. The caller sends the report. */
export function ReportListingModal(props: ReportListingModalProps) {
  const { visible, hideModal, ...form } = props;
  const t = useT();
  // Passing `visible` ties the search for a position to the opening of the window, not to the
  // mounting of this component, which may stay hidden for long.
  const position = useReportPosition(visible);
  // Held outside the form, so the value remains if the form inside is unmounted and mounted again.
  const [isUploading, setUploading] = useState(false);
  // Both ways out, the icon in the header and the window's own hideModal, lead through here, so
  // neither closes the window while the report is being sent.
  const close = () => {
    if (!form.loading) hideModal();
  };
  return (
    <BottomModal
      visible={visible}
      hideModal={close}
      maxHeight="90%"
      accessibilityLabel={t('report_popup_header')}
    >
      <HeaderBar leftIcon={Images.iconHeaderClose} leftAction={close} title="report_popup_header" />
      <ScrollingContent>
        <ReportForm {...form} {...{ position, isUploading, setUploading }} />
      </ScrollingContent>
    </BottomModal>
  );
}

interface ReportFormProps extends ReportProps {
  position: Position | null;
  /** The report can't be sent while its photos are uploading. */
  isUploading: boolean;
  setUploading: (isUploading: boolean) => void;
}

function ReportForm(props: ReportFormProps) {
  const { submit, loading = false, reportOptions = REPORT_OPTIONS, position } = props;
  const { draft, write, isUploading, setUploading } = props;
  const t = useT();
  // Set by a failed attempt to send, and not cleared by typing. The field combines it with a check
  // for blank words, so the mark goes with the first letter and returns if the text is emptied
  // again.
  const [isTextMissing, setTextMissing] = useState(false);

  // The length matters only while the own reason is chosen. Overlong words left over in the draft
  // must not block a report for "spam", where reportOf ignores them.
  const isTooLong = draft.choice === OWN_REASON && countExcess(draft.words) > 0;

  const send = () => {
    // Null means no usable reason: no row chosen, a key that isn't in `reportOptions`, or own
    // words that are blank. With the choice "other" and the words " ", trimming leaves nothing, so
    // the text is marked as missing and the alert appears instead of a report being sent.
    const report = reportOf(draft, reportOptions, position);
    if (report) return submit(report);
    setTextMissing(draft.choice === OWN_REASON);
    showAlert(t('error_title'), t('reason_missing'), [{ text: t('Cancel') }], { dismissible: false });
  };
  // While the report is being sent, the indicator replaces both the warning and the button, so
  // there is no button to press twice. Photo changes start from the `media` that `write` passes
  // in, not from those of this render, as an upload can end after the draft has changed.
  return (
    <FormScope form={{ isSubmitting: loading, handleSubmit: send }}>
      <View style={styles.form}>
        <RadioOptions
          options={reportOptions}
          selectedOption={{ key: draft.choice }}
          selectOption={({ key }) => write({ choice: key })}
        />
        {draft.choice === OWN_REASON && (
          <ReasonField
            value={draft.words}
            onChangeText={(words) => write({ words })}
            isMissing={isTextMissing && !draft.words.trim()}
          />
        )}
        <HintRow title="upload_relevant_images" style={styles.hint} />
        <CustomImagePicker
          name="issueReport"
          items={draft.media}
          isUploading={isUploading}
          onUploading={setUploading}
          containerStyle={styles.photos}
          updateItems={(_, items, mode) =>
            write(({ media }) => ({ media: changePhotos(media, items, mode) }))
          }
        />
      </View>
      {loading ? <LoadingIndicator style={styles.sending} /> : <Warning />}
      {!loading && (
        <Button
          small
          title="report_btn"
          critical
          disabled={isUploading || isTooLong}
          onPress={send}
          buttonStyles={styles.button}
        />
      )}
    </FormScope>
  );
}

const Warning = () => (
  <View style={ReportModalStyles.warningBox}>
    <PictureView picture={Images.warningRed} />
    <AppText tKey="report_popup_warning_msg" caption style={styles.warning} />
  </View>
);

/**
 * The minimum height of `sending` keeps some of the room that the warning and the button took, so
 * the window shrinks less when they go.
 */
const styles = StyleSheet.create({
  form: { paddingHorizontal: Metrics.section },
  hint: { marginTop: Metrics.section, marginBottom: Metrics.halfSection },
  // The picker's tiles keep a margin of their own.
  photos: { marginHorizontal: -4 },
  sending: { minHeight: 120 },
  warning: { flex: 1, marginLeft: 12 },
  button: { marginHorizontal: Metrics.section },
});
