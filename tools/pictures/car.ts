import { bodies } from './cars/bodies';
import { drawBody } from './cars/draw';
import { drawMotorbike } from './cars/motorbike';
import { type Place, places } from './cars/places';
import { at, group, picture } from './svg';

export type CarBody = keyof typeof bodies | 'motorbike';

const VIEWS = {
  front: 0,
  frontLeft: 42,
  left: 90,
  rearLeft: 138,
  rear: 180,
  rearRight: 222,
  right: 270,
  frontRight: 318,
} as const;

export type CarView = keyof typeof VIEWS;

interface CarLook {
  body: CarBody;
  /** As #RRGGBB. */
  colour: string;
  /** A named view, or how far the car is turned: 0 shows its front, 90 its left side, 180 its back. */
  view: CarView | number;
}

/** The car alone, around 0,0 on the ground, about 270 long, to be put into a picture. */
export function car({ body, colour, view }: CarLook) {
  const turn = ((typeof view === 'number' ? view : VIEWS[view]) + 360) % 360;
  const draw = (angle: number) =>
    body === 'motorbike' ? drawMotorbike(colour, angle) : drawBody(bodies[body], colour, angle);
  return turn > 180 ? group('scale(-1 1)', draw(360 - turn)) : draw(turn);
}

/** How large a car stands in its picture. Seen from an end it is narrow and can come closer. */
function closeness({ body, view }: CarLook) {
  if (body === 'motorbike') return 1.15;
  if (view === 'front' || view === 'rear') return body === 'van' ? 1.3 : 1.45;
  return body === 'van' || body === 'pickup' ? 1 : 1.12;
}

interface Standing {
  place?: Place;
  /** How far up the ground begins and the car stands: cards cut off the lower edge, or lay labels on it. */
  raised?: number;
}

/** A whole picture of a car where it stands, 360 x 240. */
export function drawCar({ place = 'street', raised = 0, ...look }: CarLook & Standing) {
  const share = raised / 240;
  const background = raised
    ? group(`translate(0 ${-raised}) scale(1 ${1 + share})`, places[place])
    : places[place];
  return picture(360, 240, background, at(180, 196 - raised, car(look), closeness(look) * (1 - share)));
}
