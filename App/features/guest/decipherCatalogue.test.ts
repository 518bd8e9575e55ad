/*
 * Runs fixed ciphertexts through decipherCatalogue: one must give a car with its accented brand
 * name intact, the other inputs must make the promise reject.
 */
import { decipherCatalogue } from './decipherCatalogue';

/** `openssl enc -aes-256-cbc -md md5 -salt -a -A -pass pass:guest-key` */
const LIST =
  'U2FsdGVkX1/eKGVWxylLPQx97fMCDPupobSBU+D6eRoejQhqH3U6BbpP3sE8ZWlcSjnRBgyeLCxhKL0/AYhF9WtLQulatJwcdr2iJKwxJ+pbHYSCXKY7hABAcm6kFPyX';
const NO_LIST = 'U2FsdGVkX19+o/IeMbXSOHFQhkBuYYMPktOIn9+AsvY=';

test('the app reads the cars that the back end has enciphered', async () => {
  expect(await decipherCatalogue(LIST, 'guest-key')).toMatchObject([
    { uuid: 'c3', model: { brand: { name: 'Citroën' } } },
  ]);
});

// '[]' would pass as an empty list if it were parsed directly, so that case shows that deciphering
// is not skipped.
test.each([
  ['another passphrase', LIST, 'other-key'],
  ['a text that holds no list', NO_LIST, 'guest-key'],
  ['plain text', '[]', 'guest-key'],
])('the app rejects %s', async (_, text, passphrase) => {
  await expect(decipherCatalogue(text, passphrase)).rejects.toBeDefined();
});
