import type { Id, UserPromo } from 'App/services/records';
import type { PromoLink, PromoTabParams } from '../params';

export type PromoService = 'korvi' | 'wheelmate';

/** What a checkout is handed back; both are null for no promo. */
export interface PromoChoice {
  id: Id | null;
  code: string | null;
}

export const NO_PROMO: PromoChoice = { id: null, code: null };

export const isSelectable = ({ applicable, appName }: UserPromo, service: PromoService) =>
  applicable === true && appName === service;

export const withCode = <T extends { code: string }>(promos: readonly T[], typed: string): T[] =>
  promos.filter(({ code }) => code.includes(typed));

/** Those that can be chosen first; what is typed leaves only the codes that contain it. */
export function shownPromos(list: readonly UserPromo[], service: PromoService, typed: string): UserPromo[] {
  const promos = withCode(list, typed);
  const usable = promos.filter((promo) => isSelectable(promo, service));
  return [...usable, ...promos.filter((promo) => !usable.includes(promo))];
}

export const isChosen = ({ id, code }: UserPromo, chosen: PromoChoice) =>
  id ? String(id) === String(chosen.id) : code === chosen.code;

/** A member who holds a promo for the first booking is not asked whether to go without. */
export const offersNoPromo = (list: readonly UserPromo[], params: PromoTabParams) =>
  Boolean(params?.bookingPrice) && !list.some(({ isMFT }) => isMFT);

/** Links and pushes bring what others have written: half a promo is none, and pictures come over https alone. */
export function completeLink(
  link: PromoLink | undefined,
): (Required<Omit<PromoLink, 'cover'>> & PromoLink) | null {
  const { page, title, description, code, cover } = link ?? {};
  if (!page || !title || !description || !code) return null;
  return { page, title, description, code, cover: cover?.startsWith('https://') ? cover : undefined };
}

const LARGEST = 14;

/** Long codes are written smaller, so that they stay on one line. */
export const codeSize = (lineWidth: number, { length }: string) =>
  Math.min(LARGEST, (lineWidth / length) * 1.2);
