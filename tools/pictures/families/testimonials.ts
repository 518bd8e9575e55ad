/*
 * Defines two sets of portraits, drawn once at load and looked up by name. Reviewers go through
 * `drawPerson` with a look and a plain backdrop colour, while hosts go through `hostPhoto`, which
 * also takes a place, a car body and a car colour.
 */
import { hostPhoto } from '../hostPhoto';
import { drawPerson } from '../person';

/**
 * `as const` keeps the four colours as read-only literals.
 */
const BACKDROPS = { lilac: '#E6DAFE', mint: '#BFE8E6', sand: '#FFE7C2', rose: '#FFD9D6' } as const;
/**
 * Short names let the entries below choose a backdrop in one word, and a misspelt one fails to
 * compile.
 */
const { lilac, mint, sand, rose } = BACKDROPS;

/**
 * Each backdrop is used three times, and no two neighbours in this order share one, so keep that
 * in mind when adding or moving an entry. Fields left out, such as `hairColour` or `mood`, are
 * left to `drawPerson`.
 */
export const reviews: Record<string, string> = {
  aina: drawPerson({ skin: 'honey', hair: 'hijab', hairColour: '#E58FA5', shirt: '#B4506B', backdrop: mint }),
  farhan: drawPerson({ skin: 'tan', hair: 'short', beard: 'full', shirt: '#109999', backdrop: sand }),
  jiahui: drawPerson({ skin: 'fair', hair: 'bob', glasses: true, shirt: '#8552F2', backdrop: rose }),
  priya: drawPerson({ skin: 'brown', hair: 'long', shirt: '#FFA100', mood: 'laugh', backdrop: lilac }),
  hakim: drawPerson({ skin: 'tan', hair: 'quiff', glasses: true, shirt: '#5F56BE', backdrop: mint }),
  melissa: drawPerson({
    skin: 'fair',
    hair: 'ponytail',
    hairColour: '#5A3A2E',
    shirt: '#4DB6A0',
    mood: 'laugh',
    backdrop: sand,
  }),
  weijie: drawPerson({ skin: 'fair', hair: 'parted', shirt: '#E5484D', backdrop: lilac }),
  nurul: drawPerson({
    skin: 'tan',
    hair: 'hijab',
    hairColour: '#5F56BE',
    shirt: '#3B3270',
    mood: 'laugh',
    backdrop: rose,
  }),
  kavitha: drawPerson({ skin: 'deep', hair: 'bun', shirt: '#FFE14D', backdrop: mint }),
  azlan: drawPerson({
    skin: 'honey',
    hair: 'songkok',
    hairColour: '#2B2B33',
    beard: 'moustache',
    shirt: '#109999',
    backdrop: lilac,
  }),
  daniel: drawPerson({ skin: 'brown', hair: 'curly', shirt: '#FF8C69', mood: 'laugh', backdrop: sand }),
  suraya: drawPerson({ skin: 'tan', hair: 'bob', hairColour: '#3A2622', shirt: '#109999', backdrop: rose }),
};

/** Hosts in Indonesia. Like the other hosts they fill a wide card with their name across it. */
export const indonesianHosts: Record<string, string> = {
  dewi: hostPhoto({ skin: 'honey', hair: 'long', shirt: '#7A2E4D' }, 'beach', 'mpv', '#F5F5FA'),
  rizky: hostPhoto({ skin: 'tan', hair: 'quiff', shirt: '#23456E' }, 'street', 'hatchback', '#E5484D'),
  wayan: hostPhoto(
    { skin: 'brown', hair: 'short', beard: 'moustache', shirt: '#2F5D50' },
    'beach',
    'suv',
    '#FFE14D',
  ),
};
