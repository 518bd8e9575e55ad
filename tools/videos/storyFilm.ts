/*
 * Draws an endless drive towards the viewer while the day passes from morning to sunset. The car
 * only sways on the spot; the road marks and palms make the movement, each running from 0 to 1 and
 * starting again at the horizon. Sky, hills and sun are spread over `SECONDS`, whereas road,
 * clouds and swaying have fixed speeds and don't stretch with it.
 */
import { car } from '../pictures/car';
import { palm } from '../pictures/cars/places';
import { ink, lighter, mix } from '../pictures/palette';
import { type PersonLook, person } from '../pictures/person';
import { at, box, circle, line, oval, picture, shape } from '../pictures/svg';
import { cloud, sparkle } from '../pictures/things';
import { between, type Film } from './film';

const friends: readonly [PersonLook, PersonLook, PersonLook] = [
  { skin: 'honey', hair: 'long', hairColour: '#3A2622', shirt: '#FF8C69', mood: 'laugh' },
  { skin: 'brown', hair: 'curly', shirt: '#109999', mood: 'laugh' },
  { skin: 'tan', hair: 'hijab', hairColour: '#8552F2', shirt: '#5F56BE', mood: 'laugh' },
];

/**
 * The shapes in `road` have this height written into their paths, so change it there as well.
 */
const HORIZON = 276;
const SECONDS = 8;

/** Morning, noon, the warm end of the day. */
const SKIES = ['#BFE6F5', '#CFEFFB', '#FFD9A0', '#F7B7A3'] as const;

function skyAt(second: number): string {
  // Runs from 0 to 3 over the film. Second 4 gives 1.5, halfway between the second and third
  // colours.
  const along = (second / SECONDS) * (SKIES.length - 1);
  // Keeps a next colour in reach: at the very end `along` is 3, which becomes the last pair with a
  // share of 1.
  const from = Math.min(Math.floor(along), SKIES.length - 2);
  return mix(SKIES[from] ?? SKIES[0], SKIES[from + 1] ?? SKIES[0], along - from);
}

/** Things that stand beside the road come from the horizon and grow; `near` runs from 0 to 1. */
const beside = (near: number, side: 1 | -1) => {
  // The power makes things creep at the horizon and rush when near: at 0.5 a palm has covered only
  // about 0.19 of its way.
  const reach = near ** 2.4;
  return at(150 + side * (46 + 250 * reach), HORIZON + 6 + 120 * reach, palm(0, 0, 0.3 + 2.6 * reach));
};

/**
 * Four palms a quarter of a round apart, each taking two seconds. Sorting puts the far ones first,
 * so that nearer palms cover them. The side comes from `place`, not from the sorted position, or
 * palms would jump across the road.
 */
const roadside = (second: number) =>
  [0, 1, 2, 3]
    .map((place) => ({ place, near: (second / 2 + place / 4) % 1 }))
    .sort((a, b) => a.near - b.near)
    .map(({ place, near }) => beside(near, place % 2 ? 1 : -1))
    .join('');

const road = (second: number) => {
  const marks = [0, 1, 2, 3].map((place) => {
    const near = ((second * 0.9 + place / 4) % 1) ** 2.2;
    // Ends at 406, just below the picture, so a mark is out of sight when it starts again.
    const y = HORIZON + near * 130;
    return line(`M150 ${y.toFixed(1)}V${(y + 2 + near * 22).toFixed(1)}`, ink.white, 2 + near * 6, 0.8);
  });
  return (
    shape('M0 276H300V400H0Z', '#9AD5B6') +
    shape('M138 276H162L310 400H-10Z', lighter(ink.deep, 0.1)) +
    marks.join('')
  );
};

/** Around the middle of the car, on the ground. */
function travellers(second: number) {
  // The shifts keep the three from bobbing in step.
  const sing = (shift: number) => Math.sin(second * 6 + shift) * 3;
  // The friends come before the car, which covers their lower parts, and the middle one comes
  // after the other two.
  return (
    at(-46, -172 + sing(0), person(friends[0]), 0.68) +
    at(46, -172 + sing(2), person(friends[2]), 0.68) +
    at(0, -194 + sing(4), person(friends[1]), 0.74) +
    oval(0, 4, 120, 12, '#1E1440', { opacity: 0.2 }) +
    at(0, 0, car({ body: 'suv', colour: ink.yellow, view: 'front' }), 1.42)
  );
}

/** Three friends in a car, from the morning to the sunset. */
export const storyFilm: Film = {
  name: 'story-compressed',
  seconds: SECONDS,
  width: 300,
  height: 400,
  draw: (second) => {
    const bob = Math.sin(second * 9) * 1.6;
    const sway = Math.sin(second * 1.6) * 12;
    // Heights count downwards, so the sun is highest at 84, halfway through.
    const sun = between(second, [
      [0, 210],
      [SECONDS / 2, 84],
      [SECONDS, 190],
    ]);
    const warm = second / SECONDS;
    // Goes from back to front. The clouds wrap between -40 and 340, beyond both edges, and the
    // sparkle's size is held at 0.1 or more because the sine also turns negative.
    return picture(
      300,
      400,
      box(0, 0, 300, 400, skyAt(second)),
      circle(90 + second * 16, sun, 44, '#FFF3C9'),
      at(((second * 14 + 40) % 380) - 40, 70, cloud(), 0.9) +
        at(((second * 9 + 220) % 380) - 40, 120, cloud(), 0.6),
      shape('M0 230Q70 170 150 216T300 196V300H0Z', mix('#8FD0C0', '#E9A0A8', warm)),
      shape('M0 252Q90 208 170 244T300 232V320H0Z', mix('#63C2AE', '#B98BD9', warm)),
      road(second),
      roadside(second),
      at(150 + sway, 372 + bob, travellers(second), 0.86),
      at(60, 44, sparkle(ink.white), Math.max(0.1, 1.6 * Math.sin(second * 2))),
    );
  },
};
