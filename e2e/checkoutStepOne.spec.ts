/*
 * Checks on the first step of the checkout that the total follows the latest insurance choice,
 * both when an older price arrives late and when a price fails to load.
 */
import { local } from 'App/base/time';
import { carNamed } from 'backend/car/seed';
import { expect, heading, press, startWithLink, test } from './fixtures';

const CHECK = 'POST /core/v1/booking/check-availability';

test('the total is that of the latest choice, however late an earlier price comes', async ({
  page,
  signIn,
  world,
}) => {
  const car = carNamed(world, 'X70');
  const noonIn = (days: number) => local().add(days, 'day').hour(12).startOf('hour').toISOString();
  const choose = (name: RegExp) => page.getByRole('radio', { name }).click();
  const shows = (total: number) =>
    expect(page.getByText(`RM${total} total`, { exact: true })).toBeVisible({ timeout: 10_000 });
  const checks = () => world.sent(CHECK).map(({ body }) => body);

  await signIn('aina@korvi.test');
  await startWithLink(page, {
    ...{ page: 'listing', id: car.uuid },
    ...{ startDate: noonIn(2), endDate: noonIn(4) },
  });
  await press(page, 'next');
  await expect(heading(page, 'Checkout')).toBeVisible();
  // Noon to noon from day 2 to day 4 makes two days; the preselected extra protection adds RM30.
  const rent = 2 * car.pricing.basePrice;
  await shows(rent + 30);
  expect(checks().at(-1)).toMatchObject({ insurancePackage: 'extra-protection', addons: [] });

  await choose(/Basic/);
  await shows(rent);
  const asked = checks().length;
  // The SCDW price comes two seconds late, after Basic has been chosen again.
  world.next(CHECK).delay(2000);
  const late = page.waitForResponse((answer) => !!answer.request().postData()?.includes('extra-protection'));
  await choose(/SCDW/);
  // Makes sure the delayed answer belongs to SCDW before the choice changes.
  await expect.poll(() => checks().length).toBe(asked + 1);
  await choose(/Basic/);
  await shows(rent);
  await late;
  // Looked at again once the late price is in.
  await shows(rent);

  world.next(CHECK).fail(500);
  await choose(/SCDW/);
  await expect(page.getByText('We could not update this price.')).toBeVisible();
  // The failed check must not alter the total.
  await shows(rent);
  await press(page, 'Try again');
  await shows(rent + 30);

  await press(page, 'next');
  await expect(page.getByText('Step 1/2')).toBeHidden();
});
