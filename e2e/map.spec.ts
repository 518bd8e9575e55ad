/*
 * Places twelve cars close together around the browser's set position, then picks one on the map
 * by its price bubble and opens it. The records are changed before the app starts, so the first
 * load already shows them.
 */
import { cars, listedCars } from 'backend/car/cars';
import { button, expect, press, startWithLink, test } from './fixtures';

const CENTRE = { latitude: 3.139, longitude: 101.6869 };

test.use({ geolocation: CENTRE, permissions: ['geolocation'] });

test('finds one of many cars on the map, and opens it', async ({ page, signIn, world }) => {
  const shown = listedCars(world)
    .filter(({ country }) => country === 'MY')
    .slice(0, 12);
  for (const [index, car] of shown.entries()) {
    // Rows of three, 0.001 degrees apart: index 7 is in row 2, column 1, at 3.141 and 101.6879.
    car.location = {
      latitude: CENTRE.latitude + 0.001 * Math.floor(index / 3),
      longitude: CENTRE.longitude + 0.001 * (index % 3),
    };
    car.pricing = { ...car.pricing, basePrice: 180, slashedPrice: 150 };
  }
  // The array is emptied and refilled in place, so whoever holds it sees just these cars.
  cars(world).splice(0, Number.POSITIVE_INFINITY, ...shown);
  const uuid = shown.find(({ model }) => model.name === 'Myvi')?.uuid;
  await signIn('aina@korvi.test');
  await startWithLink(page, { page: 'home' });
  await press(page, 'Map');
  const bubble = button(page, 'Perodua Myvi 2022, RM150');
  const bubbles = page.getByRole('button', { name: /, RM150$/ });
  await press(page, '12 cars');
  await expect(bubbles).toHaveCount(12);

  await bubble.click();
  const card = button(page, 'Perodua Myvi 2022');
  await expect(card).toContainText(/RM180.*RM150/);
  await page.mouse.click(20, 300);
  await expect(card).toBeHidden();
  await bubble.click();
  await card.click();
  // Exactly one request for the car shows that the tap opened it once.
  await expect.poll(() => world.sent(`GET /core/v1/listings/${uuid}`).length).toBe(1);
});
