import { openAddress } from 'App/platform/address';
import { WebView } from 'react-native-webview';
import { readableHtml } from './readableHtml';
import type { WebFramePort, WebFrameProps } from './types';

const BRIDGE = 'window.postMessage = (text) => window.ReactNativeWebView.postMessage(String(text)); true;';

/** A text's links open outside of the app, and only web addresses do: others could start any program, or this app. */
function stayInText({ url, isTopFrame }: { url: string; isTopFrame: boolean }): boolean {
  if (!isTopFrame || url.startsWith('about:')) return true;
  if (/^https?:/i.test(url)) openAddress(url).catch(console.warn);
  return false;
}

function Frame({ source, title, loadingView, onLoad, onError, onAddress, onMessage }: WebFrameProps) {
  const isText = 'html' in source;
  return (
    <WebView
      source={isText ? { html: readableHtml(source.html) } : source}
      // What is not listed opens outside of the app, as other programs' links of a page do.
      originWhitelist={isText ? ['*'] : ['http://*', 'https://*']}
      onShouldStartLoadWithRequest={isText ? stayInText : undefined}
      javaScriptEnabled={!isText}
      injectedJavaScript={onMessage && BRIDGE}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      startInLoadingState={Boolean(loadingView)}
      renderLoading={() => <>{loadingView}</>}
      accessibilityLabel={title}
      onLoad={onLoad}
      onError={onError}
      onHttpError={onError}
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
    />
  );
}

const port: WebFramePort = { WebFrame: Frame };

export const { WebFrame } = port;
