import { Tappable } from 'App/ui/buttons/Tappable';
import { scale } from 'App/ui/theme/scale';
import { StyleSheet, View } from 'react-native';
import { useWallet } from '../config';
import { WalletText } from './WalletText';

/** Takes the place of what could not be read. */
export function NotLoaded({ onRetry }: { onRetry: () => void }) {
  const { fontColors } = useWallet();
  return (
    <View accessibilityRole="alert" style={styles.area}>
      <WalletText tKey="wallet_not_loaded" preset="Rbody1" color={fontColors.dark} />
      <Tappable reach={10} onPress={onRetry}>
        <WalletText tKey="try_again_btn" preset="body1" color={fontColors.linkColor} />
      </Tappable>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: scale(105), padding: scale(16) },
});
