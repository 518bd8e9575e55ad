import { flag, id, maybe, type Of, or, record, text } from 'App/base/shape';

const promo = {
  id,
  code: text,
  name: or(text, ''),
  description: maybe(text),
  /** End of validity. */
  expires: maybe(text),
  /** The service that it belongs to: "korvi" or "wheelmate". */
  appName: maybe(text),
};

/** One that anybody may redeem. */
export const PublicPromo = record(promo);
export type PublicPromo = Of<typeof PublicPromo>;

/** One that the member holds. */
export const UserPromo = record({
  ...promo,
  /** It can be used for the trip that the list was asked for. */
  applicable: maybe(flag),
  /** For a first booking only. */
  isMFT: maybe(flag),
});
export type UserPromo = Of<typeof UserPromo>;
