/*
 * Pins the order, the counts and the start indexes of the photo sections.
 */
import { photoSections } from './photoSections';

const image = (type: string, url: string) => ({ type, media: { id: url, url } });

test('the gallery and the viewer count photos alike', () => {
  const images = [
    image('interior', 'seats'),
    image('exterior', 'front'),
    image('engine', 'motor'),
    image('exterior', 'left'),
    image('exterior', 'rear'),
    image('interior', 'dashboard'),
  ];
  // The engine photo has no section and isn't counted: three exterior photos take places 0 to 2,
  // so the interior starts at 3.
  expect(photoSections(images)).toEqual([
    { title: 'exterior_title', photos: ['front', 'left', 'rear'], first: 0 },
    { title: 'interior_title', photos: ['seats', 'dashboard'], first: 3 },
  ]);
});

test('a car without photos keeps both titles', () => {
  expect(photoSections(undefined).map(({ title, photos }) => [title, photos.length])).toEqual([
    ['exterior_title', 0],
    ['interior_title', 0],
  ]);
});
