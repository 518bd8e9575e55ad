/*
 * Picks a card brand's picture, with `generic` for unlisted or missing brands; case matters.
 */
import { Images } from 'App/ui/theme/images';

const PICTURES: Record<string, keyof typeof Images> = { visa: 'visa', mastercard: 'master', amex: 'express' };

export const cardPicture = (brand: string | undefined) => Images[PICTURES[brand ?? ''] ?? 'generic'];
