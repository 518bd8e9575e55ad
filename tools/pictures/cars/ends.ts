/*
 * Draws what sits on the two ends of a car: lamps, plates and the panels around them. Places are
 * reckoned from the tip of the body and half its width, so the same code fits every body. The
 * functions give lists of shapes in painting order, which `drawBody` cuts off at the body's
 * outline. It also decides which end is in view.
 */
import { darker, lighter } from '../palette';
import { shape } from '../svg';
import type { Body } from './bodies';
import { ground, pair, tip } from './outline';
import type { Ball, Camera } from './space';

/**
 * `x` is set slightly outside the tip by the callers: forwards at the front, backwards at the
 * rear.
 */
const plate = (see: Camera, x: number, y: number) =>
  shape(see.around([...pair(x, y - 0.05, 0.26, 0.015), ...pair(x, y + 0.05, 0.26, 0.015)]), '#2B2B33');

/** A pair of lamps around the corners of one end. The far one ends at the corner: its side is out of sight. */
export function lamps(see: Camera, body: Body, end: 1 | -1, turn: number, [colour, rim]: [string, string]) {
  // `end` is 1 or -1, so taking `end` times a length from `x` leads towards the car's middle at
  // either end.
  const x = tip(body, end);
  const half = body.width / 2;
  const height = body.lamps[end === 1 ? 0 : 1];
  // `turn` is in radians here. Seen from the side this is false, and just the near lamp is drawn.
  const facing = Math.abs(Math.cos(turn)) > 0.1;
  // `grow` enlarges each point of the lamp: the larger copy, painted first, leaves a rim of 0.025
  // around the lamp.
  const lamp = (at: 1 | -1, grow: number) => {
    const flat: Ball[] = [
      [x - end * 0.04, height, at * (half - 0.46), 0.045 + grow],
      [x - end * 0.05, height + 0.01, at * (half - 0.22), 0.08 + grow],
    ];
    const round: Ball = [x - end * 0.27, height + 0.03, at * (half - 0.01), 0.06 + grow];
    const wrap: Ball = [x - end * 0.16, height + 0.02, at * (half - 0.06), 0.07 + grow];
    // The far lamp keeps its round corner while the sine is at most 0.2, so at 0 both lamps look
    // alike; at 42 degrees the sine is 0.67 and the corner is left out.
    const shown =
      at === 1 ? [...(facing ? flat : [wrap]), round] : [...flat, ...(Math.sin(turn) > 0.2 ? [] : [round])];
    return see.around(shown);
  };
  const seen = facing ? ([-1, 1] as const) : ([1] as const);
  return [
    shape(seen.map((at) => lamp(at, 0.025)).join(''), rim),
    shape(seen.map((at) => lamp(at, 0)).join(''), colour),
  ];
}

export function frontFace(see: Camera, body: Body, paint: string) {
  const x = tip(body, 1);
  const half = body.width / 2;
  const lamp = body.lamps[0];
  // The third and fourth corners of the shell; the defaults are there for the type. On the city
  // car the light panel runs from 1.68 - 0.2 = 1.48 back to 1.05 + 0.26 = 1.31.
  const [, , nose = [0, 0], bonnet = [0, 0]] = body.shell;
  const low = ground(body) + 0.12;
  // The two dark strips share one shape: one between the lamps, the other low on the bumper, with
  // the plate above it.
  return [
    shape(
      see.around([
        ...pair(nose[0] - 0.2, nose[1] - 0.02, half - 0.16, 0.06),
        ...pair(bonnet[0] + 0.26, bonnet[1] - 0.02, half - 0.2, 0.04),
      ]),
      lighter(paint, 0.16),
    ),
    shape(
      see.around([...pair(x, lamp - 0.02, half - 0.52, 0.05), ...pair(x, lamp - 0.1, half - 0.56, 0.05)]) +
        see.around([...pair(x, low, half - 0.3, 0.06), ...pair(x, low + 0.05, half - 0.34, 0.05)]),
      darker(paint, 0.6),
    ),
    plate(see, x + 0.02, low + 0.1),
  ];
}

/**
 * The plate hangs from the height of the lamps, 0.2 below them, whereas at the front it is
 * measured from the ground clearance.
 */
export function rearFace(see: Camera, body: Body, paint: string) {
  const x = tip(body, -1);
  const half = body.width / 2;
  const lamp = body.lamps[1];
  const low = ground(body) + 0.1;
  return [
    shape(
      see.around([...pair(x, low, half - 0.3, 0.06), ...pair(x, low + 0.04, half - 0.3, 0.06)]),
      darker(paint, 0.6),
    ),
    plate(see, x - 0.01, lamp - 0.2),
  ];
}
