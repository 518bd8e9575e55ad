import { openAddress } from 'App/platform/address';
import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { outsideAddresses } from './outsideAddresses';
import { readableHtml } from './readableHtml';
import type { WebFramePort, WebFrameProps } from './types';

const BRIDGE = 'window.postMessage = (text) => window.ReactNativeWebView.postMessage(String(text)); true;';

/**
 * A text's links open outside of the app, and only web addresses do: others could start any program, or this app. Android
 * asks for the top frame only, and leaves `isTopFrame` out.
 */
function stayInText({ url, isTopFrame = true }: { url: string; isTopFrame?: boolean }): boolean {
  if (!isTopFrame || url.startsWith('about:')) return true;
  if (/^https?:/i.test(url)) openAddress(url).catch(console.warn);
  return false;
}

const ON_A_PAGE = /^(https?|about|blob|data):/i;

function Frame({ source, title, loadingView, ref, ...tell }: WebFrameProps) {
  const { onLoad, onError, onAddress, onSteps, onMessage } = tell;
  const isText = 'html' in source;
  const view = useRef<WebView>(null);
  const address = useRef('');
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
  }));

  /** The system reports each address twice: when the page begins to load, and when it is there. */
  const reportAddress = (next: string) => {
    if (next === address.current) return;
    address.current = next;
    onAddress?.(next);
  };
  /** Opens other apps' links outside. They are reported, too, as some pages end with a link into this app. */
  const stayOnPages = ({ url }: { url: string }) => {
    if (ON_A_PAGE.test(url)) return true;
    const [outside, fallback] = outsideAddresses(url);
    reportAddress(outside);
    openAddress(outside)
      .catch((error) => {
        if (!fallback) throw error;
        return openAddress(fallback);
      })
      .catch(console.warn);
    return false;
  };
  return (
    <WebView
      ref={view}
      source={isText ? { html: readableHtml(source.html) } : source}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={isText ? stayInText : stayOnPages}
      javaScriptEnabled={!isText}
      injectedJavaScript={onMessage && BRIDGE}
      sharedCookiesEnabled
      // An iPhone's web view would keep a second set of cookies, which nothing can clear.
      cacheEnabled={Platform.OS !== 'ios'}
      thirdPartyCookiesEnabled
      startInLoadingState={Boolean(loadingView)}
      renderLoading={() => <View style={StyleSheet.absoluteFill}>{loadingView}</View>}
      accessibilityLabel={title}
      onLoad={onLoad}
      onError={onError}
      onHttpError={onError}
      onNavigationStateChange={({ url, canGoBack, canGoForward }) => {
        onSteps?.({ back: canGoBack, forward: canGoForward });
        reportAddress(url);
      }}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
    />
  );
}

const port: WebFramePort = { WebFrame: Frame };

export const { WebFrame } = port;
