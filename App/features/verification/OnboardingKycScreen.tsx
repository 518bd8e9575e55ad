/*
 * Opens verification: it lists the documents, starts or continues the steps, and lets the member
 * leave for later. useOnboarding supplies the loading state, the documents and the actions, while
 * this screen turns them into texts and buttons. The verify button calls the hook's verify, and
 * when the hook asks for the nationality, the dialog's answer goes to its start. Skipping is
 * possible at any time, even while the documents are still loading.
 */
import { useAuthContext } from 'App/context/auth';
import { useCountry } from 'App/context/country';
import { initSupportChat } from 'App/context/supportChat';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { logEvent } from 'App/services/analytics';
import { Button } from 'App/ui/buttons/Button';
import { LiveChatButton } from 'App/ui/buttons/LiveChatButton';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { ThreePartHeader } from 'App/ui/pages/ThreePartHeader';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { scale } from 'App/ui/theme/scale';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DocumentList } from './DocumentList';
import { OutdatedNotice } from './DocumentNotices';
import { leaveTo, openHome } from './leave';
import { NationalityDialog } from './NationalityDialog';
import { report } from './report';
import type { OnboardingParams } from './types';
import { useOnboarding } from './useOnboarding';

/**
 * The event goes to the one analytics target named here before the chat is opened.
 */
function openChat() {
  logEvent({ key: 'kyc_screen_livechat' }, ['firebase']);
  initSupportChat();
}

export default function OnboardingKycScreen({ route }: ScreenProps<OnboardingParams>) {
  // The screen can be opened without any params. A missing skipTo becomes null, which sends a
  // skipping member to the home tabs.
  const { skipTo = null } = route.params ?? {};
  const { code = 'MY' } = useCountry();
  const { isDodiUser } = useAuthContext().authState;
  const { isLoading, kycStatus, kycData, leaveForLater, ...onboarding } = useOnboarding(skipTo);
  const { top, bottom } = useSafeAreaInsets();

  // Tells the hook and reports the skip before it navigates. Partner members go home even if a
  // target was given, and so does anyone without a target; openHome then picks the tab for them.
  // For the others, leaveTo runs the target if it is a function and opens it as a route if not.
  const skip = () => {
    leaveForLater();
    report('kyc_skip');
    if (isDodiUser || !skipTo) openHome(isDodiUser);
    else leaveTo(skipTo);
  };
  const header = <ThreePartHeader rightText="kyc_skip_btn" rightAction={skip} />;
  // This return has to stay below the hooks, since React needs the same hooks to run on every
  // render. It shares the header, so the skip button works during loading.
  if (isLoading) {
    return (
      <View style={[styles.page, { paddingTop: top + Metrics.section }]}>
        {header}
        <LoadingIndicator />
      </View>
    );
  }

  // One entry that is not null is enough: with one document null and another filled in, the button
  // says "continue". With all entries null, or no entries, it says "verify now". An undefined
  // entry would count as begun, so absent documents have to be null.
  const hasBegun = Object.values(kycData).some((entry) => entry !== null);
  // Changes only the title; the list and the buttons are the same after a rejection.
  const isRejected = kycStatus === 'rejected';
  return (
    <View
      style={[styles.page, { paddingTop: top + Metrics.section, paddingBottom: bottom + Metrics.section }]}
    >
      {header}
      <ScrollView contentContainerStyle={styles.content}>
        <PictureView picture={Images.verificationSucess} width={192} height={160} style={styles.picture} />
        <View style={styles.titles}>
          <AppText
            tKey={isRejected ? 'kyc_complete_your_profile' : 'kyc_verify_your_identity'}
            accessibilityRole="header"
            bold
            display
            primaryColor
          />
          <AppText tKey="kyc_we_will_need_following_docs" />
        </View>
        {onboarding.isUnknown && <OutdatedNotice onRetry={onboarding.load} />}
        <DocumentList kycData={kycData} unsent={onboarding.unsent} country={code} />
      </ScrollView>
      <View style={styles.foot}>
        <LiveChatButton tKey="kyc_need_help" onPress={openChat} containerStyle={styles.chat} />
        <SendingPlace isSending={onboarding.isStarting} height={scale(48)}>
          <Button title={hasBegun ? 'kyc_continue_btn' : 'kyc_verify_now_btn'} onPress={onboarding.verify} />
        </SendingPlace>
      </View>
      <NationalityDialog visible={onboarding.asksNationality} onAnswer={onboarding.start} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.section },
  picture: { alignSelf: 'center' },
  titles: { gap: Metrics.quarterSection },
  foot: { gap: Metrics.section, paddingHorizontal: Metrics.section, paddingTop: Metrics.halfSection },
  chat: { alignSelf: 'center' },
});
