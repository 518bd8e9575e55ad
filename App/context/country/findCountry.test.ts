/*
 * Checks the outlines with known places, then the order in which the sources of the country count.
 * In the second table the better sources name no served country, and what a weaker one would give
 * differs from the expected result, so a wrong order shows.
 */
import { setAnswer } from 'App/platform/standIn';
import { storage } from 'App/platform/storage';
import { api } from 'App/services/api';
import { checkLocationInCountry, findCountry } from './findCountry';

jest.mock('App/services/api', () => ({ api: { checkLocation: jest.fn() } }));

// Undefined means that neither outline holds the place; `findCountry` then goes on to the SIM
// card. The last place lies in both, and Malaysia counts.
test.each([
  ['Kuala Lumpur', 3.139, 101.6869, 'MY'],
  ['Penang', 5.4141, 100.3288, 'MY'],
  ['Kuching', 1.5535, 110.3593, 'MY'],
  ['Jakarta', -6.2088, 106.8456, 'ID'],
  ['Medan', 3.5952, 98.6722, 'ID'],
  ['Denpasar', -8.6705, 115.2126, 'ID'],
  ['Singapore', 1.3521, 103.8198, undefined],
  ['Batam', 1.1301, 104.0529, undefined],
  ['Kota Kinabalu', 5.9804, 116.0735, undefined],
  ['a place in both outlines', 1.475, 112.864, 'MY'],
])('%s lies in the right country', (_, lat, lng, country) => {
  expect(checkLocationInCountry({ lat, lng })).toBe(country);
});

const JAKARTA = { lat: -6.2088, lng: 106.8456 };
const SINGAPORE = { lat: 1.3521, lng: 103.8198 };

test.each([
  ['the position', JAKARTA, 'my', 'MY', null, { code: 'ID', source: 'Location' }],
  ['the SIM card', SINGAPORE, 'id', 'MY', null, { code: 'ID', source: 'CarrierInfo' }],
  ['the network address', SINGAPORE, 'sg', 'ID', null, { code: 'ID', source: 'IPCheck' }],
  ['the last country', SINGAPORE, 'sg', 'SG', 'ID', { code: 'ID', source: 'Fallback' }],
  ['Malaysia', null, null, null, null, { code: 'MY', source: 'Fallback' }],
])(
  'the country comes from %s when nothing better is known',
  async (_, position, carrier, network, last, found) => {
    // Set in small letters but expected in capitals, though `findCountry` itself does not convert
    // it.
    setAnswer('carrierCountry', carrier);
    // Null plays a failed request. Its data still names ID, so if `ok` were ignored, the last row
    // would find ID by IPCheck instead of MY.
    jest.mocked<() => Promise<unknown>>(api.checkLocation).mockResolvedValue({
      ok: network !== null,
      data: { countryCode: network ?? 'ID' },
    });
    // Removed where the row has none, or the country of the row before would be found.
    await (last ? storage.set('@countryCode', last) : storage.remove('@countryCode'));
    expect(await findCountry(position)).toEqual(found);
  },
);
