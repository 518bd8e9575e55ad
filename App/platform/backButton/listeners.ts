type Listener = () => boolean;

interface Entry {
  listener: Listener;
}

let entries: readonly Entry[] = [];

/** As on Android: the latest listener is asked first, and the first that uses the press ends it. */
export const pressBackButton = (): boolean => [...entries].reverse().some(({ listener }) => listener());

function onKeyDown(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.defaultPrevented) return;
  if (pressBackButton()) event.preventDefault();
}

export function addListener(listener: Listener): () => void {
  if (entries.length === 0) window.addEventListener('keydown', onKeyDown);
  const entry = { listener };
  entries = [...entries, entry];
  return () => {
    entries = entries.filter((known) => known !== entry);
    if (entries.length === 0) window.removeEventListener('keydown', onKeyDown);
  };
}
