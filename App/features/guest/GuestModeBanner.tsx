/*
 * Tells visitors that they are in guest mode and offers a button to the landing screen, on a
 * gradient background. It takes no props and keeps no state.
 */
import { openRoute } from 'App/navigation/openRoute';
import { Button } from 'App/ui/buttons/Button';
import { GradientView } from 'App/ui/pages/GradientView';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/**
 * The outer text joins three translated pieces into one flowing sentence, with the middle one set
 * off by weight and colour. The spaces between them are written out because JSX drops line breaks.
 */
export function GuestModeBanner() {
  return (
    <GradientView colors={['#8075FF', '#892AE2']} style={styles.banner}>
      <PictureView picture={Images.landingImage} size={60} />
      <View style={styles.side}>
        <AppText white>
          <AppText tKey="guest_home_banner_you_are_in" white />{' '}
          <AppText tKey="guest_home_banner_guest_mode" semiBold color={Colors.secondary} />{' '}
          <AppText tKey="guest_home_banner_sign_up_to" white />
        </AppText>
        <Button
          title="guest_login_signup_btn"
          xsmall
          transparent
          whiteText
          onPress={() => openRoute('LandingScreen')}
          buttonStyles={styles.button}
        />
      </View>
    </GradientView>
  );
}

/**
 * The side column's flex gives it the width left by the picture, so the sentence wraps inside the
 * banner.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.section,
    padding: Metrics.section,
    borderRadius: 8,
  },
  side: { flex: 1, alignItems: 'flex-start', gap: Metrics.halfSection },
  button: { height: 28, paddingHorizontal: 12, borderWidth: 1, borderColor: Colors.snow },
});
