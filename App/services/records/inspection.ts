import { id, list, maybe, number, type Of, or, record, text, word } from 'App/base/shape';
import { type Id, Media } from './common';
import type { GeoPoint } from './place';

/** A damaged part; `slug` names it. */
export const CarPart = record({
  slug: text,
  side: word<'front' | 'left' | 'right' | 'back'>(),
  label: or(text, ''),
});
export type CarPart = Of<typeof CarPart>;

/** What a photo of an inspection shows. */
export type InspectionMediaKind =
  'covers' | 'return' | 'front' | 'left' | 'right' | 'back' | 'highlights' | 'odometer';

export const InspectionMediaEntry = record({
  id,
  type: word<InspectionMediaKind>(),
  media: maybe(Media),
  /** Address of the photo. Where it is missing, the one in `media` serves. */
  url: maybe(text),
});
export type InspectionMediaEntry = Of<typeof InspectionMediaEntry>;

export const BookingInspection = record({
  id,
  bookingId: maybe(id),
  /** At pick-up or at return. */
  type: word<'start' | 'end'>(),
  status: word<'pending' | 'accepted' | 'rejected'>(),
  inspectionMedia: list(InspectionMediaEntry),
  damages: list(CarPart),
  condition: maybe(text),
  mileage: maybe(number),
});
export type BookingInspection = Of<typeof BookingInspection>;

/** An inspection as the guest hands it in. */
export interface InspectionSubmission {
  /** As typed. */
  mileage: string;
  condition: string;
  /** At pick-up only. */
  damages?: CarPart[];
  bookingId: Id;
  media: Partial<Record<InspectionMediaKind, Media[]>>;
  location: GeoPoint;
}
