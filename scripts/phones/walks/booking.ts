import { carNamed } from '../../../backend/car/seed/index';
import type { Walk } from '../main';

/** A guest finds a car on the map, and books another one that a friend has sent, with a promo code typed in small letters. */
export const walk: Walk = async ({ logIn, press, type, wait, goBack, openLink, world }) => {
  await logIn('aina@korvi.test');
  await press(/^Klang Valley/);
  await press('Map');
  await press(/^Honda City 2023, RM/);
  await press(/^Honda City 2023, (?!RM)/);
  await wait('SELECT DATES');

  const car = carNamed(world, 'Myvi');
  // Nobody brings a car at night, so that no address is asked for.
  const night = (day: number) => world.clock.at('MY', day, 23);
  openLink({ page: 'listing', id: car.uuid, startDate: night(10), endDate: night(12) });
  await press('NEXT');
  await wait('Step 1/2');
  await press('NEXT');
  await wait('Step 2/2');
  await press('Select promo code');
  await type('Search or add promo code', 'genting');
  await wait('promo code] genting');
  await press('Add this promo code');
  await wait('Up to the highlands');
  await goBack();
  await wait('PAY');
};
