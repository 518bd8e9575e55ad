/*
 * Draws the coloured band at the top of a wallet's page: a back arrow, and under it the wallet's
 * logo, its name and a translated title. The name is shown as the wallet gives it, while the logo
 * is looked up by its channel code.
 */
import { ThreePartHeader } from 'App/ui/pages/ThreePartHeader';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type EWallet, eWalletLogo } from './channels';

export function WalletHeader({ wallet, goBack }: { wallet: EWallet; goBack: () => void }) {
  // The inset becomes padding inside the band, not space above it, so that the band's colour also
  // fills the area behind the status bar.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.band, { paddingTop: top }]}>
      <ThreePartHeader leftIcon={Images.leftArrowWhite} leftAction={goBack} style={styles.header} />
      <View style={styles.wallet}>
        <View style={styles.tile}>
          <PictureView picture={eWalletLogo(wallet.channelCode)} size={36} />
        </View>
        <View>
          <AppText accessibilityRole="header" subheader bold white>
            {wallet.name}
          </AppText>
          <AppText tKey="ewallet_title" white />
        </View>
      </View>
    </View>
  );
}

/**
 * In `wallet`, `paddingTop: 0` overrides `padding` for that side, so the row sits right under the
 * arrow. The tile is 48 wide for a logo of 36, which leaves 6 on each side.
 */
const styles = StyleSheet.create({
  band: { backgroundColor: Colors.primary },
  header: { height: Metrics.header },
  wallet: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: Metrics.section,
    paddingTop: 0,
  },
  tile: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.snow,
  },
});
