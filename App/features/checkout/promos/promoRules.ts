import type { UserPromo } from 'App/services/records';
import type { PromoChoice, PromoLink, PromoTabParams } from '../params';

export type PromoService = 'korvi' | 'wheelmate';

export const NO_PROMO: PromoChoice = { id: null, code: null };

/**
 * All codes are written in capitals. Only for what is compared and sent: keyboards of Android double the letters when a field
 * changes them while somebody types.
 */
export const codeOf = (typed: string) => typed.trim().toUpperCase();

export const isSelectable = ({ applicable, appName }: UserPromo, service: PromoService) =>
  applicable === true && appName === service;

export const withCode = <T extends { code: string }>(promos: readonly T[], typed: string): T[] =>
  promos.filter(({ code }) => code.includes(codeOf(typed)));

/** The promos whose code contains what is typed. Those that can be chosen come first. */
export function shownPromos(list: readonly UserPromo[], service: PromoService, typed: string): UserPromo[] {
  const promos = withCode(list, typed);
  const usable = promos.filter((promo) => isSelectable(promo, service));
  return [...usable, ...promos.filter((promo) => !usable.includes(promo))];
}

export const isChosen = ({ id, code }: UserPromo, chosen: PromoChoice) =>
  id ? String(id) === String(chosen.id) : code === chosen.code;

/** Whether the list has a row for no promo. It is left out for members with a promo for their first booking. */
export const offersNoPromo = (list: readonly UserPromo[], params: PromoTabParams) =>
  Boolean(params?.bookingPrice) && !list.some(({ isMFT }) => isMFT);

/** Null when the link lacks one of the texts. Anybody can write a link, so its picture is loaded only over https. */
export function completeLink(
  link: PromoLink | undefined,
): (Required<Omit<PromoLink, 'cover'>> & PromoLink) | null {
  const { page, title, description, code, cover } = link ?? {};
  if (!page || !title || !description || !code) return null;
  return { page, title, description, code, cover: cover?.startsWith('https://') ? cover : undefined };
}

/** The booking for which the member chooses a promo. */
export type PromoBooking = NonNullable<PromoTabParams>['booking'];

export const promoQuery = ({ listingUUID, requestStartAt, requestEndAt }: PromoBooking = {}) => ({
  listingId: listingUUID,
  requestStartAt,
  requestEndAt,
});

const MAX_SIZE = 14;

/** The size of the letters with which the code fits on one line. */
export const codeSize = (lineWidth: number, { length }: string) =>
  Math.min(MAX_SIZE, (lineWidth / length) * 1.2);
