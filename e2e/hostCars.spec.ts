/*
 * Changes a host's car through the app while saves fail or another device changes the same car.
 * The other device is played by calls that `world.as` makes to the same listing endpoint while the
 * page is open. What counts in the end is what the backend holds: neither side's change may undo
 * the other's, and a failed save must be visible and repeatable.
 */
import { local } from 'App/base/time';
import type { Page } from '@playwright/test';
import { carNamed } from 'backend/car/seed';
import { hostListingRecord } from 'backend/host/listings';
import { bookings } from 'backend/rentals/bookings';
import { button, expect, leaveAndReturn, openTab, press, tab, test } from './fixtures';

const FARID = 'farid@korvi.test';

/**
 * Ends on the car's own page. `name` is a pattern because the button's label goes on after the
 * name of the car.
 */
async function openCar(page: Page, name: RegExp) {
  await page.goto('/');
  await openTab(page, 'HOST');
  await press(page, 'My cars');
  await button(page, name).click();
}

test('days that the host takes away on two devices are all gone', async ({ page, signIn, world }) => {
  await signIn(FARID);
  const car = carNamed(world, 'City');
  // Without bookings, none of the days used below can be taken.
  bookings(world).length = 0;
  await openCar(page, /^Honda City/);
  await press(page, 'Preferences');
  await press(page, 'Edit Availability');
  // Next month's days lie ahead whatever today's date is.
  await press(page, 'Next >');
  // Pressing 14 and then 16 selects the whole range, so 15 goes too although it is never pressed.
  await press(page, /^14 .*, Available$/);
  await press(page, /^16 /);
  await press(page, 'Remove Availability');
  const nextMonth = local(world.clock.now()).add(1, 'month');
  const [here, there] = [15, 20].map((day) => nextMonth.date(day).format('YYYY-MM-DD'));
  const offered = () => hostListingRecord(world, car).availableDates;
  // The other device gives up day 20 only and still offers day 15. The page loaded its days before
  // this, so a save that sent its old list would bring day 20 back.
  const availability = offered().filter((day) => day !== there);
  await world.as(car.host)(`PATCH /core/v1/listings/${car.uuid}`, { availability });
  // Queued after the other device's call, which uses the same route, so that it is the page's save
  // that fails.
  world.next(`PATCH /core/v1/listings/${car.uuid}`).fail(500);
  await press(page, 'SAVE');
  await expect(page.getByText('Your change has not been saved')).toBeVisible();
  await press(page, 'SAVE');
  await expect(button(page, 'Edit Availability')).toBeVisible();
  expect(offered().filter((day) => day === here || day === there)).toEqual([]);
});

test('a feature that the host adds here leaves those that were changed on another device', async ({
  page,
  signIn,
  world,
}) => {
  await signIn(FARID);
  const car = carNamed(world, 'City');
  car.features = ['trans-auto', 'card-tng'];
  await openCar(page, /^Honda City/);
  await press(page, 'Customise car');
  await press(page, /^Car details/);
  // The other device swaps 'card-tng' for 'pet-fr' after the page has loaded. Had the page saved
  // its old list plus the new feature, 'card-tng' would return and 'pet-fr' would be lost.
  const features = ['trans-auto', 'pet-fr'];
  await world.as(car.host)(`PATCH /core/v1/listings/${car.uuid}`, { features });
  await page.getByRole('checkbox', { name: 'Aux' }).click();
  await expect(page.getByText('Updated Successfully')).toBeVisible();
  expect(carNamed(world, 'City').features).toEqual([...features, 'connect-aux']);
});

test('a switch whose change fails shows again what is saved', async ({ page, signIn, world }) => {
  await signIn(FARID);
  const car = carNamed(world, 'City');
  await openCar(page, /^Honda City/);
  await press(page, 'Preferences');
  await openTab(page, 'Settings');
  const instant = page.getByRole('switch', { name: 'Enable instant booking' });
  world.next(`PATCH /core/v1/listings/${car.uuid}`).fail(500);
  await instant.click();
  // Waiting for the message first makes sure that the switch is examined after the failure, not
  // before it.
  await expect(page.getByText('Your change has not been saved')).toBeVisible();
  await expect(instant).toHaveAttribute('aria-checked', 'false');
});

test('a description is saved on the way out of page and app, and offered again after a failure', async ({
  page,
  signIn,
  world,
}) => {
  await signIn(FARID);
  const car = carNamed(world, 'City');
  await openCar(page, /^Honda City/);
  await press(page, 'Customise car');
  await press(page, /^Description/);
  await page.getByRole('textbox').last().fill('Now with a roof box');
  world.next(`PATCH /core/v1/listings/${car.uuid}`).fail(500);
  // Leaving the page is what triggers the save; no button is pressed for it.
  await page.goBack();
  await expect(page.getByText('Your change has not been saved')).toBeVisible();
  await press(page, /^Description/);
  // The backend refused this text, so it can only come from what the app kept. Going back again
  // then saves it without retyping.
  await expect(page.getByRole('textbox').last()).toHaveValue('Now with a roof box');
  await page.goBack();
  await expect(page.getByText('Updated Successfully')).toBeVisible();
  const description = () => carNamed(world, 'City').description;
  expect(description()).toBe('Now with a roof box');

  await press(page, /^Description/);
  await page.getByRole('textbox').last().fill('The roof box is gone');
  await leaveAndReturn(page);
  // Nothing on the screen marks the end of this save, so the backend is asked repeatedly until the
  // text is there.
  await expect.poll(description).toBe('The roof box is gone');
});

test('a request that is answered moves to the next tab of the car', async ({ page, signIn }) => {
  await signIn(FARID);
  await openCar(page, /^Perodua Myvi/);
  await press(page, /^Bookings/);
  await expect(tab(page, 'New (1)')).toBeVisible();
  await press(page, 'ACCEPT');
  await press(page, 'CONFIRM');
  await expect(tab(page, 'New (0)')).toBeVisible();
});
