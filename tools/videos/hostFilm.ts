/*
 * Draws a film in which a host's key flies to a car, the car leaves, coins pile up, and the car
 * returns. The parts share no state and meet only through their times: the key lands at 1.7, the
 * car starts at 1.8, and the key is back in hand once the car has stopped at 5.9.
 */
import { car } from '../pictures/car';
import { places } from '../pictures/cars/places';
import { arm, type PersonLook, person } from '../pictures/person';
import { at, box, picture, turned } from '../pictures/svg';
import { coin, key, sparkle } from '../pictures/things';
import { between, type Film } from './film';

const host: PersonLook = { skin: 'tan', hair: 'parted', shirt: '#FFA100', mood: 'laugh' };

const HOME = 250;
/**
 * Beyond the right edge of the picture. The car is drawn only while `x` is below this, so it is
 * left out from 2.7 to 4.9.
 */
const GONE = 480;

/** The key goes to the guest's car and comes home with it. */
const keyInHand = (second: number) => second < 1 || second > 5.9;

const flyingKey = (second: number) => {
  // The lower bound meets that of `keyInHand`: at second 1 the key leaves the hand and is drawn
  // here instead, never twice.
  if (second < 1 || second > 1.7) return '';
  const x = between(second, [
    [1, 122],
    [1.7, 236],
  ]);
  // Half a sine wave lifts the key by 46 while it sinks steadily by 14. It starts at 88, the
  // height of the hand, is at 88 - 46 + 7 = 49 halfway, and lands at 102.
  const y = 88 - 46 * Math.sin(((second - 1) / 0.7) * Math.PI) + (second - 1) * 20;
  return at(x, y, turned(14 + (second - 1) * 500, key()), 1);
};

const evening = (second: number) =>
  between(second, [
    [2.6, 0],
    [3.4, 0.34],
    [4.3, 0.34],
    [5, 0],
  ]);

const DROPS = [2.7, 3, 3.3, 3.6, 3.9, 4.2];

/** Two piles grow where the car stood. */
const coins = (second: number) => {
  // Moves both piles to the left before the car comes back.
  const aside = between(second, [
    [4.5, 0],
    [5, -84],
  ]);
  return DROPS.map((start, index) => {
    if (second < start) return '';
    // Even coins go to the left pile and odd ones to the right, 9 higher for each pair. The last,
    // index 5, rests at 150 - 18 = 132.
    const rest = 150 - Math.floor(index / 2) * 9;
    const y = between(second, [
      [start, -20],
      [start + 0.35, rest],
    ]);
    return at(236 + (index % 2) * 34 + aside, y, coin(15));
  }).join('');
};

/** A car goes off with a guest, money comes in, and the car is back by the evening. */
export const hostFilm: Film = {
  name: 'host-compressed',
  seconds: 7,
  width: 360,
  height: 180,
  draw: (second) => {
    const x = between(second, [
      [1.8, HOME],
      [2.7, GONE],
      [4.9, GONE],
      [5.9, HOME + 26],
    ]);
    // Turns the car round while it is out of the picture.
    const view = second < 4 ? 'frontRight' : 'frontLeft';
    const glitter = between(second, [
      [5.9, 0],
      [6.2, 1.6],
      [6.7, 1],
    ]);
    // The dark box comes right after the house, so the evening dims the background but not the
    // car, the coins or the host.
    return picture(
      360,
      180,
      at(0, -22, places.house),
      box(0, 0, 360, 180, '#2A1A6B', { opacity: evening(second) }),
      x < GONE ? at(x, 150, car({ body: 'mpv', colour: '#F5F5FA', view }), 0.72) : '',
      coins(second),
      at(72, 92, person(host), 0.9),
      arm('M106 178Q126 150 122 112', [122, 106], host, 17),
      keyInHand(second) ? at(122, 88, turned(14, key()), 1.2) : '',
      flyingKey(second),
      glitter > 0 ? at(150, 40, sparkle(), glitter) + at(330, 50, sparkle(), glitter) : '',
    );
  },
};
