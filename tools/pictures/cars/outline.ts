import type { Body } from './bodies';
import type { Ball } from './space';

const CORNER = 0.2;

/** Both sides of a ball whose surface, not its middle, lies at `z`. */
export const pair = (x: number, y: number, z: number, radius: number): Ball[] => [
  [x, y, z - radius, radius],
  [x, y, radius - z, radius],
];

/** How far the car reaches to its front (1) or its back (-1). */
export const tip = ({ shell: outline }: Body, end: 1 | -1) =>
  Math.max(...outline.map(([x]) => x * end)) * end;

export const ground = (body: Body) => body.shell[0]?.[1] ?? 0.3;

export function shell(body: Body): Ball[] {
  const { shell: outline, width } = body;
  const middle = outline.reduce((sum, [, y]) => sum + y, 0) / outline.length;
  return outline.flatMap(([x, y, corner]) => {
    const radius = corner * 1.5;
    const atEnd = x > tip(body, 1) - 0.1 || x < tip(body, -1) + 0.1;
    const inwards = x - Math.sign(x) * radius;
    const level = y > middle ? y - radius : y + radius;
    if (!atEnd) return pair(inwards, level, width / 2, radius);
    return [
      ...pair(inwards, level, width / 2 - CORNER, radius),
      ...pair(inwards - Math.sign(x) * CORNER * 1.3, level, width / 2, radius),
    ];
  });
}

/** The cabin leans inwards towards the roof: half its width at a height. */
export const lean = ({ width, cabin }: Body, y: number) =>
  width / 2 - 0.03 - (0.24 * Math.max(0, y - cabin.belt)) / Math.sqrt(cabin.top - cabin.belt);

/** Where the front or back window stands at a height. */
export function edge({ cabin }: Body, end: 0 | 1, y: number) {
  const share = (y - cabin.belt) / (cabin.top - cabin.belt);
  return cabin.foot[end] + (cabin.roof[end] - cabin.foot[end]) * share;
}

export function cabin(body: Body): Ball[] {
  const { belt, top, foot, roof } = body.cabin;
  const crown = (roof[0] + roof[1]) / 2;
  return [
    ...pair(foot[1] - 0.1, belt - 0.04, lean(body, belt), 0.1),
    ...pair(foot[0] + 0.1, belt - 0.04, lean(body, belt), 0.1),
    ...pair(roof[1] - 0.14, top - 0.22, lean(body, top), 0.2),
    ...pair(roof[0] + 0.14, top - 0.22, lean(body, top), 0.2),
    ...pair(crown, top - 0.18, lean(body, top), 0.2),
  ];
}
