/*
 * Defines the text fields for correcting a place and turns a place into their starting values.
 */
import type { Place } from 'App/services/records';

/** What can be corrected of a place before it is saved. */
export const FIELDS = [
  { key: 'addressLine1', label: 'form_label_address_line_one', placeholder: 'Floor/ Unit' },
  { key: 'addressLine2', label: 'form_label_address_line_two', placeholder: 'Damansara Heights' },
  { key: 'stateRegionProvince', label: 'form_label_state', placeholder: 'Kuala Lumpur' },
  { key: 'postalCode', label: 'form_label_postcode', placeholder: '50490' },
] as const;

/**
 * The keys come from FIELDS, so a field added there does not compile until valuesOf fills it, too.
 */
type Values = Record<(typeof FIELDS)[number]['key'], string>;

/**
 * With no place, or a part of it missing, the field starts as an empty string, so each value is a
 * string.
 */
export const valuesOf = (place: Place | null): Values => ({
  addressLine1: place?.addressLine1 ?? '',
  addressLine2: place?.addressLine2 ?? '',
  stateRegionProvince: place?.stateRegionProvince ?? '',
  postalCode: place?.postalCode ?? '',
});
