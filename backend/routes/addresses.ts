/*
 * Lets members list, add and delete saved addresses, all kept on their own member object, so a
 * request reaches nobody else's.
 */
import type { Address } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import { found, member, type Route } from '../server/route';

/** The places that a member has saved, for nobody else to see. */
export const addressRoutes: Route[] = [
  member('getAddress', 'GET', '/core/v1/user/address', ({ me }) => me.addresses),
  member('userAddress', 'POST', '/core/v1/user/address', ({ me, body }) => {
    // The id comes after the spread, so one sent in the body is overwritten.
    const address: Address = { ...body, id: randomUUID() };
    me.addresses.push(address);
    return address;
  }),
  member('deleteUserAddress', 'DELETE', '/core/v1/user/address/:id', ({ me, params }) => {
    const gone = found(
      me.addresses.find(({ id }) => String(id) === params.id),
      'Address',
    );
    me.addresses = me.addresses.filter((address) => address !== gone);
  }),
];
