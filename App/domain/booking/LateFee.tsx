import { WEB_LINKS } from 'App/context/country/webLinks';
import { openAddress } from 'App/platform/address';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { ReportModalStyles } from 'App/ui/windows/ReportModalStyles';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

const readPolicy = () =>
  openAddress(WEB_LINKS.CancellationLink).catch(() => console.log('No browser could be opened'));

/** What it costs to call a booking off shortly before it begins. */
export const LateFee = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[ReportModalStyles.warningBox, style]}>
    <PictureView picture={Images.warningRed} />
    <View style={styles.fee}>
      <AppText tKey="reject_fee" caption lighter />
      <AppText tKey="reject_policy_link" small primaryColor semiBold onPress={readPolicy} />
    </View>
  </View>
);

const styles = StyleSheet.create({ fee: { flex: 1, gap: 4, marginLeft: 12 } });
