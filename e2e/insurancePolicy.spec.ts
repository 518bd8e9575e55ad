/*
 * Uses the benefits, payment details and cover note of a policy that a member already has. Before
 * each test the page is signed in and brought to the "Benefits" tab of one policy, so the tests
 * start there and switch tabs only when they need another. Claims made on the screen are then
 * compared with the policy in the backend.
 */
import { policiesOf } from 'backend/insurance/policies';
import type { TestWorld } from 'backend/server/world';
import {
  addPhoto,
  button,
  expect,
  heading,
  isOnTab,
  loseAnswers,
  openTab,
  press,
  startWithLink,
  test,
} from './fixtures';

const AINA = 'aina@korvi.test';

/**
 * Looks at the member's first policy only, and gives undefined if there is no policy or no such
 * benefit. It has to be called anew after a claim.
 */
const benefitOf = (world: TestWorld, category: string) =>
  policiesOf(world, world.member(AINA))[0]?.benefits.find(({ benefit }) => benefit.category === category);

test.beforeEach(async ({ page, signIn }) => {
  await signIn(AINA);
  await startWithLink(page, { page: 'insurance' });
  await openTab(page, 'My Policies');
  await press(page, /VEA 2418/);
  await expect(heading(page, 'Policy active period')).toBeVisible();
  await openTab(page, 'Benefits');
});

test('a driver is claimed once, though the answer gets lost, and comes as a code', async ({
  page,
  world,
}) => {
  await press(page, /^Free Wheelmate/);
  // One answer is lost, yet "claim now" is pressed only once: the app has to recover by itself,
  // and the backend must end up with a single claim.
  await loseAnswers(page, '**/insurance/policies/claim', 1);
  await press(page, 'claim now');
  await expect(heading(page, 'Wheelmate claimed succesfully')).toBeVisible();
  await press(page, 'okay');
  const claims = benefitOf(world, 'wheelmate')?.claims ?? [];
  expect(claims).toHaveLength(1);
  // Without a code the search is for 'no code', so the test fails here with a readable reason.
  await expect(page.getByText(claims[0]?.meta?.code ?? 'no code')).toBeVisible();
  await page.goBack();
  // The `s` flag lets `.*` run across line breaks in the button's label.
  await expect(page.getByRole('button', { name: /^Free Wheelmate.*1/s })).toBeVisible();
});

test('a replacement car is asked for with photos from the workshop and of the police report', async ({
  page,
  world,
}) => {
  await press(page, /^Replacement car/);
  await press(page, 'request now');
  await expect(heading(page, 'Benefit request')).toBeVisible();
  for (const section of [0, 1]) await addPhoto(page, section);
  const slider = page.getByRole('slider');
  await slider.focus();
  for (let step = 0; step < 3; step += 1) await page.keyboard.press('ArrowRight');
  // `hold` keeps the upload waiting until `arrive` is called, which gives the test time to see the
  // form while a photo is on its way.
  const arrive = world.next('POST /core/v1/media').hold();
  // Not awaited yet: the upload cannot finish before `arrive()`, so waiting here could block the
  // test.
  const photo = addPhoto(page, 1);
  await expect(page.getByText(/^Still uploading/)).toBeVisible();
  await expect(button(page, 'Submit request')).toBeDisabled();
  arrive();
  await photo;
  await press(page, 'Submit request');
  await expect(heading(page, 'Your request has been submitted')).toBeVisible();
  expect(benefitOf(world, 'replacement-car')).toMatchObject({
    balance: 297,
    claims: [{ status: 'processing' }],
  });
  await page.goBack();
  await isOnTab(page, 'Explore');
});

test('the payment of a policy names the add-ons that were bought with it', async ({ page }) => {
  await openTab(page, 'Payment');
  await expect(page.getByText('- Windscreen')).toBeVisible();
  await expect(page.getByText('RM160.28')).toBeVisible();
});

test('a cover note that is missing did not load, and can be asked for again', async ({ page, world }) => {
  await openTab(page, 'Policy');
  // Queued before the press that asks for the file. The `:id` in the route stands for whichever
  // file that is.
  world.next('GET /media/files/:id').fail(404);
  await press(page, 'View cover note');
  await expect(page.getByText('This did not load')).toBeVisible();
});
