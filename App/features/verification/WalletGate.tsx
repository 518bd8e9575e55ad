/*
 * Draws a full page with a header, a picture, two texts and one button, in a white or a purple
 * look. The look is the key to a table that settles background, arrow, text color and status bar
 * together, so they always match. The caller picks look, texts and action; going back is handled
 * here through useGoBack.
 */
import type { TextKey } from 'App/base/translations/en';
import { FormButton } from 'App/ui/forms/FormButton';
import { GradientView } from 'App/ui/pages/GradientView';
import { ThreePartHeader } from 'App/ui/pages/ThreePartHeader';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { type ImageKey, Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * An undefined text color is meaningful: it makes the title fall back to the primary color and
 * leaves the other texts to their own defaults. The white look repeats one color to get a plain
 * background, while the purple one passes no colors and so relies on GradientView's default. The
 * literal types from "as const" let statusBar fit the StatusBar prop.
 */
const LOOKS = {
  white: { colors: [Colors.snow, Colors.snow], arrow: Images.leftArrow, text: undefined, statusBar: 'dark' },
  purple: { colors: undefined, arrow: Images.leftArrowWhite, text: Colors.snow, statusBar: 'light' },
} as const;

interface WalletGateProps {
  /**
   * Follows the keys of LOOKS, so a new look added to the table is accepted here at once.
   */
  look: keyof typeof LOOKS;
  picture: ImageKey;
  title: TextKey;
  text: TextKey;
  button: TextKey;
  onPress: () => void;
}

/** Shown in place of the wallet until the member's documents are approved. */
export function WalletGate({ look, picture, title, text, button, onPress }: WalletGateProps) {
  // The text color is renamed because the props already have a "text", which is a translation key.
  const { colors, arrow, text: color, statusBar } = LOOKS[look];
  const { top, bottom } = useSafeAreaInsets();
  // Only the focused screen sets the status bar, so a gate that stays mounted under another page
  // does not impose its style there.
  const isFocused = useIsFocused();
  const goBack = useGoBack();
  return (
    <GradientView
      colors={colors}
      style={[styles.page, { paddingTop: top + Metrics.section, paddingBottom: bottom + Metrics.section }]}
    >
      {isFocused && <StatusBar style={statusBar} />}
      <ThreePartHeader
        leftIcon={arrow}
        leftAction={goBack}
        middleText="Wallet"
        middleTextStyle={color && { color }}
      />
      <View style={styles.content}>
        <PictureView picture={Images[picture]} width={240} height={200} />
        <AppText
          tKey={title}
          accessibilityRole="header"
          bold
          display
          centered
          primaryColor={!color}
          color={color}
        />
        <AppText tKey={text} color={color} centered lh={20} />
      </View>
      <FormButton title={button} onPress={onPress} style={styles.button} />
    </GradientView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.section,
    paddingHorizontal: Metrics.doubleSection,
  },
  button: { marginHorizontal: Metrics.section },
});
