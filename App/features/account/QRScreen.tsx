/*
 * Shows the member's referral link as a QR code on a page in the primary colour, with a short
 * explanation below. The link is read from the store, so the code appears as soon as the user
 * record brings it, and a spinner holds its place until then. The page draws its own header bar
 * and adds the top inset itself.
 */
import { useT } from 'App/base/translations/Translator';
import { useScreenView } from 'App/context/useScreenView';
import { useAppSelector } from 'App/state';
import { ShadowCard } from 'App/ui/lists/ShadowCard';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { QrCode } from 'App/ui/photos/QrCode';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useColumnWidth } from 'App/ui/theme/scale';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** A friend reads the code with their own phone, and signs up with the member's invitation. */
export default function QRScreen() {
  const t = useT();
  const link = useAppSelector(({ user }) => user.info?.referral?.link);
  const { top } = useSafeAreaInsets();
  // Also decides on the arrow: without a way back, the header gets neither icon nor action.
  const goBack = useGoBack();
  // Keeps the lines well inside the card: a column of 375 gives a text of 255.
  const textWidth = useColumnWidth() - 120;
  // A screen stays mounted while another lies on top of it, and its light status bar would then
  // still apply there.
  const isFocused = useIsFocused();
  useScreenView('QRScreen');
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      {isFocused && <StatusBar style="light" />}
      <HeaderBar leftIcon={goBack && Images.leftArrowWhite} leftAction={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <ShadowCard>
          <View style={styles.card}>
            <View style={styles.code}>
              {link ? <QrCode value={link} size={CODE} label={t('qr_code_label')} /> : <LoadingIndicator />}
            </View>
            <AppText tKey="scan_the_code" accessibilityRole="header" title bold dark style={styles.title} />
            <AppText tKey="show_friend_family_qr_code" lighter centered style={{ width: textWidth }} />
          </View>
        </ShadowCard>
      </ScrollView>
    </View>
  );
}

/**
 * Side of the code and of the box around it, so the card keeps its size when the spinner gives
 * way. It may stand below the component because it is read only on render, after the module has
 * run.
 */
const CODE = 220;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.primary },
  content: { padding: Metrics.section },
  card: { alignItems: 'center', gap: Metrics.halfSection, paddingVertical: Metrics.doubleSection },
  code: { width: CODE, height: CODE, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 2 * Metrics.section },
});
