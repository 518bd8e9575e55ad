import { lazy, Suspense } from 'react';
import type { MapPort } from './types';

/** The map's code is larger than the rest of the app: it comes with the first map that is shown, once for all. */
const BrowserMap = lazy(() => import('./BrowserMap'));

const port: MapPort = {
  MapView: (props) => (
    <Suspense fallback={null}>
      <BrowserMap {...props} />
    </Suspense>
  ),
};

export const { MapView } = port;
