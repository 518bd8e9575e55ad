import { compact, decipherSearch } from './vehicleLookup';

/** `openssl enc -aes-256-cbc -md md5 -a -A -pass pass:test-pass` */
const CAR =
  'U2FsdGVkX18BAgMEBQYHCAnQsLkz58vBIxpugqZ4sOIsNuyqbFW9NgXLIn4dyAFTlMTKi8AdX6wVpdkFEj9SIxAa9dmyLInCQPKoU1jUVXg=';

test('the app reads the car that the insurance service has enciphered, and no other text', async () => {
  expect(await decipherSearch(CAR, 'test-pass')).toMatchObject({
    search_id: 's-1',
    vehicleData: { vehicleMake: 'CITROËN' },
  });
  await expect(decipherSearch(CAR, 'other')).rejects.toBeDefined();
});

test.each([
  ['jqk 88', 'JQK88'],
  ['900101-14-5678', '900101145678'],
])('"%s" may be typed for %s', (typed, sent) => {
  expect(compact(typed)).toBe(sent);
});
