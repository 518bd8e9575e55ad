/*
 * Generates a bent, turned street grid around each city's centre. It uses sines instead of random
 * numbers, so the same centre gives the same streets every time.
 */
import { cities } from './cities';
import { isOnLand, type Spot } from './land';

const BLOCK = 0.006;
const REACH = 18;

const rounded = (degrees: number) => Math.round(degrees * 10_000) / 10_000;

/** Invented side streets around a city's centre, so that a near view shows where one is moving. */
function streetsAround([lng, lat]: Spot): Spot[][] {
  const corner = (column: number, row: number): Spot => {
    const bend = (a: number, b: number) => 0.3 * Math.sin(a * 0.9 + b * 0.35);
    const [x, y] = [column + bend(row, column), row + bend(column, row)];
    // The factors 0.96 and 0.28 turn the grid by about 16 degrees without stretching it, since
    // their squares add up to 1.
    return [rounded(lng + BLOCK * (x * 0.96 - y * 0.28)), rounded(lat + BLOCK * (x * 0.28 + y * 0.96))];
  };
  const steps = Array.from({ length: 2 * REACH + 1 }, (_, index) => index - REACH);
  const isOpen = (column: number, row: number) => Math.sin(column * 12.9 + row * 78.2) > -0.75;
  // Each open corner starts two streets, and a street is dropped if either end is off land.
  return steps
    .flatMap((column) =>
      steps
        .filter((row) => Math.hypot(column, row) < REACH && isOpen(column, row))
        .flatMap((row) => [
          [corner(column, row), corner(column + 1, row)],
          [corner(column, row), corner(column, row + 1)],
        ]),
    )
    .filter((ends) => ends.every(isOnLand));
}

export const streets = (): Spot[][] => cities.flatMap(({ centre }) => streetsAround(centre));
