/*
 * Draws the page of an inspection: a header, the steps passed in as children, the guidelines over
 * them and the question before sending. `wizard` decides which of these is seen and supplies what
 * the buttons run, so the component keeps no state of its own. Mounting starts one search for the
 * position, which ends in `wizard.setPosition` or `onNoPosition`. During sending, `wizard.work`
 * picks the dialog's text and whether the guest may leave it.
 */
import type { KnownKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { announcePage } from 'App/platform/pageHeading';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { SlidePager } from 'App/ui/pages/SlidePager';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { findPosition, type PositionListener } from './findPosition';
import { type Guideline, InspectionGuidelineModal } from './InspectionGuidelineModal';
import type { Inspection } from './useInspection';
import type { Wizard } from './useWizard';

interface InspectionWizardProps<Title extends string> {
  wizard: Wizard;
  inspection: Inspection;
  /** Translation key, or the text itself. */
  title: KnownKey<Title>;
  guidelines: readonly Guideline[];
  onNoPosition: () => void;
  /** The inspection is handed in: thanks take the place of the question. */
  isDone?: boolean;
  /** The steps. */
  children: ReactNode;
}

export function InspectionWizard<Title extends string>(props: InspectionWizardProps<Title>) {
  const { wizard, inspection, title, guidelines, onNoPosition, isDone, children } = props;
  const t = useT();
  const { top } = useSafeAreaInsets();
  const { isSending, work } = wizard;
  const canPutOff = isSending && work !== 'inspection';
  const isLocating = isSending && work === 'position';
  // False when nothing is being sent and 0 when no photos are left; both fall back to the plain
  // question. With 3 unsent, the subtitle tells of 3, unless the position is still being looked
  // for.
  const left = isSending && inspection.photos.unsent;
  const progress = left ? t('shots_left', { value: left }) : 'inspection_confirm_popup';
  // A firm dialog gets no `hideModal`: the inspection itself is on its way, or is already handed
  // in.
  const isFirm = isDone || (isSending && !canPutOff);
  // Closing means two things: during sending it puts the work off, before that it only withdraws
  // the question.
  const closeQuestion = isSending ? wizard.putOff : wizard.stopConfirming;
  // Screen readers tell of a new step only when it is announced, as a new page is.
  useEffect(() => announcePage(undefined), [wizard.index]);
  useFirstPosition({ onCurrentLocation: wizard.setPosition, onError: onNoPosition });
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={wizard.back} title={title} />
      <SlidePager index={wizard.index} style={styles.steps}>
        {children}
      </SlidePager>
      <InspectionGuidelineModal
        visible={wizard.isGuided}
        guidelines={guidelines}
        closeModal={wizard.begin}
        goBack={wizard.leave}
      />
      <ConfirmDialog
        visible={wizard.isConfirming}
        title="inspection_submission_popup_title"
        subtitle={isLocating ? 'inspection_locating' : progress}
        btnText="yes_btn"
        onConfirmation={() => void wizard.submit()}
        noBtn
        noBtnText="no_btn"
        hideModal={isFirm ? undefined : closeQuestion}
        loading={isSending}
        canLeave={canPutOff}
        success={isDone}
        successImage={Images.carSubmitted}
        successText="inspection_submission_success"
      />
    </View>
  );
}

/** Looks once where the car is inspected. */
function useFirstPosition(listener: PositionListener): void {
  // The search may answer many renders after it began. Its effect runs once, so without this ref
  // it would call the callbacks of the first render.
  const latest = useRef(listener);
  latest.current = listener;
  useEffect(() => {
    let isHere = true;
    void findPosition({
      onCurrentLocation: (position) => isHere && latest.current.onCurrentLocation?.(position),
      onError: () => isHere && latest.current.onError?.(),
    });
    return () => {
      isHere = false;
    };
  }, []);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  steps: { flex: 1 },
});
