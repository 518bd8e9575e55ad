/*
 * Fires platform events at the link followers of members and of visitors, and compares the calls
 * that reach the mocked openRoute. Each table row pairs an event with the one call expected, or
 * with undefined for none. The function that ends a follower is kept in `stop` and runs after each
 * test, since a follower left in place would answer the events of the next test as well.
 */
import { VerificationNews } from 'App/features/search/banners/VerificationNews';
import { openRoute } from 'App/navigation/openRoute';
import { fire } from 'App/platform/standIn';
import { render, screen } from '@testing-library/react';
import { createElement } from 'react';
import { followGuestLinks } from './guestLinks';
import { followMemberLinks } from './memberLinks';

jest.mock('App/navigation/openRoute');

/**
 * A function, because clearAllMocks gives the mock a new list of calls: a list fetched once would
 * go stale.
 */
const opened = () => jest.mocked(openRoute).mock.calls;
const fillSignUp = jest.fn();
let stop: () => void;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => stop());

/**
 * These helpers give the event's name and its data as a pair, which the tests take apart or spread
 * into `fire`.
 */
const link = (params: object) => ['link', { params }] as const;
const foreign = (address: string) => link({ '+non_branch_link': address });
const push = (additionalData?: object) => ['push.opened', { title: 'Hello', additionalData }] as const;

describe('members', () => {
  beforeEach(() => {
    stop = followMemberLinks();
  });

  const car = { page: 'listing', id: '42' };

  test.each([
    [push(car), ['CarDetailsScreen', { route: car, origin: 'deeplink' }]],
    [push({ page: 'home' }), ['ExploreScreen']],
    [push({ id: '1' }), ['HomeScreen', { route: { id: '1' } }]],
    [push({ type: 'ml-type-b' }), ['ExploreScreen']],
    [push(), undefined],
    [
      push({ page: 'listing', id: { $ne: 1 }, type: null }),
      ['CarDetailsScreen', { route: { page: 'listing' }, origin: 'deeplink' }],
    ],
    [link({ page: ['promo'], '+non_branch_link': null, '+clicked_branch_link': false }), undefined],
    [link({ page: 'promo' }), ['PromoTabScreen', { route: { page: 'promo' }, type: 'deeplink' }]],
    [link({ page: 'constructor' }), ['HomeScreen', { route: { page: 'constructor' } }]],
    [link({ id: '42' }), undefined],
    [foreign('https://webpage.test/listing/42'), ['CarDetailsScreen', { route: car, origin: 'deeplink' }]],
    [
      foreign('https://webpage.test/listing/42?from=mail'),
      ['CarDetailsScreen', { route: car, origin: 'deeplink' }],
    ],
    [foreign('https://h.test/page/abc'), ['HomeScreen', { route: { page: 'page', id: 'abc' } }]],
    [foreign('https://h.test/listing/42'), undefined],
    [['link', { error: 'broken' }] as const, undefined],
    [
      ['attribution.link', { deep_link_value: 'rent', id: 7 }] as const,
      ['RentScreen', { route: { page: 'rent', id: '7' } }],
    ],
    [['attribution.link', { id: 7 }] as const, undefined],
  ])('%j', ([event, data], expected) => {
    fire(event, data);
    // Comparing the whole list of calls also catches a page that is opened twice.
    expect(opened()).toEqual(expected ? [expected] : []);
  });

  // The result passes through shared state, not through props: the banner is rendered only after
  // the push was handled and must still find it.
  test('the push with the result of a verification opens the search, which then shows the result', () => {
    fire(...push({ type: 'ml-type-b', status: 'approved' }));
    render(createElement(VerificationNews));
    expect(screen.getByText('verification_approved_title')).toBeTruthy();
  });
});

describe('visitors', () => {
  beforeEach(() => {
    stop = followGuestLinks(fillSignUp);
  });

  // By default this is an install that leads to a page; each row changes at most one field, to
  // show what that field decides.
  const conversion = (change: object) =>
    [
      'attribution.conversion',
      { is_first_launch: 'true', af_status: 'Non-organic', deep_link_value: 'guest_host', ...change },
    ] as const;
  const host = ['GuestHostScreen', { data: { page: 'guest_host' } }];

  // The first-launch mark counts both as the text 'true' and as a boolean. 'home' opens nothing
  // for visitors, though it opens a screen for members.
  test.each([
    [
      link({ page: 'listing', id: '1' }),
      ['GuestCarDetailsScreen', { route: { page: 'listing', id: '1' }, origin: 'deeplink' }],
    ],
    [link({ page: 'insurance-guest' }), ['InsuranceWelcomeScreen', { data: { page: 'insurance-guest' } }]],
    [link({ page: 'home' }), undefined],
    [link({ page: 'dodi', token: ['a'], uid: 7 }), ['DodiHomeScreen', { data: { page: 'dodi', uid: '7' } }]],
    [conversion({}), host],
    [conversion({ is_first_launch: true }), host],
    [conversion({ is_first_launch: false }), undefined],
    [conversion({ af_status: 'Organic' }), undefined],
    [conversion({ deep_link_value: undefined }), undefined],
  ])('%j', ([event, data], expected) => {
    fire(event, data);
    expect(opened()).toEqual(expected ? [expected] : []);
  });

  test("a link's codes go into the sign-up form; of two campaigns the business one", () => {
    fire(...link({ referralCode: 'AINA', dealUUID: 'd1', utm: 'a', utm_business: 'b' }));
    // Each code arrives in a call of its own, so the parts are merged before the comparison.
    const form = Object.assign({}, ...fillSignUp.mock.calls.flat());
    expect(form).toEqual({ referralCode: 'AINA', dealUUID: 'd1', utm: 'b' });
    expect(opened()).toEqual([]);
  });
});

test('after the log-in a link opens once, as a member’s', () => {
  // Both followers are started and ended first: a listener that outlived its end would show up
  // below as an extra or repeated page. The conversion adds no page, as members' links do not
  // listen to it.
  followGuestLinks(fillSignUp)();
  followMemberLinks()();
  stop = followMemberLinks();
  fire('attribution.link', { deep_link_value: 'rent' });
  fire('attribution.conversion', {
    is_first_launch: true,
    af_status: 'Non-organic',
    deep_link_value: 'guest_host',
  });
  fire(...link({ page: 'listing' }));
  expect(opened().map(([route]) => route)).toEqual(['RentScreen', 'CarDetailsScreen']);
});
