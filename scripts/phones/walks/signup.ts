import type { Walk } from '../main';

/** A newcomer makes an account, and hands in their papers. */
export const walk: Walk = async ({ press, type, wait, world }) => {
  await press('login / sign up');
  await press('sign up');
  await type('Email', 'ana@example.com');
  await type('Password', 'Abcdef1!');
  await press(/^I agree/);
  await press('submit');
  await type('Name', 'Ana');
  await type('Last name', 'Lim');
  await press(/^Date of birth/);
  await press('CONFIRM');
  await type('Mobile Number', '123456789');
  await press('submit');
  // The button is disabled until the code has been sent.
  await wait('[button] Resend code');
  await type('OTP', world.lastMessage('+60123456789')?.code ?? '');
  await press('VERIFY NOW');
  for (const document of [/Take a selfie/, /Malaysian IC/, /Driver license/]) {
    await wait(document);
    await press('LAUNCH CAMERA');
  }
  await wait('Thanks for your submission');
};
