/*
 * Draws pictures as SVG from a kind and a name. The kind selects a drawing function, and the name
 * either encodes the parts of the picture, separated by hyphens, or is the key of a banner,
 * collection, portrait, inside or document. Each function checks the name before drawing and
 * returns undefined for one it doesn't know, which draw passes on to its caller. Car scenes,
 * banners and collections share one routine that fits background and car to the frame.
 */
import { type CarBody, type CarView, car, drawCar } from 'tools/pictures/car';
import { bodies } from 'tools/pictures/cars/bodies';
import { backSeats, dashboard, frontSeats } from 'tools/pictures/cars/inside';
import { type Place, places } from 'tools/pictures/cars/places';
import { holder, ktp, licenceIndonesia, licenceMalaysia, mykad } from 'tools/pictures/documents';
import { ink } from 'tools/pictures/palette';
import { drawPerson, person } from 'tools/pictures/person';
import { at, box, group, picture, shape } from 'tools/pictures/svg';
import { words } from 'tools/pictures/words';
import { banners, collections } from './data/campaigns';
import { type DocumentName, type InsideName, PAINTS } from './pictures';

/**
 * Own keys only, so an inherited name such as 'toString' does not pass as a body. The motorbike is
 * accepted by name, apart from the keys of bodies.
 */
const isBody = (name: string | undefined): name is CarBody =>
  name !== undefined && (Object.hasOwn(bodies, name) || name === 'motorbike');
const isPlace = (name: string | undefined): name is Place =>
  name !== undefined && Object.hasOwn(places, name);
const VIEWS: CarView[] = [
  'front',
  'frontLeft',
  'left',
  'rearLeft',
  'rear',
  'rearRight',
  'right',
  'frontRight',
];
/**
 * Exactly six upper-case hex digits without the leading #, which the callers add: 'FFA100' passes,
 * 'ffa100' does not.
 */
const isPaint = (text: string | undefined): text is string => /^[0-9A-F]{6}$/.test(text ?? '');

type Draw = (name: string) => string | undefined;

const drawCarPicture: Draw = (name) => {
  // A name reads like 'sedan-FFA100-frontLeft-street'. Parts that are missing come out as
  // undefined, which the checks below refuse.
  const [body, paint, viewName, place] = name.split('-');
  const view = VIEWS.find((known) => known === viewName);
  if (!isBody(body) || !isPaint(paint) || !view || !isPlace(place)) return undefined;
  return drawCar({ body, colour: `#${paint}`, view, place, raised: 28 });
};

const SHAPES = { wide: [686, 320], tall: [360, 520], square: [320, 320] } as const;

type Shape = keyof typeof SHAPES;

/** The backgrounds are drawn 360 wide and 240 high, with the ground from 150 down. */
function scene(shape: Shape, place: Place, body: CarBody, colour: string, [x, y] = [0.5, 0.86]) {
  const [width, height] = SHAPES[shape];
  // The larger ratio makes the background cover the whole frame, and the overflow is split evenly
  // between both sides. For wide, 686 / 360 = 1.91 beats 320 / 240 = 1.33, so the height becomes
  // about 457 and some 69 units are cut off at top and bottom.
  const scale = Math.max(width / 360, height / 240);
  const background = group(
    `translate(${(width - 360 * scale) / 2} ${(height - 240 * scale) / 2}) scale(${scale})`,
    places[place],
  );
  // The smaller ratio keeps the car within 88% of the width and 60% of the height. In wide the
  // height decides (1.37 against 2.08), in tall the width (1.09 against 2.23).
  const carScale = Math.min((width * 0.88) / 290, (height * 0.6) / 140);
  const look = { body, colour, view: 'frontLeft' } as const;
  // The position is a fraction of the frame: 0.5 and 0.86 put the car at 343, 275.2 in wide.
  // Background and car are returned separately so that a caller can lay something between them.
  return [background, at(width * x, height * y, car(look), carScale)] as const;
}

const isShape = (name: string | undefined): name is Shape =>
  name !== undefined && Object.hasOwn(SHAPES, name);

const drawScene: Draw = (name) => {
  // The shape comes first here and the paint last, unlike in the name of a car picture.
  const [shape, place, body, paint] = name.split('-');
  if (!isShape(shape) || !isPlace(place) || !isBody(body) || !isPaint(paint)) return undefined;
  const [width, height] = SHAPES[shape];
  return picture(width, height, ...scene(shape, place, body, `#${paint}`));
};

/** Carries the words; the car stands before its edge. */
const panel = shape('M0 0H360Q300 150 370 320H0Z', ink.deep);

const drawBanner: Draw = (name) => {
  const banner = banners.find(({ id }) => id === name);
  if (!banner) return undefined;
  const [place, body, paint] = banner.scene;
  // The scene holds the name of a paint, so its hex value is looked up in PAINTS. The car moves to
  // 72% of the width, about 494 of 686, to leave the left side to the panel, which is drawn after
  // the background and before the car.
  const [background, vehicle] = scene('wide', place, body, `#${PAINTS[paint]}`, [0.72, 0.86]);
  const [width, height] = SHAPES.wide;
  const title = words(banner.words, { x: 32, y: 84, width: 282, size: 40, colour: ink.white });
  return picture(width, height, background, panel, vehicle, title);
};

const drawCollection: Draw = (name) => {
  const collection = collections.find(({ id }) => id === name);
  if (!collection) return undefined;
  const [place, body, paint] = collection.scene;
  const [width] = SHAPES.tall;
  // Splits at the last space only: 'Easy on the wallet' becomes 'Easy on the' and 'wallet'. A
  // title of one word stays on one line.
  const lines = collection.title.split(/ (?=\S+$)/);
  // Below the car the app lays a label.
  const views = scene('tall', place, body, `#${PAINTS[paint]}`, [0.5, 0.76]);
  const title = words(lines, { x: width / 2, y: 80, width: 300, size: 44, colour: ink.night, centred: true });
  return picture(...SHAPES.tall, ...views, title);
};

/** What the seeded members look like, by first name. */
const portraits: Record<string, Parameters<typeof drawPerson>[0]> = {
  aina: { skin: 'honey', hair: 'hijab', hairColour: '#8552F2', shirt: '#5F56BE' },
  putri: { skin: 'tan', hair: 'long', shirt: '#D94F4F' },
  farid: { skin: 'tan', hair: 'short', beard: 'full', shirt: '#109999' },
  ling: { skin: 'fair', hair: 'bob', glasses: true, shirt: '#F2C230' },
  kavitha: { skin: 'brown', hair: 'bun', shirt: '#E0719B' },
  agus: { skin: 'tan', hair: 'parted', beard: 'moustache', shirt: '#4A7BD8' },
  wayan: { skin: 'brown', hair: 'curly', mood: 'laugh', shirt: '#F0F0F5', backdrop: '#BFE8E6' },
  nurul: { skin: 'honey', hair: 'hijab', hairColour: '#109999', shirt: '#0B7A7A' },
  dewi: { skin: 'tan', hair: 'ponytail', shirt: '#8552F2' },
  hafiz: { skin: 'brown', hair: 'quiff', shirt: '#555577' },
  mei: { skin: 'fair', hair: 'long', glasses: true, shirt: '#63C2AE' },
  arjun: { skin: 'deep', hair: 'short', beard: 'full', glasses: true, shirt: '#FFA100' },
  ravi: { skin: 'deep', hair: 'quiff', beard: 'moustache', shirt: '#8552F2' },
  izzat: { skin: 'honey', hair: 'parted', glasses: true, shirt: '#63C2AE' },
  siti: { skin: 'honey', hair: 'hijab', hairColour: '#E0719B', shirt: '#B84A74' },
};

const drawPortrait: Draw = (name) => {
  // The own-key check keeps inherited names such as 'constructor' from being taken for a portrait.
  const look = Object.hasOwn(portraits, name) ? portraits[name] : undefined;
  return look && drawPerson(look);
};

const insides: Record<InsideName, string> = { dashboard, frontSeats, backSeats };

const drawInside: Draw = (name) => (Object.hasOwn(insides, name) ? insides[name as InsideName] : undefined);

/**
 * The card comes second in the list, so it is painted over the person.
 */
const selfie = [at(-26, -14, person(holder), 0.9), at(38, 26, mykad, 0.42)].join('');
/**
 * Some keys contain a hyphen, so drawDocument looks up the whole name instead of splitting it.
 */
const documents: Record<DocumentName, string> = {
  ...{ selfie, mykad, ktp },
  'licence-my': licenceMalaysia,
  'licence-id': licenceIndonesia,
};

/** A document as somebody photographed it on a table. */
const drawDocument: Draw = (name) =>
  Object.hasOwn(documents, name)
    ? picture(240, 160, box(0, 0, 240, 160, ink.mist), at(120, 80, documents[name as DocumentName], 1.2))
    : undefined;

/**
 * A new kind of picture needs an entry here, or draw returns undefined for it. The functions get
 * the name without its '.svg' ending: 'wide-beach-suv-FFA100.svg' reaches drawScene as
 * 'wide-beach-suv-FFA100'.
 */
const drawings = new Map<string, Draw>([
  ['banner', drawBanner],
  ['car', drawCarPicture],
  ['collection', drawCollection],
  ['document', drawDocument],
  ['inside', drawInside],
  ['person', drawPortrait],
  ['scene', drawScene],
]);

/** The picture that `pictures.ts` has named, as SVG. */
export const draw = (kind: string, name: string): string | undefined =>
  drawings.get(kind)?.(name.replace(/\.svg$/, ''));
