/** How a photo lies in its window: enlarged, and moved away from the middle. */
export interface Placement {
  scale: number;
  x: number;
  y: number;
}

export interface Point {
  x: number;
  y: number;
}

interface Size {
  width: number;
  height: number;
}

export const WHOLE: Placement = { scale: 1, x: 0, y: 0 };

const LARGEST = 4;
const DOUBLE_TAP = 2.5;

const clamp = (value: number, most: number) => Math.min(Math.max(value, -most), most);

/** Keeps the enlargement within its limits, and the edges of an enlarged photo outside its window. */
export function limitPlacement({ scale, x, y }: Placement, { width, height }: Size): Placement {
  const size = Math.min(Math.max(scale, 1), LARGEST);
  return { scale: size, x: clamp(x, (width * (size - 1)) / 2), y: clamp(y, (height * (size - 1)) / 2) };
}

/** What lies between the two fingers stays between them. Fingers are measured from the middle of the window. */
export function placeAfterPinch(start: Placement, before: [Point, Point], now: [Point, Point]): Placement {
  const apart = ([a, b]: [Point, Point]) => Math.max(Math.hypot(a.x - b.x, a.y - b.y), 1);
  const middle = ([a, b]: [Point, Point]) => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
  const scale = Math.min(Math.max((start.scale * apart(now)) / apart(before), 1), LARGEST);
  const [from, to] = [middle(before), middle(now)];
  const grown = scale / start.scale;
  return { scale, x: to.x - (from.x - start.x) * grown, y: to.y - (from.y - start.y) * grown };
}

export const placeAfterDoubleTap = ({ scale }: Placement, at: Point): Placement =>
  scale > 1 ? WHOLE : { scale: DOUBLE_TAP, x: at.x * (1 - DOUBLE_TAP), y: at.y * (1 - DOUBLE_TAP) };

/** Position of the photo that a swipe ends at; `speed` in points a millisecond. */
export function indexAfterSwipe(
  index: number,
  count: number,
  distance: number,
  speed: number,
  width: number,
) {
  const turns = Math.abs(distance) > width / 3 || (Math.abs(speed) > 0.3 && distance * speed > 0);
  return Math.min(Math.max(index - (turns ? Math.sign(distance) : 0), 0), count - 1);
}
