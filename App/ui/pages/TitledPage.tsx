import type { TextKey } from 'App/base/translations/en';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../theme/Colors';
import { Images } from '../theme/images';
import { Metrics } from '../theme/Metrics';
import { HeaderBar } from './HeaderBar';
import { useGoBack } from './useGoBack';

interface TitledPageProps {
  title: TextKey;
  /** The text itself, such as a number plate. */
  subtitle?: string;
  /** By default the arrow goes back one screen. */
  onBack?: () => void;
  /** Stays at the bottom of the screen, however long the page is. */
  button?: ReactNode;
  children: ReactNode;
}

export function TitledPage({ title, subtitle, onBack, button, children }: TitledPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack();
  const leave = onBack ?? goBack;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <HeaderBar leftIcon={leave && Images.leftArrow} leftAction={leave} title={title} subtitle={subtitle} />
      <View style={styles.content}>{children}</View>
      {button && <View style={[styles.bar, { paddingBottom: bottom + Metrics.section }]}>{button}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { flex: 1 },
  bar: { padding: Metrics.section, borderTopWidth: 1, borderTopColor: Colors.lightGreyLight },
});
