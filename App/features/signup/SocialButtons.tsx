/*
 * Offers the ways to sign up through another service, under a line of text. Two independent
 * conditions fill the row: `hasSocialLogin` brings Facebook and Apple, whose handlers come from
 * the parent, and the country code ID brings the XL Axiata tile, which is handled here. When
 * neither holds, nothing is drawn, not even the line of text.
 */
import { useCountry } from 'App/context/country';
import { openRoute } from 'App/navigation/openRoute';
import { AppleButton } from 'App/platform/appleButton';
import { hasSocialLogin } from 'App/platform/socialLogin';
import { logEvent } from 'App/services/analytics';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/**
 * Given to Apple's button as well as to the tiles, so that they match in the row.
 */
const SIDE = 48;

function signUpWithAxiata() {
  logEvent({ key: 'xl_signup_button' }, ['leanplum', 'firebase', 'appsflyer']);
  // This `logEvent` is a route parameter, not the function called above: it tells the next screen
  // where the person came from. `isAxiataXL` marks the sign-up as one for the operator.
  openRoute('RegistrationScreen', { logEvent: { screen: 'xl_signup' }, isAxiataXL: true });
}

export function SocialButtons({ onFacebook, onApple }: { onFacebook: () => void; onApple: () => void }) {
  const { code } = useCountry();
  const hasAxiata = code === 'ID';
  if (!hasSocialLogin && !hasAxiata) return null;
  return (
    <>
      <AppText tKey="landing_continue_with" centered light style={styles.or} />
      <View style={styles.row}>
        {hasSocialLogin && (
          <>
            <Tile label="Facebook" picture={Images.iconFB} color={Colors.facebook} onPress={onFacebook} />
            <AppleButton size={SIDE} onPress={onApple} />
          </>
        )}
        {hasAxiata && (
          <Tile label="XL Axiata" picture={Images.axiataIcon} color="#FFF4E0" onPress={signUpWithAxiata} />
        )}
      </View>
    </>
  );
}

interface TileProps {
  /**
   * Read out by screen readers; the tile itself shows the picture alone.
   */
  label: string;
  picture: Picture;
  color: string;
  onPress: () => void;
}

const Tile = ({ label, picture, color, onPress }: TileProps) => (
  <Tappable accessibilityLabel={label} onPress={onPress} style={[styles.tile, { backgroundColor: color }]}>
    <PictureView picture={picture} size={28} />
  </Tappable>
);

const styles = StyleSheet.create({
  or: { marginTop: Metrics.quarterSection },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  tile: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
});
