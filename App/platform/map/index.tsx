import { useEffect, useRef, useState } from 'react';
import type { MapPort, MapViewProps } from './types';

type BrowserMap = typeof import('./BrowserMap').default;

/** The map's code is larger than the rest of the app. So it is loaded when the first map is shown, and kept. */
let code: BrowserMap | undefined;

function LazyMap(props: MapViewProps) {
  const [Loaded, setLoaded] = useState(() => code);
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    if (Loaded) return;
    let isShown = true;
    import('./BrowserMap').then(
      (loaded) => {
        code = loaded.default;
        if (isShown) setLoaded(() => loaded.default);
      },
      (error) => {
        console.warn('The map did not load', error);
        if (isShown) latest.current.onFailure?.();
      },
    );
    return () => {
      isShown = false;
    };
  }, [Loaded]);

  return Loaded ? <Loaded {...props} /> : null;
}

const port: MapPort = { MapView: LazyMap };

export const { MapView } = port;
