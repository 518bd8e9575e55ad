import type { Walk } from '../main';

/** A member takes a new picture of themselves, and moves to a new phone number. */
export const walk: Walk = async ({ logIn, press, type, wait, world }) => {
  await logIn('aina@korvi.test');
  await press(/^Account/);
  await press(/View and edit profile/);
  await press('Change your picture');
  await press('Use Camera');
  await press(/^Mobile Number/);
  await type('Mobile Number', '198765432');
  await press('CONFIRM');
  await wait('Resend code');
  await type('4-digit verification code', world.lastMessage('+60198765432')?.code ?? '');
  await press(/^Mobile Number.*\+60198765432/);
};
