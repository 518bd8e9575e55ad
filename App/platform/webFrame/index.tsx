import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { contentOf, type FrameContent } from './frameContent';
import type { WebFramePort, WebFrameProps } from './types';

/** Only pages of the app's own server tell where they are. */
function addressOf(frame: HTMLIFrameElement): string | undefined {
  try {
    return frame.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

/** Of a page on another server only its silence can be known. */
async function isMissing({ uri, headers }: { uri: string; headers?: HeadersInit }): Promise<boolean> {
  try {
    // Without its headers, a page for members is refused.
    const { type, ok } = await fetch(uri, headers ? { headers } : { mode: 'no-cors' });
    return type !== 'opaque' && !ok;
  } catch {
    return true;
  }
}

function Frame({ source, title, loadingView, onLoad, onError, onAddress, onMessage }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [content, setContent] = useState<FrameContent | null>(null);
  const [loaded, setLoaded] = useState(false);

  useEffect(() => {
    let current = true;
    setLoaded(false);
    contentOf(source).then((made) => current && setContent(made));
    // A frame reports failed pages as loaded.
    if (onError && 'uri' in source) isMissing(source).then((missing) => current && missing && onError());
    return () => {
      current = false;
    };
  }, [JSON.stringify(source)]);

  useEffect(() => {
    const listener = ({ source: sender, data }: MessageEvent) => {
      if (sender && sender === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
    };
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, [onMessage]);

  const onFrameLoad = () => {
    setLoaded(true);
    onLoad?.();
    const address = frame.current && addressOf(frame.current);
    if (address) onAddress?.(address);
  };
  return (
    <View style={styles.area}>
      {content && (
        // A new frame for each page: a frame keeps the rights that it was opened with.
        <iframe
          key={content.src ?? content.srcDoc}
          ref={frame}
          title={title}
          {...content}
          onLoad={onFrameLoad}
          style={FILL}
        />
      )}
      {loadingView && !loaded ? <View style={StyleSheet.absoluteFill}>{loadingView}</View> : null}
    </View>
  );
}

const FILL = { flex: 1, width: '100%', border: 0 } as const;
const styles = StyleSheet.create({ area: { flex: 1 } });

const port: WebFramePort = { WebFrame: Frame };

export const { WebFrame } = port;
