/** @jest-environment node */

import { DAY } from 'backend/base/clock';
import { promosOf } from 'backend/checkout/promos';
import { members } from 'backend/person/members';
import { headersOf, ownServer, send } from 'backend/server/testing';
import { saveFile } from 'backend/uploads/files';
import { addPolicy, policiesOf } from './policies';

const server = ownServer();

let headers: Record<string, string>;
beforeEach(async () => {
  headers = await headersOf('aina');
});

/**
 * Only the first space is replaced: "POST claim" becomes "POST /insurance/policies/claim". The
 * default for the headers is read at each call, so a test that assigns new ones is heard.
 */
const ask = (request: string, body?: object, as = headers) =>
  send(request.replace(' ', ' /insurance/policies/'), body, { 'x-country-code': 'MY', ...as });

/**
 * Looks everything up again at each call, so the member and her first policy come from the world
 * as it is now.
 */
function aina() {
  const { world } = server();
  const me = members(world).find(({ user }) => user.firstName === 'Aina');
  if (!me) throw new Error('Aina is missing');
  return { world, me, policy: policiesOf(world, me)[0] };
}

const benefitId = (category: string) =>
  aina().policy?.benefits.find(({ benefit }) => benefit.category === category)?.id;

/**
 * Saved in Aina's name, since a claim accepts only files of the member who makes it.
 */
const photo = () => saveFile(aina(), { name: 'a.jpg', type: 'image/jpeg', bytes: Buffer.from('a') });

test('a claimed driver comes as a code that only this member can redeem, until the trips are used up', async () => {
  const policyBenefitId = benefitId('wheelmate');
  const claim = () => ask('POST claim', { policyBenefitId });
  // The items of the array are awaited in turn, so the claims can't overlap. Each takes one trip
  // off a balance of two, and the third finds none left.
  expect([await claim(), await claim(), await claim()].map(({ status }) => status)).toEqual([204, 204, 422]);
  const { body } = await ask(`GET benefit/${policyBenefitId}`);
  expect(body).toMatchObject({ balance: 0, claims: [{ status: 'claimed' }, { status: 'claimed' }] });
  expect(body.completedAt).toBeTruthy();

  // New claims are put at the front, so this is the code of the second one.
  const [{ meta }] = body.claims;
  const redeem = async (name: string) => {
    const own = { 'x-app': 'wheelmate', 'x-country-code': 'MY', ...(await headersOf(name)) };
    return (await send('POST /promo/user-promos', { code: meta.code }, own)).status;
  };
  // Farid tries first, while the code is still unused. That Aina succeeds afterwards shows that he
  // was refused for who he is, not for a bad code.
  expect(await redeem('farid')).toBe(400);
  expect(await redeem('aina')).toBe(200);
  const { world, me } = aina();
  expect(promosOf(world, me).at(-1)).toMatchObject({ code: meta.code, appName: 'wheelmate' });
});

test('credit for a replacement car needs photos of the member, and is never more than what is left', async () => {
  const policyBenefitId = benefitId('replacement-car');
  const medias = [photo(), photo()];
  // The defaults make a valid claim, so each call below fails only for the field it overrides.
  const claim = async (more: object) =>
    (await ask('POST claim', { policyBenefitId, amount: 120, medias, ...more })).status;
  expect(await claim({ medias: [medias[0]] })).toBe(422);
  // Two entries are enough in number, but the second is no file of hers.
  expect(await claim({ medias: [medias[0], { id: 'elsewhere' }] })).toBe(422);
  // The balance is 300, so 301 is one too many; "all" becomes NaN, which is no integer.
  for (const amount of [0, -5, 1.5, 301, 'all']) expect(await claim({ amount })).toBe(422);
  expect(await claim({})).toBe(204);
  // 300 - 120 leaves 180, so 181 is refused. The refused claims have neither lowered the balance
  // nor been recorded.
  expect(await claim({ amount: 181 })).toBe(422);
  expect((await ask(`GET benefit/${policyBenefitId}`)).body).toMatchObject({
    balance: 180,
    claims: [{ status: 'processing' }],
  });
});

test('nobody else can read or use a policy', async () => {
  const farid = await headersOf('farid');
  const policyBenefitId = benefitId('wheelmate');
  const asked = await Promise.all([
    ask(`GET ${aina().policy?.id}`, undefined, farid),
    ask(`GET benefit/${policyBenefitId}`, undefined, farid),
    ask('POST claim', { policyBenefitId }, farid),
  ]);
  // All three are answered as if the policy didn't exist, so Farid doesn't learn that it does.
  expect(asked.map(({ status }) => status)).toEqual([404, 404, 404]);
});

test('a new policy comes into force after a day, with its cover note; only then can its benefits be claimed', async () => {
  const { world, me } = aina();
  // The policy is added as active, yet reads as processing until a day has passed.
  const policy = addPolicy(world, me, { id: 'new', status: 'active', addons: [] });
  const claim = async () => (await ask('POST claim', { policyBenefitId: policy.benefits[0]?.id })).status;
  expect((await ask('GET new')).body.status).toBe('processing');
  expect(await claim()).toBe(422);
  world.clock.advance(DAY);
  // The clock has moved by a day, so Aina's headers are made anew before she asks again.
  headers = await headersOf('aina');
  const { status, coverNoteUrl } = (await ask('GET new')).body;
  expect(status).toBe('active');
  expect(await (await fetch(coverNoteUrl)).text()).toMatch(/^%PDF/);
  expect(await claim()).toBe(204);
});

test('the survey gives its promo once, however often it is asked for', async () => {
  const answers = { car_age: '1-5', car_model: 'Myvi', current_ncd: '25%', benefits: 'concierge' };
  const { body } = await send('POST /insurance/insurance-survey/insurance', answers, headers);
  const reward = async (reference: string) =>
    (await send('POST /core/v1/promo/reference', { type: 'insurance-survey', reference }, headers)).status;
  const { world, me } = aina();
  // Counted after the survey was answered, so the one promo more comes from asking for the reward.
  const before = promosOf(world, me).length;
  // The repeat also succeeds with 204; only the count below shows that it added nothing.
  expect([await reward('other'), await reward(body.id), await reward(body.id)]).toEqual([404, 204, 204]);
  expect(promosOf(world, me)).toHaveLength(before + 1);
});
