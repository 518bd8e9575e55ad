/*
 * Shows a bank's logo in a tile beside its translated name and a fixed caption for internet
 * banking.
 */
import { useT } from 'App/base/translations/Translator';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import type { Bank } from '../banks/BankTable';
import { bankLogo } from '../banks/bankLogo';
import { bankName } from '../banks/findBank';

/**
 * `white` recolours both texts for use on a dark or coloured background; the tile isn't affected.
 */
export function BankTitle({ bank, white }: { bank: Bank; white?: boolean }) {
  const t = useT();
  return (
    <View style={styles.title}>
      <View style={styles.tile}>
        <PictureView picture={bankLogo(bank.code)} size={36} />
      </View>
      <View style={styles.texts}>
        <AppText subheader bold dark white={white}>
          {bankName(bank, t)}
        </AppText>
        <AppText tKey="internet_banking" white={white} />
      </View>
    </View>
  );
}

/**
 * The block takes the width left in its parent's row, and the texts take what the tile leaves. A
 * logo of 36 in a tile of 48 has 6 free on each side.
 */
const styles = StyleSheet.create({
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  tile: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.snow,
  },
  texts: { flex: 1, gap: 2 },
});
