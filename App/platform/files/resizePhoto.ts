import { fitInside } from './fitInside';
import type { FilesPort, PhotoError } from './types';

async function decode(uri: string): Promise<HTMLImageElement> {
  const image = new Image();
  image.src = uri;
  try {
    await image.decode();
  } catch {
    throw new Error('The photo could not be read');
  }
  return image;
}

/** How light a black point may be when it is read back, from 0 to 255. Some browsers change colours by a little, which nobody sees. */
const FAR_FROM_BLACK = 15;

/**
 * Draws a black square and reads it back. Some browsers, such as Tor's, give web pages random colours in place of what they have
 * drawn, so that no page can recognise people by it. There this function throws: the member would send coloured stripes as a photo.
 */
function checkDrawings(): void {
  const context = document.createElement('canvas').getContext('2d');
  context?.fillRect(0, 0, 4, 4);
  const colours = context?.getImageData(0, 0, 4, 4).data ?? [];
  if (!colours.some((value, index) => index % 4 < 3 && value > FAR_FROM_BLACK)) return;
  throw Object.assign<Error, Partial<PhotoError>>(new Error('The browser hides drawings'), {
    isHidden: true,
  });
}

/** Reads the photo by an image element, which turns it the right way up. */
export const resizePhoto: FilesPort['resizePhoto'] = async (
  uri,
  { quality, type = 'image/jpeg', ...box },
) => {
  checkDrawings();
  const image = await decode(uri);
  const { width, height } = fitInside({ width: image.naturalWidth, height: image.naturalHeight }, box);
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The photo could not be drawn');
  if (type === 'image/jpeg') {
    // It has no transparency: what is clear would turn black.
    context.fillStyle = '#fff';
    context.fillRect(0, 0, width, height);
  }
  context.drawImage(image, 0, 0, width, height);
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, quality / 100));
  if (!blob) throw new Error('The photo could not be written');
  const resized = URL.createObjectURL(blob);
  return { uri: resized, type, name: `${resized.split('/').at(-1)}.${type.replace('image/', '')}` };
};
