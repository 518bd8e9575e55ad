import { round } from '../svg';

/**
 * A small camera for drawing cars from any side. A car stands on the ground around 0,0,0: x runs to its front,
 * y upwards, z to its left, all in metres.
 */
export type Point = readonly [x: number, y: number, z: number];

/** A point with a radius. The outline around several of them is a shape with round corners. */
export type Ball = readonly [x: number, y: number, z: number, radius: number];

const METRE = 60;
const DISTANCE = 13;
const EYE = 0.9;
const TILT = 0.12;

export interface Camera {
  see(point: Point): { x: number; y: number; size: number };
  /** Sees the outline around all the balls as a path. */
  around(balls: readonly Ball[]): string;
  /** Sees points joined by lines as a path. */
  along(points: readonly Point[]): string;
  /** A transform for what is drawn flat on the side of the car: x to the front, y downwards, in hundredths. */
  onSide(point: Point): string;
}

interface Spot {
  x: number;
  y: number;
  ball: number;
  radius: number;
}

const STEPS = 32;

function rim({ x, y, size }: { x: number; y: number; size: number }, radius: number, ball: number): Spot[] {
  const r = radius * size;
  if (r < 0.3) return [{ x, y, ball, radius: 0 }];
  return Array.from({ length: STEPS }, (_, step) => {
    const angle = (step / STEPS) * 2 * Math.PI;
    return { x: x + r * Math.cos(angle), y: y + r * Math.sin(angle), ball, radius: r };
  });
}

function halfHull(spots: readonly Spot[]) {
  const hull: Spot[] = [];
  for (const spot of spots) {
    for (;;) {
      const b = hull.at(-1);
      const a = hull.at(-2);
      if (!a || !b || (b.x - a.x) * (spot.y - a.y) - (b.y - a.y) * (spot.x - a.x) > 0) break;
      hull.pop();
    }
    hull.push(spot);
  }
  return hull.slice(0, -1);
}

/** Spots that follow each other on one ball become one arc. */
function trace(hull: readonly Spot[]) {
  const turnsAt = hull.findIndex((spot, index) => spot.ball !== hull.at(index - 1)?.ball);
  const spots = [...hull.slice(turnsAt), ...hull.slice(0, turnsAt)];
  const steps = spots.map((spot, index) => {
    const place = `${round(spot.x)} ${round(spot.y)}`;
    if (index === 0) return `M${place}`;
    if (spots[index - 1]?.ball !== spot.ball) return `L${place}`;
    if (spots[index + 1]?.ball === spot.ball) return '';
    return `A${round(spot.radius)} ${round(spot.radius)} 0 0 1 ${place}`;
  });
  return `${steps.join('')}Z`;
}

/** `turn` 0 looks at the front, 90 at the left side, 180 at the back. */
export function camera(turn: number): Camera {
  const angle = (turn * Math.PI) / 180;
  const [sin, cos] = [Math.sin(angle), Math.cos(angle)];

  const see = ([x, y, z]: Point) => {
    const near = x * cos + z * sin;
    const size = (METRE * DISTANCE) / (DISTANCE - near);
    return { x: (z * cos - x * sin) * size, y: (EYE - y + near * TILT) * size - EYE * METRE, size };
  };

  return {
    see,
    around: (balls) => {
      const spots = balls.flatMap(([x, y, z, radius], ball) => rim(see([x, y, z]), radius, ball));
      spots.sort((a, b) => a.x - b.x || a.y - b.y);
      return trace([...halfHull(spots), ...halfHull(spots.reverse())]);
    },
    along: (points) =>
      points
        .map(see)
        .map(({ x, y }, index) => `${index ? 'L' : 'M'}${round(x)} ${round(y)}`)
        .join(''),
    onSide: ([x, y, z]) => {
      const middle = see([x, y, z]);
      const front = see([x + 0.1, y, z]);
      const down = see([x, y - 0.1, z]);
      const cell = [front.x - middle.x, front.y - middle.y, down.x - middle.x, down.y - middle.y].map(
        (value) => Math.round(value * 100) / 1000,
      );
      return `matrix(${cell.join(' ')} ${round(middle.x)} ${round(middle.y)})`;
    },
  };
}
