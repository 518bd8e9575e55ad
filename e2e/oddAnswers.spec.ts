import { expect, test } from './fixtures';

const trip = { requestStartAt: '2026-03-01T01:00:00Z', requestEndAt: '2026-03-02T01:00:00Z' };
const request = { ...trip, status: 'requested', tag: 'new-request', listing: { uuid: 'myvi' } };

const ODD = {
  'app-settings': { cities: null, brands: 'none' },
  home: {
    marketingBanners: null,
    collections: null,
    popularCars: {},
    bookmarkCars: [null, { uuid: 'myvi', model: null, pricing: null }],
  },
  'pending-actions': { pendingActions: [null, { userType: 'guest', type: 'upcomingBooking', data: 'soon' }] },
  listings: [null, { uuid: 'myvi', status: 'approved', model: null }],
  reservation: [
    { ...request, id: 1, listing: null },
    { ...request, id: 2, user: null },
  ],
  kyc: { type: 'ic-passport' },
};

test('odd answers take nothing away but what they spoil, and nothing for good', async ({ page, signIn }) => {
  const crashes: Error[] = [];
  page.on('pageerror', (error) => crashes.push(error));
  for (const [path, json] of Object.entries(ODD)) {
    await page.route(`**/core/v1/${path}`, (route) => route.fulfill({ json }));
  }
  await signIn('farid@korvi.test');
  await page.goto('/');
  const openTab = (name: string) => page.getByRole('tab', { name }).click();
  await expect(page.getByRole('heading', { name: 'Your favorites' })).toBeVisible();
  await openTab('HOST');
  await expect(page.getByRole('tab', { name: 'New (1)' })).toBeVisible();
  await openTab('ACCOUNT');
  await expect(page.getByText('Farid Ismail')).toBeVisible();

  await page.unrouteAll();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Popular cars near you' })).toBeVisible();
  expect(crashes).toEqual([]);
});
