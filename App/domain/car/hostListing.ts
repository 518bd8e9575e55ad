import type { ListingInsurance, ListingMedia, ListingPayload } from 'App/services/records';

/**
 * A listing that the host is building has one insurance and the slug of a brand. Once it has been read from the back end it
 * has a list of insurances and the whole brand. These read both.
 */
export const insuranceOf = ({
  listingInsurance,
}: Pick<ListingPayload, 'listingInsurance'>): ListingInsurance | undefined =>
  (Array.isArray(listingInsurance) ? listingInsurance[0] : listingInsurance) ?? undefined;

/** Its slug or, where the back end tells only that, its name. */
export const brandOf = ({ model }: Pick<ListingPayload, 'model'>): string | undefined =>
  typeof model?.brand === 'string' ? model.brand : (model?.brand.slug ?? model?.brand.name);

/** The photos that a listing has already, by what they show. */
export const photosOf = ({ listingMedia = [] }: { listingMedia?: readonly ListingMedia[] }) => ({
  exterior: listingMedia.filter(({ type }) => type === 'exterior'),
  interior: listingMedia.filter(({ type }) => type === 'interior'),
});
