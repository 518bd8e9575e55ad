/*
 * Shows a text or a page in an iframe and reports what happens there. `contentOf` turns the source
 * into the frame's attributes; each load then hides the loading view and, where the address can be
 * read, updates the history in `framePages` before steps and address are reported. Messages from
 * the page come through a listener on the app's window.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { contentOf, type FrameContent, isMissing } from './frameContent';
import { framePages } from './framePages';
import type { WebFramePort, WebFrameProps } from './types';

/** Null for pages of other servers, whose address can't be read. */
function openWindow(frame: HTMLIFrameElement | null): Window | null {
  // Reading `href` is what throws for a foreign origin. Texts and fetched pages end here too, as
  // their sandbox lacks `allow-same-origin`.
  try {
    return frame?.contentWindow?.location.href ? frame.contentWindow : null;
  } catch {
    return null;
  }
}

function Frame({ source, title, loadingView, ref, ...tell }: WebFrameProps) {
  const { onLoad, onError, onAddress, onSteps, onMessage } = tell;
  const frame = useRef<HTMLIFrameElement>(null);
  const address = useRef('');
  const [content, setContent] = useState<FrameContent | null>(null);
  const [loaded, setLoaded] = useState(false);
  // Made once and kept for the life of the component, as it holds the list of pages shown. It
  // brings the loading view back whenever a page is left.
  const [pages] = useState(() => framePages(() => setLoaded(false)));
  useImperativeHandle(ref, () => pages);

  // Depends on the source as JSON, so an equal object made anew by a render doesn't load the page
  // again. `current` drops answers that arrive after the source has changed.
  useEffect(() => {
    let current = true;
    setLoaded(false);
    contentOf(source).then((made) => {
      if (current) made ? setContent(made) : onError?.();
    });
    // A frame reports failed pages as loaded.
    if (onError && 'uri' in source && !source.headers)
      isMissing(source.uri).then((missing) => current && missing && onError());
    return () => {
      current = false;
    };
  }, [JSON.stringify(source)]);

  useEffect(() => {
    const listener = ({ source: sender, data, origin }: MessageEvent) => {
      // Any window may post to this one, so only messages from this very frame go on.
      if (!sender || sender !== frame.current?.contentWindow) return;
      // A page that the app has fetched has no origin, nor has any page opened from there.
      const [voice, text] = Array.isArray(data) ? data : [];
      // The bridge sends a pair of voice and text, and the source's address stands in for the
      // missing origin. Plain strings are passed on with the sender's origin, where "null" becomes
      // an empty text.
      if (voice && voice === content?.voice && 'uri' in source) onMessage?.(String(text), source.uri);
      else if (typeof data === 'string') onMessage?.(data, origin.replace('null', ''));
    };
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, [onMessage, content]);

  const onFrameLoad = () => {
    setLoaded(true);
    onLoad?.();
    const page = openWindow(frame.current);
    if (!page) return;
    onSteps?.(pages.arrive(page));
    // The same address may load again, for instance on a reload, and is reported only once in a
    // row.
    if (page.location.href === address.current) return;
    address.current = page.location.href;
    onAddress?.(address.current);
  };
  return (
    <View style={styles.area}>
      {content && (
        // A new frame for each page: a later change of `sandbox` would have no effect.
        <iframe
          key={content.src ?? content.srcDoc}
          ref={frame}
          title={title}
          src={content.src}
          srcDoc={content.srcDoc}
          sandbox={content.sandbox}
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
