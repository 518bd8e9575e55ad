import { WebFrame } from 'App/platform/webFrame';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { HeaderBar } from 'App/ui/HeaderBar';
import { LoadFailure } from 'App/ui/LoadFailure';
import { LoadingIndicator } from 'App/ui/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { useGoBack } from 'App/ui/useGoBack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type BannerParams, useBanner } from './useBanner';

export default function BannerDetailsScreen({ route: { params } }: ScreenProps<BannerParams>) {
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack() ?? (() => {});
  const { banner, isLoading, isUnreachable, retry } = useBanner(params, goBack);
  if (isLoading) return <LoadingIndicator />;
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
      {banner?.content ? <WebFrame source={{ html: banner.content }} title="Korvi" /> : null}
      {isUnreachable && <LoadFailure text="network_error" onRetry={retry} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.background } });
