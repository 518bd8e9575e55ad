/*
 * Shows a campaign page as HTML, either from a banner passed in the parameters or from one loaded
 * by the id in a link. useBanner settles which source counts and reports content, loading and
 * failure. Campaign turns that state into a spinner, a retry page, the web frame or a closing
 * text. A refused request leaves the screen with a message.
 */
import { t } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { WebFrame } from 'App/platform/webFrame';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { Banner } from 'App/services/records';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface BannerParams {
  /** "normal" shows `data`. Any other type comes from a link and loads the banner whose id stands in `route`. */
  type?: string;
  data?: Banner;
  route?: { id?: string | number };
}

/** The page behind the banner that the member pressed, or that a link names. Calls `onEnded` if that one no longer exists. */
function useBanner({ type = 'normal', data, route }: BannerParams, onEnded: () => void) {
  // The default type gives null, as does a missing `route`. A link with { id: 7 } gives 7, and a
  // `route` without an id gives an empty string, which is not null.
  const id = type === 'normal' || !route ? null : (route.id ?? '');
  const { data: loaded, isLoading, isFailed, refusal, load } = useLoaded(() => api.getBanner(id ?? ''), id);

  // The message is handed over before the screen closes, because the next screen is the one to
  // show it.
  useEffect(() => {
    if (!refusal) return;
    tellNextScreen(t('campaign_ended'), 'warning');
    onEnded();
  }, [refusal]);

  const content = type === 'normal' ? data?.content : loaded?.content;
  // A refusal counts as loading, so the indicator stays until the screen has closed and the
  // closing text does not flash up.
  return { content, isLoading: isLoading || refusal !== null, isFailed, load };
}

export default function BannerDetailsScreen({ route: { params } }: ScreenProps<BannerParams>) {
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack() ?? (() => {});
  // useBanner is a hook, although it is called inside the JSX: keep that call unconditional.
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
      <Campaign {...useBanner(params, goBack)} />
    </View>
  );
}

/**
 * The order of the checks matters: missing content means an ended campaign only once loading and
 * failure are ruled out. An empty string counts as missing.
 */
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
