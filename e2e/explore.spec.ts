/*
 * Searches for cars by place and filter, and reads the queries that the test server received, so
 * that place, filter and page number are checked where they arrive as well as on the screen. One
 * test goes from the browser's position to a chosen place, a filter and a second page that fails
 * once. The other lets the position arrive after a place has been chosen.
 */
import { button, expect, heading, press, test } from './fixtures';

const EXPLORE = 'GET /core/v1/explore';

test.use({ geolocation: { latitude: 3.139, longitude: 101.6869 }, permissions: ['geolocation'] });

test('looks around by place and filter, pages on, and asks again for what did not come', async ({
  page,
  signIn,
  world,
}) => {
  const last = () => world.sent(EXPLORE).at(-1)?.query;
  await signIn('aina@korvi.test');
  await page.goto('/');
  await press(page, 'Search for a location');
  const places = page.getByRole('dialog');
  await places.getByRole('textbox').fill('gurney');
  expect(last()).toMatchObject({ page: '1', lat: '3.139', lng: '101.6869', radius: '10000000' });
  await press(page, /^Gurney Plaza/);
  await expect(heading(page, '25 search results')).toBeVisible();
  expect(last()).toMatchObject({ page: '1', lat: '5.4373' });

  await press(page, 'Filters');
  await page.getByRole('radio', { name: 'Auto' }).click();
  await press(page, 'SHOW CARS');
  await expect(heading(page, '22 search results')).toBeVisible();
  expect(last()).toMatchObject({ page: '1', lat: '5.4373', transmission: 'trans-auto', maxPrice: '1500+' });

  world.next(EXPLORE).fail(500);
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 20_000);
  await expect(page.getByText('More cars did not load.')).toBeVisible();
  await press(page, 'Try again');
  await expect(button(page, 'Try again')).toBeHidden();
  // Page 1 was asked for at the browser's position, at Gurney Plaza and with the filter; page 2
  // failed once and was repeated. A retry that started over would end in another '1'.
  expect(world.sent(EXPLORE).map(({ query }) => query.page)).toEqual(['1', '1', '1', '2', '2']);
});

test('a position that comes late leaves the place chosen meanwhile', async ({ page, signIn, world }) => {
  await signIn('aina@korvi.test');
  await page.goto('/');
  await press(page, 'Search for a location');
  const places = page.getByRole('dialog');
  await places.getByRole('textbox').waitFor();
  await page.evaluate(() => {
    const { geolocation } = navigator;
    const find = geolocation.getCurrentPosition.bind(geolocation);
    geolocation.getCurrentPosition = (...given) => void setTimeout(() => find(...given), 3000);
  });
  await press(page, 'Use my current location');
  await places.getByRole('textbox').fill('gurney');
  await press(page, /^Gurney Plaza/);
  await expect(heading(page, '25 search results')).toBeVisible();
  // The position is held back for 3000 ms from the press, so it has time to arrive here and
  // replace 5.4373 if it could.
  await page.waitForTimeout(3000);
  expect(world.sent(EXPLORE).at(-1)?.query).toMatchObject({ lat: '5.4373' });
});
