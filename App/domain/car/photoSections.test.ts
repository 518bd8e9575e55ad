import { photoSections, sectionsApart } from './photoSections';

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
  const [exterior, interior] = [
    ['front', 'left', 'rear'],
    ['seats', 'dashboard'],
  ];
  const among = [...exterior, ...interior];
  expect(photoSections(images)).toEqual([
    { title: 'exterior_title', photos: exterior, among, first: 0 },
    { title: 'interior_title', photos: interior, among, first: 3 },
  ]);
  expect(sectionsApart(images)).toEqual([
    { title: 'exterior_title', photos: exterior, among: exterior, first: 0 },
    { title: 'interior_title', photos: interior, among: interior, first: 0 },
  ]);
});

test('a car without photos keeps both titles', () => {
  expect(photoSections(undefined).map(({ title, photos }) => [title, photos.length])).toEqual([
    ['exterior_title', 0],
    ['interior_title', 0],
  ]);
});
