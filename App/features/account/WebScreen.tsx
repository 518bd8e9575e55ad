/*
 * Shows one web page, given by its link, below a bar with a back button. The bar stays in place
 * whether the page loads, shows or fails, so people can always leave.
 */
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { WebFrame } from 'App/platform/webFrame';
import { BackButton } from 'App/ui/buttons/BackButton';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface WebParams {
  /** One of the operator's pages. */
  link: string;
}

export default function WebScreen({ route: { params } }: ScreenProps<WebParams>) {
  const { top, bottom } = useSafeAreaInsets();
  // Chooses between the frame and the offer to retry. A retry only sets it to false: the frame was
  // unmounted by the failure, so it is mounted anew and requests the link again.
  const [isFailed, setFailed] = useState(false);
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.bar}>
        <BackButton />
      </View>
      {isFailed ? (
        <LoadFailure onRetry={() => setFailed(false)} />
      ) : (
        <WebFrame
          source={{ uri: params.link }}
          title="Korvi"
          loadingView={<LoadingIndicator />}
          onError={() => setFailed(true)}
        />
      )}
    </View>
  );
}

/**
 * The route has no header, so this bar takes the height that one would have.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  bar: { height: Metrics.header, justifyContent: 'center' },
});
