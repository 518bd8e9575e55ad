/*
 * Draws pictures from what their addresses say and serves them as SVG. `pictureRoute` takes the
 * name from the path and gives it to a `Draw`, which checks it and returns undefined when it
 * cannot be drawn. Car scenes, banners and collections share `scene` for the background and the
 * car. The last two take a typed `Scene` and words instead of a name, so they skip the checks that
 * names from requests go through.
 */
import { HOUR } from 'backend/base/clock';
import { found } from 'backend/base/refusal';
import { Content, open, type Route } from 'backend/base/route';
import { type CarBody, type CarView, car, drawCar } from 'tools/pictures/car';
import { bodies } from 'tools/pictures/cars/bodies';
import { backSeats, dashboard, frontSeats } from 'tools/pictures/cars/inside';
import { type Place, places } from 'tools/pictures/cars/places';
import { drawCity } from 'tools/pictures/cities';
import { holder, ktp, licenceIndonesia, licenceMalaysia, mykad } from 'tools/pictures/documents';
import { ink } from 'tools/pictures/palette';
import { person } from 'tools/pictures/person';
import { at, box, group, picture, shape } from 'tools/pictures/svg';
import { words } from 'tools/pictures/words';
import { type DocumentName, type InsideName, PAINTS, type Scene } from './addresses';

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
 * Takes the form that `PAINTS` has, six upper-case hex digits without "#", but not just the
 * colours listed there. The text goes into the drawing as a colour, so the pattern also limits
 * what a request can put there.
 */
const isPaint = (text: string | undefined): text is string => /^[0-9A-F]{6}$/.test(text ?? '');

type Draw = (name: string) => string | undefined;

const drawCarPicture: Draw = (name) => {
  // The order has to match `carPicture` in `addresses.ts`. A hyphen inside a part would shift
  // those after it, which is why views are written like "frontLeft".
  const [body, paint, viewName, place] = name.split('-');
  const view = VIEWS.find((known) => known === viewName);
  if (!isBody(body) || !isPaint(paint) || !view || !isPlace(place)) return undefined;
  return drawCar({ body, colour: `#${paint}`, view, place, raised: 28 });
};

const SHAPES = { wide: [686, 320], tall: [360, 520], square: [320, 320] } as const;

type Shape = keyof typeof SHAPES;

/** A car in a place. The backgrounds are 360 wide and 240 high, and their ground begins at 150. */
function scene(shape: Shape, place: Place, body: CarBody, colour: string, [x, y] = [0.5, 0.86]) {
  const [width, height] = SHAPES[shape];
  // The larger ratio makes the background cover the whole frame, and the overhang is split evenly.
  // For "wide", 686 / 360 = 1.91 beats 320 / 240 = 1.33, so the background becomes about 457 high
  // and loses some 69 at the top and at the bottom.
  const scale = Math.max(width / 360, height / 240);
  const background = group(
    `translate(${(width - 360 * scale) / 2} ${(height - 240 * scale) / 2}) scale(${scale})`,
    places[place],
  );
  // Here the smaller ratio wins, so the car stays within both limits: "wide" gives min(2.08, 1.37)
  // and is bound by height, "tall" gives min(1.09, 2.23) and is bound by width.
  const carScale = Math.min((width * 0.88) / 290, (height * 0.6) / 140);
  const look = { body, colour, view: 'frontLeft' } as const;
  // Kept as two pieces so that `drawBanner` can lay its panel between them.
  return [background, at(width * x, height * y, car(look), carScale)] as const;
}

const isShape = (name: string | undefined): name is Shape =>
  name !== undefined && Object.hasOwn(SHAPES, name);

const drawScene: Draw = (name) => {
  const [shape, place, body, paint] = name.split('-');
  if (!isShape(shape) || !isPlace(place) || !isBody(body) || !isPaint(paint)) return undefined;
  const [width, height] = SHAPES[shape];
  return picture(width, height, ...scene(shape, place, body, `#${paint}`));
};

/** The dark part of a banner, on which its words stand. */
const panel = shape('M0 0H360Q300 150 370 320H0Z', ink.deep);

export function drawBanner([place, body, paint]: Scene, lines: readonly string[]): string {
  // At 0.72 the car is centred at about x = 494, to the right of the panel, which ends at 370 or
  // before.
  const [background, vehicle] = scene('wide', place, body, `#${PAINTS[paint]}`, [0.72, 0.86]);
  const title = words(lines, { x: 32, y: 84, width: 282, size: 40, colour: ink.white });
  return picture(...SHAPES.wide, background, panel, vehicle, title);
}

export function drawCollection([place, body, paint]: Scene, name: string): string {
  const [width] = SHAPES.tall;
  // Splits at the last space only: "Trips by the sea" becomes "Trips by the" and "sea", and a
  // single word stays on one line.
  const lines = name.split(/ (?=\S+$)/);
  // The app lays a label over the lower end: the car stands above it.
  const views = scene('tall', place, body, `#${PAINTS[paint]}`, [0.5, 0.76]);
  const title = words(lines, { x: width / 2, y: 80, width: 300, size: 44, colour: ink.night, centred: true });
  return picture(...SHAPES.tall, ...views, title);
}

const insides: Record<InsideName, string> = { dashboard, frontSeats, backSeats };

const drawInside: Draw = (name) => (Object.hasOwn(insides, name) ? insides[name as InsideName] : undefined);

/**
 * SVG paints later elements over earlier ones, so the card has to follow the person to appear in
 * front.
 */
const selfie = [at(-26, -14, person(holder), 0.9), at(38, 26, mykad, 0.42)].join('');
const documents: Record<DocumentName, string> = {
  selfie,
  mykad,
  ktp,
  'licence-my': licenceMalaysia,
  'licence-id': licenceIndonesia,
};

/** A document as a photo shows it, lying on a table. */
const drawDocument: Draw = (name) =>
  Object.hasOwn(documents, name)
    ? picture(240, 160, box(0, 0, 240, 160, ink.mist), at(120, 80, documents[name as DocumentName], 1.2))
    : undefined;

/** Answers "/picture/car/….svg" for the kind "car", with what `draw` makes of the name. */
export const pictureRoute = (kind: string, draw: Draw): Route =>
  open('GET', `/picture/${kind}/:name`, ({ params }) => {
    const drawing = found(draw(params.name.replace(/\.svg$/, '')), 'Picture');
    return new Content('image/svg+xml', drawing, HOUR / 1000);
  });

/**
 * The kind "person" has its own route in `portraits.ts`, which imports `pictureRoute` from here;
 * listing it here would make the two modules import each other.
 */
export const pictureRoutes = [
  pictureRoute('car', drawCarPicture),
  pictureRoute('city', drawCity),
  pictureRoute('document', drawDocument),
  pictureRoute('inside', drawInside),
  pictureRoute('scene', drawScene),
];
