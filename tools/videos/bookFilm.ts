/*
 * Draws a film in which a phone slides in, a car is picked from its list, and that car drives up
 * to the guest. A frame is worked out from the second alone, with nothing kept from the one
 * before. The times in `screen`, `finger`, `done` and `draw` are set against each other, so moving
 * one step of the story means moving its counterparts too.
 */
import { type CarBody, car } from '../pictures/car';
import { places } from '../pictures/cars/places';
import { ink } from '../pictures/palette';
import { type PersonLook, person } from '../pictures/person';
import { at, box, circle, faded, inside, picture, roundedBox, turned } from '../pictures/svg';
import { phone, rightBadge, sparkle, text } from '../pictures/things';
import { between, type Film } from './film';

const guest: PersonLook = {
  skin: 'honey',
  hair: 'long',
  hairColour: '#3A2622',
  shirt: '#FF8C69',
  mood: 'laugh',
};

const OFFERS: readonly (readonly [body: CarBody, colour: string])[] = [
  ['suv', '#E5484D'],
  ['city', ink.yellow],
  ['mpv', ink.leaf],
  ['hatchback', ink.purple],
];

/**
 * Rows are 62 apart, so the hatchback, as the last, sits at 186. It has to stay last: the scroll
 * ends on it, and `choice` shows the same car.
 */
const offers = OFFERS.map(([body, colour], index) =>
  at(
    0,
    index * 62,
    box(-34, -30, 68, 56, ink.pale, { radius: 6 }) +
      at(0, 8, car({ body, colour, view: 'frontLeft' }), 0.2) +
      text(-26, 14, [34], ink.lilac),
  ),
).join('');

const choice = (pressed: boolean) =>
  at(0, 0, car({ body: 'hatchback', colour: ink.purple, view: 'front' }), 0.5) +
  text(-28, 12, [50, 34]) +
  box(-26, 40, 52, 18, pressed ? ink.amber : ink.yellow, { radius: 9 });

const screen = (second: number) => {
  // Scrolled to the end, the hatchback is at 186 - 34 - 128 = 24, inside the window from -74 to
  // 74. Before that it is at 152 and clipped away.
  const scrolled = between(second, [
    [1.1, 0],
    [2.3, -128],
  ]);
  // The page changes as the first press ends, and the button darkens during the second.
  const page = second < 2.8 ? at(0, -34 + scrolled, offers) : choice(second > 3.4);
  return inside(roundedBox(-40, -74, 80, 148, 5), page);
};

/** Where the finger is, and when it presses. */
const finger = (second: number) => {
  // Rises over the same seconds as the list scrolls, so that it seems to drag it. These are places
  // in the whole picture, not on the phone: they must follow if the phone is moved or resized.
  const y = between(second, [
    [1, 150],
    [2.3, 122],
    [2.9, 122],
    [3.3, 136],
  ]);
  const shown = between(second, [
    [0.9, 0],
    [1.1, 0.55],
    [3.7, 0.55],
    [3.9, 0],
  ]);
  const pressing = (second > 2.5 && second < 2.8) || (second > 3.3 && second < 3.6);
  return faded(shown, circle(188, y, pressing ? 8 : 11, ink.night));
};

const done = (second: number) => {
  // Grows past its final size and settles back, which gives it a small bounce.
  const size = between(second, [
    [3.6, 0],
    [3.85, 2.4],
    [4, 2],
    [4.7, 2],
    [4.8, 0],
  ]);
  return size > 0 ? at(180, 84, rightBadge(), size) : '';
};

/** The guest chooses a car on the phone, and it drives up. */
export const bookFilm: Film = {
  name: 'book-compressed',
  seconds: 7,
  width: 360,
  height: 180,
  draw: (second) => {
    const phoneX = between(second, [
      [0.3, 282],
      [0.9, 180],
    ]);
    const phoneY = between(second, [
      [4.5, 94],
      [5.1, 290],
    ]);
    const tilt = between(second, [
      [0.3, 10],
      [0.9, 0],
    ]);
    // Comes to rest at -120, past the -110 where the car is left out below. The other tables also
    // run beyond their limits, so that things are dropped only near the end of their way.
    const before = between(second, [
      [0.2, 96],
      [1, -120],
    ]);
    const arriving = between(second, [
      [4.8, 520],
      [5.9, 226],
    ]);
    const greeting = between(second, [
      [5.3, 250],
      [5.9, 102],
    ]);
    const glitter = between(second, [
      [5.8, 0],
      [6.1, 1.6],
      [6.6, 1],
    ]);
    const hatchback = car({ body: 'hatchback', colour: ink.purple, view: 'frontLeft' });
    return picture(
      360,
      180,
      at(0, -20, places.beach),
      before > -110 ? at(before, 150, hatchback, 0.68) : '',
      arriving < 500 ? at(arriving, 154, hatchback, 0.84) : '',
      greeting < 240 ? at(66, greeting, person(guest), 0.86) : '',
      glitter > 0 ? at(150, 46, sparkle(ink.white), glitter) + at(318, 60, sparkle(ink.yellow), glitter) : '',
      phoneY < 280 ? at(phoneX, phoneY, turned(tilt, phone(screen(second))), 0.9) : '',
      finger(second),
      done(second),
    );
  },
};
