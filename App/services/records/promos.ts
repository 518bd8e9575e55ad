import { flag, id, maybe, type Of, or, record, text } from 'App/base/shape';

const promo = {
  id,
  code: text,
  name: or(text, ''),
  description: maybe(text),
  /** End of validity. */
  expires: maybe(text),
  /** Where the promo can be used: "korvi" for cars, "wheelmate" for drivers. */
  appName: maybe(text),
};

/** A promo that anybody may redeem. */
export const PublicPromo = record(promo);
export type PublicPromo = Of<typeof PublicPromo>;

/** A promo that the member has redeemed or been given. */
export const UserPromo = record({
  ...promo,
  /** Whether the promo can be used for the trip that the list was asked for. */
  applicable: maybe(flag),
  /** Whether the promo is for a first booking only. */
  isMFT: maybe(flag),
});
export type UserPromo = Of<typeof UserPromo>;
