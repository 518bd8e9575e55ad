import { readFileSync } from 'node:fs';
import path from 'node:path';

export type Spot = readonly [lng: number, lat: number];

/** One island a line. Its numbers are thousandths of a degree, from each point to the next. */
const lines = readFileSync(path.join(__dirname, 'land.txt'), 'utf8').trim().split('\n');

/** The islands of the region as closed rings, made from Natural Earth's coastlines. */
export const islands: Spot[][] = lines.map((line) => {
  const steps = line.split(' ').map(Number);
  const ring: Spot[] = [];
  let [x, y] = [0, 0];
  for (let index = 0; index < steps.length; index += 2) {
    x += steps[index] ?? 0;
    y += steps[index + 1] ?? 0;
    ring.push([x / 1000, y / 1000]);
  }
  return ring[0] ? [...ring, ring[0]] : ring;
});

/** Whether a spot lies on an island: a line from there to the east then crosses the coast an odd number of times. */
const isInside = ([x, y]: Spot, ring: Spot[]) =>
  ring.filter(([ax, ay], index) => {
    const [bx, by] = ring[index + 1] ?? [ax, ay];
    return ay > y !== by > y && x < ax + ((y - ay) / (by - ay)) * (bx - ax);
  }).length %
    2 ===
  1;

export const isOnLand = (spot: Spot) => islands.some((ring) => isInside(spot, ring));
