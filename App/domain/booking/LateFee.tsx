/*
 * Shows a warning box with a text on the fee and, below it, a link that opens the cancellation
 * policy.
 */
import { WEB_LINKS } from 'App/context/country/webLinks';
import { openAddress } from 'App/platform/address';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { ReportModalStyles } from 'App/ui/windows/ReportModalStyles';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/**
 * A press handler's promise is awaited by nobody, so a failure is caught here; otherwise it would
 * surface as an unhandled rejection.
 */
const openPolicy = () =>
  openAddress(WEB_LINKS.CancellationLink).catch(() => console.log('No browser could be opened'));

/** Warns that ending a booking shortly before it begins costs a fee. */
export const LateFee = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[ReportModalStyles.warningBox, style]}>
    <PictureView picture={Images.warningRed} />
    <View style={styles.fee}>
      <AppText tKey="reject_fee" caption lighter />
      <AppText tKey="reject_policy_link" small primaryColor semiBold onPress={openPolicy} />
    </View>
  </View>
);

/**
 * `flex: 1` gives the texts the width that the picture leaves, so long ones wrap.
 */
const styles = StyleSheet.create({ fee: { flex: 1, gap: 4, marginLeft: 12 } });
