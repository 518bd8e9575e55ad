import type { Walk } from '../main';

/** The account's small pages, and a change of the language that all of them follow. */
export const walk: Walk = async ({ logIn, press, wait, goBack }) => {
  await logIn('aina@korvi.test');
  await press(/Account/);
  await press('Notifications');
  await press('Delete: Welcome to Korvi');
  await wait('Notification deleted!');
  await goBack();
  await press('INVITE FRIENDS');
  await press('QR code of your invitation');
  await wait('Scan the code');
  await goBack();
  await goBack();
  await press('BOOKMARKS');
  await wait('Your favorite cars');
  await goBack();
  await press('SETTINGS');
  await press('Messages');
  await press('Language');
  await press('Bahasa Malaysia');
  await press('Kembali');
  await wait('Tetapan');
};
