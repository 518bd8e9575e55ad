import type { TextKey } from 'App/base/translations/en';
import { PictureView } from 'App/ui/photos/Picture';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useWallet } from '../config';
import { pictures } from '../pictures';
import { WalletText } from './WalletText';

interface EmptyTransactionProps {
  /** A text key. */
  details: TextKey;
  style?: StyleProp<ViewStyle>;
}

export function EmptyTransaction({ details, style }: EmptyTransactionProps) {
  const { fontColors } = useWallet();
  return (
    <View style={[style, styles.area]}>
      <PictureView picture={pictures.emptySheet} size={72} />
      <WalletText tKey="wallet_no_transactions" preset="body1" color={fontColors.primary} />
      <WalletText tKey={details} preset="Rbody1" color={fontColors.lighter} style={styles.details} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 20 },
  details: { textAlign: 'center' },
});
