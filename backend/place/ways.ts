import { kilometresBetween } from './cities';

type Spot = readonly [lng: number, lat: number];

const STEPS = 60;
const CORNERS = 4;

/** A way as streets would make it: it turns a few times, and its spots lie equally far apart. */
export function wayBetween(from: Spot, to: Spot): Spot[] {
  const at = (share: number): Spot => {
    const block = Math.min(Math.floor(share * CORNERS), CORNERS - 1);
    const inBlock = share * CORNERS - block;
    const east = (block + Math.min(1, inBlock * 2)) / CORNERS;
    const north = (block + Math.max(0, inBlock * 2 - 1)) / CORNERS;
    return [from[0] + (to[0] - from[0]) * east, from[1] + (to[1] - from[1]) * north];
  };
  return Array.from({ length: STEPS + 1 }, (_, step) => at(step / STEPS));
}

/** The letters for one number in the format in which map services write lines. */
function lettersOf(value: number): string {
  let rest = value < 0 ? ~(value << 1) : value << 1;
  let letters = '';
  while (rest >= 32) {
    letters += String.fromCharCode((32 | (rest & 31)) + 63);
    rest >>= 5;
  }
  return letters + String.fromCharCode(rest + 63);
}

function writeLine(way: readonly Spot[]): string {
  let [x, y] = [0, 0];
  return way
    .map(([lng, lat]) => {
      const [east, north] = [Math.round(lng * 1e5), Math.round(lat * 1e5)];
      const letters = lettersOf(north - y) + lettersOf(east - x);
      [x, y] = [east, north];
      return letters;
    })
    .join('');
}

const MINUTES_A_KM = 2;

/** A way in the directions service's own form. */
export function directionsOf(way: readonly Spot[]) {
  const [start, end] = [way[0], way.at(-1)];
  const minutes = start && end ? Math.ceil(kilometresBetween(start, end) * 1.3 * MINUTES_A_KM) : 0;
  const duration = { text: minutes === 1 ? '1 min' : `${minutes} mins` };
  return { routes: [{ overview_polyline: { points: writeLine(way) }, legs: [{ duration }] }] };
}
