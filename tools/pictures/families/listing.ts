/*
 * Produces the pictures used around listing a car: sample documents on a desk, photo angles, an
 * inspection and banners for a tracker. Shared parts such as `tracker`, `waves` and `side` are
 * drawn around their own origin and then placed by the entries of `listing`. The photo angles are
 * built in a map of their own and spread into that same export, so callers find everything by one
 * flat name.
 */
import { car, drawCar } from '../car';
import { backSeats, boot, dashboard, frontSeats } from '../cars/inside';
import { grant, ownershipBook, roadTax, stnk } from '../documents';
import { ink, lighter } from '../palette';
import { arm, type PersonLook, person } from '../person';
import { at, box, circle, line, picture, turned } from '../svg';
import { blob, ground, phone, pin, sparkle } from '../things';

/**
 * The box fills the whole canvas before the content goes in. Callers place a document near the
 * middle themselves, for example at (100, 120) on a 200 by 240 desk, so changing a size here means
 * moving the document too.
 */
const desk = (width: number, height: number, ...content: string[]) =>
  picture(width, height, box(0, 0, width, height, '#DCD2F5', { radius: 8 }), ...content);

/**
 * `as const` keeps the type of `body` as the literal 'hatchback'; without it the type would widen
 * to string. The nine outside views spread this object, so one edit here changes the car in all of
 * them.
 */
const shown = { body: 'hatchback', colour: '#E5484D' } as const;

/**
 * `one` to `nine` show the outside of the same car, with `view` given either as a number or as a
 * name. `ten` to `fourteen` show the inside and take no car options. The keys become names in
 * `listing`, so renaming one changes what callers must ask for.
 */
const angles = {
  one: drawCar({ ...shown, view: 22, place: 'street' }),
  two: drawCar({ ...shown, view: 58, place: 'house' }),
  three: drawCar({ ...shown, view: 32, place: 'beach' }),
  four: drawCar({ ...shown, view: 302, place: 'carPark' }),
  five: drawCar({ ...shown, view: 'front', place: 'street' }),
  six: drawCar({ ...shown, view: 'left', place: 'beach' }),
  seven: drawCar({ ...shown, view: 'rear', place: 'house' }),
  eight: drawCar({ ...shown, view: 206, place: 'carPark' }),
  nine: drawCar({ ...shown, view: 238, place: 'street' }),
  ten: dashboard,
  eleven: frontSeats,
  twelve: backSeats,
  thirteen: boot(true),
  fourteen: boot(false),
};

/** Rings that a signal sends out upwards. */
const waves = (colour: string) =>
  line('M-11 -8A15 15 0 0 1 11 -8M-20 -17A28 28 0 0 1 20 -17M-29 -26A41 41 0 0 1 29 -26', colour, 4);

/**
 * Centred on its origin with its top at y -14. In `carGPS` the rings sit at y 78 and end at 70,
 * while the tracker sits at 92, so even at full size its top only reaches 78 and the rings stay
 * clear above it.
 */
const tracker =
  box(-20, -14, 40, 28, ink.night, { radius: 7 }) +
  circle(-8, 0, 4, ink.leaf) +
  line('M2 -4H12M2 4H12', '#8E84C8', 3);

/**
 * `inspect` passes this look to both `person` and `arm`, so that the separately drawn arm matches
 * the body.
 */
const inspector: PersonLook = { skin: 'tan', hair: 'hijab', hairColour: '#109999', shirt: '#3B3270' };

/** What a camera draws around its subject. */
const viewfinder = line(
  'M-66 -28V-40H-54M54 -40H66V-28M66 28V40H54M-54 40H-66V28',
  lighter(ink.purple, 0.4),
  3,
);

/** One side of the car, still to be photographed. */
const side = (x: number, y: number, view: 'front' | 'left' | 'rear' | 'right') =>
  at(
    x,
    y,
    box(-76, -50, 152, 100, ink.pale, { radius: 10 }) +
      at(0, 27, car({ body: 'hatchback', colour: ink.purple, view }), 0.49) +
      viewfinder,
  );

/**
 * The tiles of `inspectRef` are 152 by 100. Centres at x 80 and 240 give spans of 4 to 156 and 164
 * to 316, and centres at y 54 and 162 give 4 to 104 and 112 to 212. That leaves margins of 4 and
 * gaps of 8, so a change to the tile size in `side` needs new centres and a new canvas. In
 * `inspect` the phone comes after the arm so that it covers the end of it.
 */
export const listing: Record<string, string> = {
  carGrant: desk(200, 240, at(100, 120, grant, 1.08)),
  taxSample: desk(200, 200, at(100, 100, roadTax, 1.28)),
  indoRoadtaxSample: desk(227, 170, at(113.5, 85, turned(-3, stnk), 1)),
  newIndoRoadtaxSample: desk(227, 170, at(113.5, 85, stnk, 1.06)),
  ownershipBook: desk(200, 220, at(98, 110, ownershipBook, 1.16)),
  ...angles,
  carExt: picture(
    200,
    140,
    blob(100, 70, 192, 128),
    at(100, 108, car({ body: 'hatchback', colour: ink.purple, view: 'frontLeft' }), 0.68),
  ),
  inspect: picture(
    240,
    200,
    blob(120, 100, 230, 180),
    at(146, 160, car({ body: 'hatchback', colour: ink.yellow, view: 'frontRight' }), 0.7),
    at(56, 104, person(inspector), 0.72),
    arm('M40 168Q66 176 84 142', [86, 138], inspector, 15),
    at(
      92,
      122,
      turned(8, phone(at(0, 24, car({ body: 'hatchback', colour: ink.yellow, view: 'front' }), 0.56))),
      0.34,
    ),
    at(206, 54, sparkle(ink.amber), 1.3),
  ),
  inspectRef: picture(
    320,
    216,
    side(80, 54, 'front') + side(240, 54, 'left') + side(80, 162, 'rear') + side(240, 162, 'right'),
  ),
  carGPS: picture(
    240,
    200,
    blob(120, 104, 230, 176),
    at(120, 172, car({ body: 'suv', colour: ink.purple, view: 'left' }), 0.72),
    at(120, 78, waves(ink.teal)),
    at(120, 92, tracker, 0.9),
    at(34, 62, sparkle(), 1.3),
    at(208, 62, sparkle(ink.amber), 1.1),
  ),
  gpsTrackerBanner: picture(
    360,
    180,
    box(0, 0, 360, 180, ink.deep),
    line(
      'M-10 140L110 84L210 128L370 40M60 190L140 70L120 -10M250 190L214 126L250 -10',
      lighter(ink.deep, 0.2),
      12,
    ),
    at(214, 152, car({ body: 'suv', colour: ink.yellow, view: 'frontLeft' }), 0.82),
    at(290, 78, pin(ink.red), 1.1),
    at(214, 62, waves(ink.white)),
    at(214, 74, tracker, 0.8),
  ),
  hostTrackerBanner: picture(
    360,
    140,
    box(0, 0, 360, 140, ink.mist, { radius: 10 }),
    line('M14 112Q90 60 150 104T300 70', ink.white, 12),
    at(104, 112, car({ body: 'mpv', colour: ink.purple, view: 'frontLeft' }), 0.62),
    ground(234, 106, 30),
    at(234, 106, pin(ink.teal), 1.1),
    at(234, 30, waves(ink.teal), 0.6),
    circle(322, 70, 18, ink.purple),
    line('M317 61L326 70L317 79', ink.white, 4),
  ),
};
