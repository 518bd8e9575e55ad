import createElement from 'react-native-web/dist/exports/createElement';
import type { ImagePort, ImageProps } from './types';

const addressOf = (source: ImageProps['source']) =>
  typeof source === 'object' ? source?.uri : String(source);

/** Copies of pictures in the page's memory, by the pictures' addresses. */
const copies = new Map<string, string>();

async function copyToMemory(address: string): Promise<void> {
  if (copies.has(address)) return;
  try {
    const answer = await fetch(address);
    if (answer.ok) copies.set(address, URL.createObjectURL(await answer.blob()));
  } catch {
    // There is no connection. The picture is loaded when it is shown.
  }
}

/** Styles of all elements of `react-native-web`. A plain element without them has no border and lies below others. */
const BASE = {
  position: 'relative',
  boxSizing: 'border-box',
  flexShrink: 0,
  borderWidth: 0,
  borderStyle: 'solid',
};

/** An empty picture, shown in place of the browser's icon for a picture that could not be loaded. */
const NOTHING = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

const MASK_SIZES = { contain: 'contain', cover: 'cover', 'scale-down': 'min(40px, 100%)' };

/** One plain element an image: lists draw hundreds of them while they scroll. */
const port: ImagePort = {
  loadAhead: (sources) => {
    for (const source of sources) void copyToMemory(addressOf(source) ?? '');
  },
  Image: ({ source, tint, fit, label, onError, style }) => {
    const given = addressOf(source);
    const address = copies.get(given ?? '') ?? given;
    const hidden = { 'aria-hidden': label === undefined };
    if (!address) return createElement('div', { ...hidden, style: [BASE, style] });
    if (tint) {
      const mask = `url("${address}") center / ${MASK_SIZES[fit]} no-repeat`;
      const role = label === undefined ? undefined : 'img';
      return createElement('div', {
        ...hidden,
        role,
        'aria-label': label,
        style: [BASE, style, { backgroundColor: tint, mask, WebkitMask: mask }],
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
