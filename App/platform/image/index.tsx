import createElement from 'react-native-web/dist/exports/createElement';
import type { ImagePort, ImageProps } from './types';

const addressOf = (source: ImageProps['source']) =>
  typeof source === 'object' ? source?.uri : String(source);

/** Copies in the page's own memory, by address. */
const held = new Map<string, string>();

async function hold(address: string): Promise<void> {
  if (held.has(address)) return;
  try {
    const answer = await fetch(address);
    if (answer.ok) held.set(address, URL.createObjectURL(await answer.blob()));
  } catch {
    // Without a connection already: there is nothing to be had.
  }
}

/** What the toolkit gives each of its own elements: without it a plain one has no frame and lies below others. */
const BASE = {
  position: 'relative',
  boxSizing: 'border-box',
  flexShrink: 0,
  borderWidth: 0,
  borderStyle: 'solid',
};

/** Drawn for a picture that does not come, in place of the browser's sign for a broken one. */
const NOTHING = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

const MASK_SIZES = { contain: 'contain', cover: 'cover', 'scale-down': 'min(40px, 100%)' };

/** One plain element an image: lists draw hundreds of them while they scroll. */
const port: ImagePort = {
  loadAhead: (sources) => {
    for (const source of sources) void hold(addressOf(source) ?? '');
  },
  Image: ({ source, tint, fit, label, onError, style }) => {
    const given = addressOf(source);
    const address = held.get(given ?? '') ?? given;
    const hidden = { 'aria-hidden': label === undefined };
    if (!address) return createElement('div', { ...hidden, style: [BASE, style] });
    if (tint) {
      const mask = `url("${address}") center / ${MASK_SIZES[fit]} no-repeat`;
      const role = label === undefined ? undefined : 'img';
      return createElement('div', {
        ...hidden,
        role,
        'aria-label': label,
        style: [BASE, style, { backgroundColor: tint, mask }],
      });
    }
    return createElement('img', {
      ...hidden,
      src: address,
      alt: label ?? '',
      draggable: false,
      onError: ({ currentTarget }: { currentTarget: HTMLImageElement }) => {
        currentTarget.src = NOTHING;
        onError?.();
      },
      style: [BASE, style, { objectFit: fit }],
    });
  },
};

export const { Image, loadAhead } = port;
