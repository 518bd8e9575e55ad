/*
 * Draws a person from a `PersonLook` by stacking SVG fragments, the first at the bottom. `person`
 * paints the shoulders and neck, then `face`, which ends with the front of the hair; the back of
 * the hair goes below or above the shoulders depending on the style. All of it shares one origin,
 * the middle of the head, so that the parts fit without being moved.
 */
import { darker, ink, mix } from './palette';
import { type HairStyle, hairOf } from './people/hair';
import { at, box, circle, line, oval, picture, shape } from './svg';

export const skins = {
  fair: '#FAD7BD',
  honey: '#EFBF98',
  tan: '#DDA277',
  brown: '#BC7F55',
  deep: '#8F5B3C',
} as const;

/**
 * In `full` the second outline is cut out by the even-odd fill in `face`, which leaves skin around
 * the mouth.
 */
const beards = {
  none: '',
  moustache: 'M-11 12Q-5 7 0 9.500Q5 7 11 12Q5 14 0 12.500Q-5 14 -11 12Z',
  full: 'M-27 2Q-26 34 0 35T27 2Q24 14 12 11Q0 7 -12 11Q-24 14 -27 2ZM-8 17Q0 14 8 17Q0 23 -8 17Z',
} as const;

export interface PersonLook {
  skin: keyof typeof skins;
  hair: HairStyle;
  /** Of the hair, the hijab or the hat. */
  hairColour?: string;
  /**
   * Painted in `hairColour`, like the hair.
   */
  beard?: keyof typeof beards;
  glasses?: boolean;
  shirt?: string;
  mood?: 'smile' | 'laugh' | 'worried';
}

/**
 * Drawn once at load and reused for each face, since mouths don't depend on the look.
 */
const mouths = {
  smile: line('M-8 16Q0 23 8 16', '#A8473F', 2.6),
  laugh: shape('M-10 14H10Q8 26 0 26T-10 14Z', '#8E2F37') + shape('M-8 14H8L7 17.500H-7Z', ink.white),
  worried: line('M-7 20Q0 14 7 20', '#A8473F', 2.6),
};

const glasses =
  `<g fill="#FFFFFF" fill-opacity="0.25" stroke="#3B3A45" stroke-width="2"><circle cx="-11" cy="-1" r="8.5"/><circle cx="11" cy="-1" r="8.5"/></g>` +
  line('M-2.5 -2Q0 -4 2.5 -2M-19.5 -3L-27 -5M19.5 -3L27 -5', '#3B3A45', 2);

/** Skin in the shade stays warm. */
const shaded = (tone: string, share: number) => mix(tone, '#8A3B22', share);

/** A head around 0,0, about 60 wide and 76 high. */
function face({
  skin,
  hair,
  hairColour = '#2E2430',
  beard = 'none',
  glasses: wears,
  mood = 'smile',
}: PersonLook) {
  const tone = skins[skin];
  // With a hijab or songkok `hairColour` belongs to the headwear, so the brows get a fixed brown
  // instead of a shade of it.
  const brow = hair === 'hijab' || hair === 'songkok' ? '#3A2A2A' : darker(hairColour, 0.2);
  // The order matters: the head covers the inner halves of the ears, the mouth lies over the
  // beard, and the hair comes last to cover the top of the forehead.
  return [
    circle(-28, 2, 6, shaded(tone, 0.12)),
    circle(28, 2, 6, shaded(tone, 0.12)),
    shape('M-28 -6Q-28 -34 0 -34T28 -6Q28 33 0 33T-28 -6Z', tone),
    oval(-17, 10, 5, 3.4, '#F07F78', { opacity: 0.28 }),
    oval(17, 10, 5, 3.4, '#F07F78', { opacity: 0.28 }),
    beards[beard] && `<path fill="${hairColour}" fill-rule="evenodd" d="${beards[beard]}"/>`,
    oval(-11, -1, 2.6, 3.3, '#2E2430'),
    oval(11, -1, 2.6, 3.3, '#2E2430'),
    line(
      mood === 'worried' ? 'M-16 -8L-7 -11M16 -8L7 -11' : 'M-16 -9Q-11 -12.5 -7 -10M16 -9Q11 -12.5 7 -10',
      brow,
      2.2,
    ),
    line('M0 2Q3 7 -1 8', shaded(tone, 0.4), 2),
    mouths[mood],
    wears ? glasses : '',
    hairOf(hair).front(hairColour),
  ].join('');
}

/** Head and shoulders. The middle of the head is 0,0, the shoulders end 110 below it and are 120 wide. */
export function person(look: PersonLook) {
  // `face` gets `look` as it came and fills in the hair colour itself. Both defaults have to stay
  // equal, or the back and front of the hair would differ.
  const { skin, hair, hairColour = '#2E2430', shirt = ink.purple } = look;
  const tone = skins[skin];
  // A hijab falls over the shoulders, so its back part is painted after shirt and neck and takes
  // the place of the collar line. Other styles hang behind the shoulders and are painted first.
  const covered = hair === 'hijab';
  const back = hairOf(hair).back?.(hairColour) ?? '';
  return [
    covered ? '' : back,
    shape('M-60 110Q-60 62 -34 54L-12 46H12L34 54Q60 62 60 110Z', shirt),
    shape('M-13 46Q0 66 13 46L11 22H-11Z', shaded(tone, 0.2)),
    covered ? back : line('M-15 46Q0 70 15 46', darker(shirt, 0.2), 3),
    face(look),
  ].join('');
}

/** An arm along a path, with a hand at its end. */
export const arm = (d: string, [x, y]: [number, number], look: PersonLook, width = 20) =>
  line(d, darker(look.shirt ?? ink.purple, 0.1), width) + circle(x, y, width * 0.48, skins[look.skin]);

/** A portrait for profiles, 240 x 240. */
export const drawPerson = ({ backdrop = ink.mist, ...look }: PersonLook & { backdrop?: string }) =>
  picture(240, 240, box(0, 0, 240, 240, backdrop), at(120, 110, person(look), 1.6));
