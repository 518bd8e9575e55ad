/*
 * Checks the settings, the language, the notifications and the invitation code, all reached from
 * the account tab. Before each test Aina is signed in and that tab is opened. The tests set up and
 * read her data directly in the backend's world, and they hold, fail or lose single answers to see
 * what the page shows meanwhile and afterwards.
 */
import decodeQR from 'qr/decode.js';
import { button, expect, heading, loseAnswers, openTab, press, pressOn, test } from './fixtures';

const AINA = 'aina@korvi.test';

test.beforeEach(async ({ page, signIn }) => {
  await signIn(AINA);
  await page.goto('/');
  await openTab(page, 'ACCOUNT');
});

test('settings show what is stored, also after a failure, and the language stays', async ({
  page,
  world,
}) => {
  const { settings } = world.member(AINA);
  // Emptied in place, because the backend holds this same array. A new array in the variable would
  // change nothing there.
  settings.splice(0, settings.length);
  // The mixed case shows that TRUE counts as on as well. The language is no switch, which is why
  // two switches are expected from three settings.
  for (const [key, value] of Object.entries({ messages: 'false', sms: 'TRUE', language: 'en' })) {
    settings.push({ key, title: key.toUpperCase(), value });
  }
  const setting = (name: string) => page.getByRole('switch', { name });
  await press(page, 'SETTINGS');
  await expect(setting('Messages')).not.toBeChecked();
  await expect(setting('SMS')).toBeChecked();
  await expect(page.getByRole('switch')).toHaveCount(2);

  // The answer is held back until the returned function is called. Until then the switch must
  // already show the new state, and once the failure arrives it must fall back.
  const answer = world.next('PUT /core/v1/user/settings').fail(500).hold();
  await pressOn(page, setting('Messages'));
  await expect(setting('Messages')).toBeChecked();
  answer();
  await expect(page.getByText('Your change has not been saved')).toBeVisible();
  await expect(setting('Messages')).not.toBeChecked();
  await pressOn(page, setting('Messages'));
  // The first entry is messages, as it was pushed first above.
  await expect.poll(() => settings[0]?.value).toBe('true');

  await press(page, 'Language');
  await expect(page.getByRole('radio', { name: 'English' })).toBeChecked();
  await page.getByRole('radio', { name: 'Bahasa Malaysia' }).click();
  await expect(page.getByRole('radio', { name: 'Bahasa Malaysia' })).toBeChecked();
  // Only a stored choice outlasts the reload, after which the tabs carry their Malay names.
  await page.reload();
  await openTab(page, 'AKAUN');
  await press(page, 'TETAPAN');
  await expect(setting('Mesej')).toBeChecked();
});

test('a setting is shown as it is stored when an answer gets lost, and when it was changed elsewhere', async ({
  page,
  world,
}) => {
  const { settings } = world.member(AINA);
  settings.splice(0, settings.length, { key: 'messages', title: 'Messages', value: 'false' });
  const messages = page.getByRole('switch', { name: 'Messages' });
  await press(page, 'SETTINGS');
  await expect(messages).not.toBeChecked();
  // The change reaches the backend but its answer does not, so the reopened settings must show the
  // stored value.
  await loseAnswers(page, /user\/settings$/, 1);
  await messages.click();
  await expect.poll(() => settings[0]?.value).toBe('true');
  await press(page, 'Back');
  await press(page, 'SETTINGS');
  await expect(messages).toBeChecked();
  // Sets the value back behind the page's back, as a change from another device would.
  settings.splice(0, 1, { key: 'messages', title: 'Messages', value: 'false' });
  await page.reload();
  await openTab(page, 'ACCOUNT');
  await press(page, 'SETTINGS');
  await expect(messages).not.toBeChecked();
});

test('a notification is deleted by keyboard, and comes back when that fails', async ({ page, world }) => {
  await press(page, 'Notifications');
  const remove = button(page, 'Delete: Welcome to Korvi');
  await remove.focus();
  // A ratio of 1 asks for the whole button to be in view once it has the focus.
  await expect(remove).toBeInViewport({ ratio: 1 });
  // Held, so that the test can see the entry vanish before the failure is known.
  const answer = world.next('DELETE /core/v1/user/notification/welcome').fail(500).hold();
  await remove.press('Enter');
  await expect(remove).not.toBeAttached();
  answer();
  // Playwright waits for the button to be there again, so this press also proves that the entry
  // came back.
  await remove.press('Enter');
  await expect(page.getByText('Notification deleted!')).toBeVisible();
  // With the fresh member record held back, the reopened list has to leave out the deleted entry
  // without its help.
  const member = world.next('GET /core/v1/user').hold();
  await press(page, 'Back');
  await press(page, 'Notifications');
  // Waits for a remaining notification first. On a list not yet drawn, the next check would pass
  // without proving anything.
  await expect(button(page, /^Delete: /)).toBeAttached();
  await expect(remove).not.toBeAttached();
  member();
  expect(world.member(AINA).user.notifications).toHaveLength(1);
});

test('the code that a friend reads holds the invitation', async ({ page, baseURL, world }) => {
  await press(page, 'INVITE FRIENDS');
  await press(page, 'QR code of your invitation');
  await expect(heading(page, 'Scan the code')).toBeVisible();
  // With the white around the code, which readers need.
  const box = await page.getByRole('img', { name: 'QR code of your invitation' }).boundingBox();
  const { x = 0, y = 0, width = 0, height = 0 } = box ?? {};
  // Adds 20 pixels on each side: a code 200 wide is cut out 240 wide.
  const clip = { x: x - 20, y: y - 20, width: width + 40, height: height + 40 };
  const picture = await page.screenshot({ clip });
  // The browser decodes the screenshot: drawn on a canvas, it yields the raw pixels that decodeQR
  // needs.
  const pixels = await page.evaluate(
    async (address) => {
      const image = new Image();
      image.src = address;
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), {
        width: image.width,
        height: image.height,
      });
      const context = canvas.getContext('2d');
      context?.drawImage(image, 0, 0);
      const data = context?.getImageData(0, 0, image.width, image.height).data ?? [];
      // Sent back as a plain array, which the test turns into bytes again below.
      return { width: image.width, height: image.height, data: Array.from(data) };
    },
    `data:image/png;base64,${picture.toString('base64')}`,
  );
  expect(decodeQR({ ...pixels, data: Uint8Array.from(pixels.data) })).toBe(
    `${baseURL}/?referralCode=${world.member(AINA).user.referral?.code}`,
  );
});
