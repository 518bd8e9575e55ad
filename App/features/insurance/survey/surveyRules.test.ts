/*
 * Checks the rules of the survey without drawing it: which expiry months are offered on a given
 * day, when the answers are complete, and which of them are sent.
 */
import { local } from 'App/base/time';
import { answersOf, EMPTY_SURVEY, expiryMonths, isComplete } from './surveyRules';

// January 2026 to December 2027 makes 24 months, and December 2026 to December 2027 makes 13, as
// the current month counts too.
test.each([
  ['2026-01-15', 24, 'Jan / 2026'],
  ['2026-12-24', 13, 'Dec / 2026'],
])('on %s the insurance can end in %i months, until the end of next year', (day, count, first) => {
  const months = expiryMonths(local(`${day}T04:00:00Z`)).map(({ name }) => name);
  expect(months).toHaveLength(count);
  expect([months[0], months.at(-1)]).toEqual([first, 'Dec / 2027']);
});

const one = { name: 'One' };
/**
 * Has no identity number of its own and still has to pass as complete.
 */
const complete = {
  ...EMPTY_SURVEY,
  carAge: '1-5',
  brand: one,
  model: 'Myvi',
  currentInsurance: one,
  currentInsuranceExpiry: one,
  ncd: one,
  benefits: 'replacement-car,cash-rebate',
};

test('"Others" has to be explained, and its text is sent only as long as it is ticked', () => {
  const withOthers = { ...complete, benefits: 'others' };
  expect([complete, withOthers, { ...withOthers, others: 'Tea' }].map(isComplete)).toEqual([
    true,
    false,
    true,
  ]);
  expect(answersOf({ ...withOthers, others: 'Tea' })).toMatchObject({ other_benefits: 'Tea' });
  // The text is still in the form, but 'others' is not among the benefits.
  const answers = answersOf({ ...complete, others: 'Tea' });
  expect(answers.benefits).toBe('replacement-car,cash-rebate');
  expect(answers).not.toHaveProperty('other_benefits');
  expect(answers).not.toHaveProperty('ic_number');
});
