import { logEvent } from 'App/services/analytics';
import { useAuthContext } from 'App/shell/auth';
import { useCountry } from 'App/shell/country';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { initSupportChat } from 'App/shell/supportChat';
import { AppText } from 'App/ui/AppText';
import { Button } from 'App/ui/Button';
import { LiveChatButton } from 'App/ui/LiveChatButton';
import { LoadingIndicator } from 'App/ui/LoadingIndicator';
import { PictureView } from 'App/ui/Picture';
import { SendingPlace } from 'App/ui/SubmitButton';
import { ThreePartHeader } from 'App/ui/ThreePartHeader';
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

function openChat() {
  logEvent({ key: 'kyc_screen_livechat' }, ['firebase']);
  initSupportChat();
}

export default function OnboardingKycScreen({ route }: ScreenProps<OnboardingParams>) {
  const { skipTo = null } = route.params ?? {};
  const { code = 'MY' } = useCountry();
  const { isDodiUser } = useAuthContext().authState;
  const { isLoading, kycStatus, kycData, leaveForLater, ...onboarding } = useOnboarding(skipTo);
  const { top, bottom } = useSafeAreaInsets();

  const skip = () => {
    leaveForLater();
    report('kyc_skip');
    if (isDodiUser || !skipTo) openHome(isDodiUser);
    else leaveTo(skipTo);
  };
  const header = <ThreePartHeader rightText="kyc_skip_btn" rightAction={skip} />;
  if (isLoading) {
    return (
      <View style={[styles.page, { paddingTop: top + Metrics.section }]}>
        {header}
        <LoadingIndicator />
      </View>
    );
  }

  const hasBegun = Object.values(kycData).some((entry) => entry !== null);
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
        <LiveChatButton
          tKey="kyc_need_help"
          text="Need help?"
          onPress={openChat}
          containerStyle={styles.chat}
        />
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
