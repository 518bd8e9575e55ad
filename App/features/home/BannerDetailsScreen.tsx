import type { ScreenProps } from 'App/navigation/lazyScreen';
import { WebFrame } from 'App/platform/webFrame';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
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
