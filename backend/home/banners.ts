/*
 * Holds the banner campaigns and serves their records, pages and pictures. Each campaign is built
 * once from a scene and texts, and its id ties everything together: it names the record, the
 * picture address and the drawing. The home feed takes the banners of one country through
 * bannersIn, while the routes look a campaign up by id in any country.
 */
import type { BannerPage, CountryCode } from 'App/services/records';
import { found } from 'backend/base/refusal';
import { member } from 'backend/person/signIns';
import type { Scene } from 'backend/pictures/addresses';
import { drawBanner, pictureRoute } from 'backend/pictures/drawings';

/**
 * The texts are inserted unescaped, so they may carry markup such as bold, and special characters
 * must be written as HTML.
 */
const page = (picture: string, title: string, ...lines: string[]) => `<!doctype html>
<html><head><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<style>body{font:16px/1.5 sans-serif;color:#333;margin:16px}img{width:100%;border-radius:12px}h1{color:#5f56be;font-size:24px}</style></head>
<body><img src="${picture}" alt=""><h1>${title}</h1>${lines.map((line) => `<p>${line}</p>`).join('')}</body></html>`;

interface Campaign extends BannerPage {
  id: string;
  country: CountryCode;
  scene: Scene;
  /** On the picture, line by line. */
  words: readonly string[];
}

/**
 * The 'banner' in this address has to match the kind given to pictureRoute below, or the pictures
 * would not be found.
 */
const pictureOf = (id: string) => `/picture/banner/${id}.svg`;

/**
 * At least a title must follow the words; further texts become paragraphs of the page.
 */
const campaign = (
  country: CountryCode,
  id: string,
  scene: Scene,
  words: readonly string[],
  ...texts: readonly [title: string, ...lines: string[]]
): Campaign => ({
  country,
  id,
  scene,
  words,
  url: pictureOf(id),
  content: page(pictureOf(id), ...texts),
});

const banners: Campaign[] = [
  campaign(
    'MY',
    'weekend-away',
    ['beach', 'suv', 'purple'],
    ['Weekend away', '20% off'],
    'A weekend away, 20% off',
    'Book any car from Friday to Sunday and pay a fifth less.',
    'The discount is taken off at checkout with the code <b>WEEKEND20</b>.',
  ),
  campaign(
    'MY',
    'share-your-car',
    ['house', 'sedan', 'teal'],
    ['Share your car,', 'earn more'],
    'Your car can earn while it waits',
    'List your car this month and keep all of your first booking.',
    'Every trip is covered, from the first photo to the last.',
  ),
  campaign(
    'ID',
    'liburan-bali',
    ['beach', 'mpv', 'yellow'],
    ['Liburan di Bali', 'hemat 15%'],
    'Liburan di Bali, hemat 15%',
    'Sewa mobil minimal tiga hari dan bayar lebih hemat.',
    'Pakai kode <b>BALI15</b> saat checkout.',
  ),
];

/**
 * Copies just the three public fields, so country, scene and words do not end up in an answer.
 */
const bannerRecord = ({ id, url, content }: BannerPage): BannerPage => ({ id, url, content });

export const bannersIn = (wanted: CountryCode) =>
  banners.filter(({ country }) => country === wanted).map(bannerRecord);

const bannerNamed = (name: string) => banners.find(({ id }) => id === name);

export const bannerRoutes = [
  member('getBanner', 'GET', '/core/v1/banners/:id', ({ params }) =>
    bannerRecord(found(bannerNamed(params.id), 'Campaign')),
  ),
  pictureRoute('banner', (name) => {
    // An unknown name gives undefined instead of a drawing, whereas the record route passes its
    // lookup through found.
    const banner = bannerNamed(name);
    return banner && drawBanner(banner.scene, banner.words);
  }),
];
