import { settings } from 'App/base/settings';
import { lazy, Suspense } from 'react';

const Panel = lazy(() => import('./Panel'));
/** With "?panel" in the address, the panel is open from the start. */
const isAskedFor = new URLSearchParams(window.location.search).has('panel');

/** Shows what the app told the outside services, and plays what they and the device would do. LIVE builds have none. */
export function DevPanel() {
  if (settings.MODE === 'LIVE' || !(__DEV__ || isAskedFor)) return null;
  return (
    <Suspense fallback={null}>
      <Panel isAskedFor={isAskedFor} />
    </Suspense>
  );
}
