/*
 * Puts the document cards on a page with a close icon and a button to finish. A single
 * useDocuments result feeds both the cards and the button, so a photo added on a card counts at
 * once for whether the button is valid. Both ways out reload the documents and the profile, but
 * only the button first sends the waiting photos and reports the submission.
 */
import { useScreenView } from 'App/context/useScreenView';
import { useIsHere } from 'App/requests/useIsHere';
import { useAppDispatch } from 'App/state';
import UserActions from 'App/state/user';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormHeader } from 'App/ui/forms/FormHeader';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { ThreePartHeader } from 'App/ui/pages/ThreePartHeader';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DocumentCards } from './DocumentCards';
import { report } from './report';
import { isComplete, useDocuments } from './useDocuments';

/** The member's documents outside the onboarding: each photo is sent as soon as it is taken. */
export default function KycScreen() {
  const documents = useDocuments();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const isHere = useIsHere();
  // True only while onPressDone waits for the photos. The cards have their own isSending.
  const [isLeaving, setLeaving] = useState(false);
  const { top, bottom } = useSafeAreaInsets();
  useScreenView('KycScreen');

  // The profile is fetched along with the documents, as it comes from the app state and reloading
  // the documents does not request it.
  const refresh = () => {
    documents.reload();
    dispatch(UserActions.userRequest());
  };
  // Leaves at once and sends nothing, so waiting photos do not hold the member here.
  const leftAction = () => {
    refresh();
    // There may be no way back, in which case the call is skipped and the page stays.
    goBack?.();
  };
  const onPressDone = async () => {
    // First sends the photos that wait. If one fails, the page stays open and says so.
    setLeaving(true);
    const isAllSent = await documents.sendAll();
    setLeaving(false);
    // The place is asked after the wait, because the member can leave while photos are being sent.
    // A failed photo or a changed place stops before the report, so kyc_submit counts only
    // completed attempts.
    if (!isAllSent || !isHere()) return;
    refresh();
    report('kyc_submit');
    goBack?.();
  };
  return (
    <View style={[styles.page, { paddingTop: top + Metrics.section }]}>
      <ThreePartHeader leftIcon={Images.iconHeaderClose} leftAction={leftAction} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + Metrics.section }]}>
        <FormHeader
          title="Upload documents"
          subtitle="An approved set of documents makes it easier for you to Korvi without any hiccups."
        />
        <DocumentCards {...documents} />
        <SendingPlace isSending={isLeaving}>
          <FormButton
            title="I'M DONE"
            isValid={isComplete(documents.attachements)}
            onPress={onPressDone}
            textStyle={styles.done}
          />
        </SendingPlace>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { flexGrow: 1, padding: Metrics.section },
  done: { fontFamily: Fonts.type.bold },
});
