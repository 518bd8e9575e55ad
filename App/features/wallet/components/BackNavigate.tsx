import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { scale } from 'App/ui/theme/scale';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHasHostLook, useWallet } from '../config';
import { WalletText } from './WalletText';

interface BackNavigateProps {
  /** The text key of the page's title. */
  text?: TextKey;
  /** A button at the other end. */
  children?: ReactNode;
}

/** The first row of each of the wallet's pages. */
export function BackNavigate({ text, children }: BackNavigateProps) {
  const { backArrowIcon, fontColors } = useWallet();
  const isSpread = useHasHostLook();
  const goBack = useGoBack();
  const label = useT()('back_label');
  return (
    <View style={[styles.row, isSpread && styles.spread]}>
      <Tappable reach={12} onPress={goBack} accessibilityLabel={label} style={styles.back}>
        <PictureView picture={backArrowIcon} />
      </Tappable>
      {text && <WalletText tKey={text} accessibilityRole="header" preset="sh1" color={fontColors.primary} />}
      {children || <View style={styles.balance} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: scale(15), marginVertical: scale(16) },
  spread: { justifyContent: 'space-between' },
  back: { marginRight: scale(12) },
  /** As wide as the arrow, so that the title stands in the middle. */
  balance: { width: scale(24) },
});
