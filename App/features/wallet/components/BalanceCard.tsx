import { Tappable } from 'App/ui/buttons/Tappable';
import { scale, useColumnWidth } from 'App/ui/theme/scale';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useWallet } from '../config';
import { useWalletNavigation } from '../navigation';
import { palette } from '../theme';
import { WalletText } from './WalletText';

interface BalanceCardProps {
  balance?: number;
  currency?: string;
}

export function BalanceCard({ balance = 0, currency = 'RM' }: BalanceCardProps) {
  const { balanceContainerPrimaryColor, balanceContainerSecondaryColor, fontColors } = useWallet();
  const { navigate } = useWalletNavigation();
  const width = useColumnWidth() - 40;
  const light = fontColors.balanceContainerText;
  return (
    <View
      style={[
        styles.card,
        { width, height: (width * 105) / 335, backgroundColor: balanceContainerPrimaryColor },
      ]}
    >
      <LinearGradient
        colors={[balanceContainerPrimaryColor, balanceContainerSecondaryColor]}
        start={{ x: 0.05, y: 0 }}
        end={{ x: 0.5, y: 1 }}
        style={styles.gradient}
      />
      <View style={styles.texts}>
        <WalletText tKey="wallet_total_balance" preset="body2" color={light} />
        <WalletText preset="title" color={light}>{`${currency} ${balance.toFixed(2)}`}</WalletText>
      </View>
      <Tappable reach={8} onPress={() => navigate('topUp')} style={styles.button}>
        <WalletText tKey="wallet_top_up_btn" preset="BCaption" color={fontColors.primary} />
      </Tappable>
    </View>
  );
}

/** Under cards and their placeholders. */
export const cardShadow = '0px 2px 2.62px rgba(0, 0, 0, 0.15)';

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignSelf: 'center',
    borderRadius: 5,
    overflow: 'hidden',
    boxShadow: cardShadow,
  },
  gradient: {
    position: 'absolute',
    top: 25,
    bottom: -40,
    left: 0,
    right: 0,
    transform: [{ rotate: '-5deg' }, { translateX: 30 }, { translateY: 30 }],
  },
  texts: { marginTop: scale(19), marginLeft: scale(16) },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    minWidth: scale(72),
    height: scale(28),
    marginRight: scale(16),
    paddingHorizontal: scale(8),
    borderRadius: 8,
    backgroundColor: palette.white,
  },
});
