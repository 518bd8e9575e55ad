/*
 * Checks how a mixed list of photos is split into sections, and where each section begins in the
 * viewer.
 */
import { photoSections, separatePhotoSections } from './photoSections';

const image = (type: string, url: string) => ({ type, media: { id: url, url } });

test('a photo opens at its own place in the viewer', () => {
  // The "engine" photo fits no section and is left out of the viewer as well.
  const images = [
    image('interior', 'seats'),
    image('exterior', 'front'),
    image('engine', 'motor'),
    image('exterior', 'left'),
    image('exterior', 'rear'),
    image('interior', 'dashboard'),
  ];
  const [exterior, interior] = [
    ['front', 'left', 'rear'],
    ['seats', 'dashboard'],
  ];
  const viewerPhotos = [...exterior, ...interior];
  // Three exterior photos come first in the joined list, so the interior begins at 3 and
  // "dashboard" stands at 4.
  expect(photoSections(images)).toEqual([
    { title: 'exterior_title', photos: exterior, viewerPhotos, viewerStart: 0 },
    { title: 'interior_title', photos: interior, viewerPhotos, viewerStart: 3 },
  ]);
  expect(separatePhotoSections(images)).toEqual([
    { title: 'exterior_title', photos: exterior, viewerPhotos: exterior, viewerStart: 0 },
    { title: 'interior_title', photos: interior, viewerPhotos: interior, viewerStart: 0 },
  ]);
});

test('the gallery of a car without photos shows both titles', () => {
  expect(photoSections(undefined).map(({ title, photos }) => [title, photos.length])).toEqual([
    ['exterior_title', 0],
    ['interior_title', 0],
  ]);
});
