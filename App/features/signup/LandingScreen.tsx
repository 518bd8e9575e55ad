/*
 * Offers a guest the ways into an account: signing up, logging in, a social sign-in or a chat with
 * support. The event that led here is handed on to whichever sign-up or log-in screen opens next,
 * so that it isn't lost on the way. While a social sign-in is under way, a loading indicator takes
 * the place of the whole page.
 */
import { APP_INFO } from 'App/base/appInfo';
import { LanguagePicker } from 'App/context/LanguagePicker';
import { initSupportChat } from 'App/context/supportChat';
import { useScreenView } from 'App/context/useScreenView';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { logEvent as reportEvent } from 'App/services/analytics';
import { Button } from 'App/ui/buttons/Button';
import { LiveChatButton } from 'App/ui/buttons/LiveChatButton';
import { GradientView } from 'App/ui/pages/GradientView';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SignUpEvent } from './deal';
import { SocialButtons } from './SocialButtons';
import { useSocialSignIn } from './useSocialSignIn';

export type LandingParams = { logEvent?: SignUpEvent } | undefined;

/**
 * The tap is reported before the chat opens. The import is renamed to `reportEvent` because
 * `logEvent` is the name of the route's parameter in this file.
 */
function openChat() {
  reportEvent({ key: 'landing_screen_livechat' }, ['firebase']);
  initSupportChat();
}

export default function LandingScreen({ route }: ScreenProps<LandingParams>) {
  useScreenView('LandingScreen');
  // Two defaults are needed: the route may have no parameters at all, or parameters without
  // `logEvent`. In both cases the event becomes the one for `GuestAccount`.
  const { logEvent = { screen: 'GuestAccount' } } = route.params ?? {};
  // A social sign-in that needs more details goes straight to the personal details and passes over
  // `RegistrationScreen`. With `isSocial` set, that screen asks for the email and the referral
  // code itself.
  const { isWaiting, withFacebook, withApple } = useSocialSignIn((socialData) =>
    openRoute('PersonalDetailScreen', { type: 'social', isSocial: true, socialData, logEvent }),
  );
  // A screen can stay mounted beneath the ones opened on top of it. Without this check, its light
  // status bar would still apply there.
  const isFocused = useIsFocused();
  // Must stay below the hooks: React needs them to run in the same order on each render.
  if (isWaiting) return <LoadingIndicator />;

  return (
    <GradientView style={styles.screen}>
      {isFocused && <StatusBar style="light" />}
      <ScrollView contentContainerStyle={styles.content}>
        <Welcome />
        <View style={styles.panel}>
          <Button title="landing_sign_up_btn" onPress={() => openRoute('RegistrationScreen', { logEvent })} />
          <Button
            title="landing_login_btn"
            primaryReversed
            onPress={() => openRoute('LoginScreen', { logEvent })}
          />
          <SocialButtons onFacebook={withFacebook} onApple={withApple} />
          <LiveChatButton tKey="kyc_need_help" onPress={openChat} containerStyle={styles.chat} />
        </View>
      </ScrollView>
    </GradientView>
  );
}

/**
 * Takes the height that the panel leaves over, and its banner stretches within that. The banner
 * doesn't shrink below `scale(160)`; if that is too much for the screen, the page scrolls.
 */
function Welcome() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.welcome, { paddingTop: top + Metrics.section }]}>
      <View style={styles.language}>
        <LanguagePicker />
      </View>
      <View style={styles.banner}>
        {/* Not in the page's flow: there it would keep its own height, and push LOGIN out of view on small phones. */}
        <PictureView
          picture={Images.accountBanner}
          width="100%"
          height="100%"
          style={StyleSheet.absoluteFill}
        />
      </View>
      <AppText tKey="guest_map_popup_title" accessibilityRole="header" jumbo bold white centered />
      <AppText
        tKey="landing_version"
        value={{ value: APP_INFO.VERSION_WITH_CODEPUSH }}
        small
        white
        centered
      />
    </View>
  );
}

/**
 * `flexGrow` on the content lets it fill a tall screen and still grow beyond a short one. With
 * `flex: 1` in its place, the content would be held to the height of the screen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1 },
  welcome: { flex: 1, gap: Metrics.halfSection, padding: Metrics.section },
  language: { alignSelf: 'flex-end' },
  banner: { flex: 1, minHeight: scale(160) },
  panel: {
    gap: Metrics.section,
    padding: Metrics.space,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.snow,
  },
  chat: { alignSelf: 'center' },
});
