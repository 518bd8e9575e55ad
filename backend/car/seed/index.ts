/*
 * Fills a world with its cars and gives two members their first bookmarks, once the cars they
 * point to exist.
 */
import type { World } from 'backend/base/world';
import type { People } from 'backend/person/seed';
import { type ListedCar, listedCars } from '../cars';
import { addCar } from './addCar';
import { indonesianCars } from './indonesianCars';
import { malaysianCars } from './malaysianCars';
import { malaysianFleets } from './malaysianFleets';
import { seedUnlistedCars } from './unlistedCars';

/** The first car of that model which guests can find, for seeds and tests. */
export function carNamed(world: World, name: string): ListedCar {
  const car = listedCars(world).find(({ model }) => model.name === name);
  if (!car) throw new Error(`No ${name}`);
  return car;
}

export function seedCars(world: World, people: People): void {
  // Order matters: addCar derives id and number plate from how many cars there are already, so the
  // first gets 501 and the next 502.
  const malaysian = [...malaysianCars(people), ...malaysianFleets(people)].map((seed) => addCar(world, seed));
  const indonesian = indonesianCars(people).map((seed) => addCar(world, seed));
  seedUnlistedCars(world, people);
  // Skips the first car and takes the second to the fifth.
  people.aina.bookmarks = malaysian.slice(1, 5).map(({ uuid }) => uuid);
  people.putri.bookmarks = indonesian.slice(0, 3).map(({ uuid }) => uuid);
}
