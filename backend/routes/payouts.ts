/*
 * Keeps one payout account per member, by the user's uuid, and lists the payouts. Adding an
 * account again replaces the former one.
 */
import { payoutAccounts, payoutsOf } from '../payouts';
import { refuse } from '../server/refusal';
import { member, type Route, text } from '../server/route';

export const payoutRoutes: Route[] = [
  member('getPayout', 'GET', '/core/v1/payout/account', ({ world, me }) =>
    payoutAccounts(world).get(me.user.uuid),
  ),
  member('addPayout', 'POST', '/core/v1/payout/account', ({ world, me, body }) => {
    const [bankCode, accountNumber] = [text(body, 'bankCode'), text(body, 'accountNumber').trim()];
    // ' 0123 ' was trimmed and passes as '0123'. It stays a string, so leading zeros survive.
    // '12-34' is refused.
    if (!/^\d+$/.test(accountNumber)) {
      throw refuse(422, 'An account number has digits only', { errors: ['accountNumber'] });
    }
    // A missing field is stored as an empty string, not as the word 'undefined'.
    const written = (field: string) => String(body[field] ?? '');
    payoutAccounts(world).set(me.user.uuid, {
      ...{ bankCode, accountNumber, bank: written('bank') },
      accountType: written('accountType'),
      name: written('name'),
    });
  }),
  member('getPayoutDetails', 'GET', '/core/v1/payout', ({ world, me, country, headers }) =>
    payoutsOf(world, me, country, headers['accept-language']),
  ),
];
