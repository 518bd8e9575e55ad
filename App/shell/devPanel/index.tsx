import { lazy, Suspense } from 'react';

const Panel = lazy(() => import('./Panel'));
const isWanted = __DEV__ || new URLSearchParams(window.location.search).has('panel');

/** Shows what the app told the outside services, and plays what they and the device would do. */
export function DevPanel() {
  if (!isWanted) return null;
  return (
    <Suspense fallback={null}>
      <Panel />
    </Suspense>
  );
}
