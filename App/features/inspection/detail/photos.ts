/*
 * Picks an inspection's media entries by type and finds an entry's address, with media.url
 * standing in for a missing or empty url.
 */
import type { BookingInspection, InspectionMediaEntry, InspectionMediaKind } from 'App/services/records';

export const photosOf = (
  { inspectionMedia }: BookingInspection,
  ...kinds: InspectionMediaKind[]
): InspectionMediaEntry[] => inspectionMedia.filter(({ type }) => kinds.includes(type));

export const addressOf = ({ url, media }: InspectionMediaEntry) => url || media?.url;
