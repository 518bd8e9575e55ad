import createElement from 'react-native-web/dist/exports/createElement';
import type { ImagePort, ImageProps } from './types';

const addressOf = (source: ImageProps['source']) =>
  typeof source === 'object' ? source?.uri : String(source);

/** One plain element an image: lists draw hundreds of them while they scroll. */
const port: ImagePort = {
  Image: ({ source, tint, fit, label, onError, style }) => {
    const address = addressOf(source);
    const hidden = { 'aria-hidden': label === undefined };
    if (!address) return createElement('div', { ...hidden, style });
    if (tint) {
      const mask = `url("${address}") center / ${fit} no-repeat`;
      const role = label === undefined ? undefined : 'img';
      return createElement('div', {
        ...hidden,
        role,
        'aria-label': label,
        style: [style, { backgroundColor: tint, mask }],
      });
    }
    return createElement('img', {
      ...hidden,
      src: address,
      alt: label ?? '',
      draggable: false,
      onError,
      style: [style, { objectFit: fit }],
    });
  },
};

export const { Image } = port;
