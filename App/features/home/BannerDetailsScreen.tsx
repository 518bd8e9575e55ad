import { WebFrame } from 'App/platform/webFrame';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { AppText } from 'App/ui/AppText';
import { HeaderBar } from 'App/ui/HeaderBar';
import { LoadFailure } from 'App/ui/LoadFailure';
import { LoadingIndicator } from 'App/ui/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useGoBack } from 'App/ui/useGoBack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type BannerParams, useBanner } from './useBanner';

export default function BannerDetailsScreen({ route: { params } }: ScreenProps<BannerParams>) {
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack() ?? (() => {});
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
      <Campaign {...useBanner(params, goBack)} />
    </View>
  );
}

function Campaign({ content, isLoading, isFailed, load }: ReturnType<typeof useBanner>) {
  if (isLoading) return <LoadingIndicator />;
  if (isFailed) return <LoadFailure text="network_error" onRetry={load} />;
  if (content) return <WebFrame source={{ html: content }} title="Korvi" />;
  return <AppText tKey="campaign_ended" centered lh={20} style={styles.ended} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  ended: { padding: Metrics.doubleSection },
});
