/*
 * Holds the reasons that people can pick when they cancel, withdraw, decline, reject an inspection
 * or call off a driver, and converts between a picked row and the text that is sent. `reasonsFor`
 * supplies the list for an action and a country, and `chosenReason` turns the picked row and the
 * typed words into a reason or into what is still missing. In the other direction, `sayReason`
 * looks up a stored text in the tables joined together and translates its label. The English texts
 * therefore serve as identifiers: both directions depend on their exact spelling.
 */
import { oneLine } from 'App/base/oneLine';
import type { TextKey } from 'App/base/translations/en';
import type { Translate } from 'App/base/translations/Translator';

export interface ReasonRow {
  /**
   * Tells rows apart within one list, not across lists: "mind_change" occurs under both `cancel`
   * and `withdraw`, with different texts. It may differ from the label, as "noDelivery" does from
   * "no_delivery", so neither can stand in for the other.
   */
  key: string;
  /** Translation key of what the user reads. */
  label: TextKey;
  /** What the back end receives, whatever the language. */
  reason: string;
}

/** Marks the row with which people write a reason of their own. Their words are sent in place of this text. */
const OWN = 'Others';

/**
 * Compares the text and not the key, because the rows for one's own words have different keys:
 * "other" for guests, "others" for hosts and "wm_reason_other" for drivers. A new row of this kind
 * must have exactly this text as its reason, or the typed words are ignored. Null gives false.
 */
export const isOwnReason = (row: ReasonRow | null) => row?.reason === OWN;

/** The reason to send, or what the person still has to do. */
export function chosenReason(
  row: ReasonRow | null,
  typed: string,
): { reason: string } | { missing: 'choice' | 'text' } {
  if (!row) return { missing: 'choice' };
  // Typed words are dropped here, so text left over from an earlier choice of "others" is not sent
  // along with a listed reason.
  if (!isOwnReason(row)) return { reason: row.reason };
  // Trimming serves the check alone. " \n" counts as missing, but " Flat tyre " is sent with its
  // blanks.
  return typed.trim() ? { reason: typed } : { missing: 'text' };
}

/**
 * Keys must be known translation keys, so a misspelt label fails to compile. A label can occur
 * just once in such a list, and the order in which the entries are written is the order of the
 * rows.
 */
type ReasonsByLabel = Partial<Record<TextKey, string>>;

/** Makes rows from reasons by their labels. */
const listOf = (reasons: ReasonsByLabel): ReasonRow[] =>
  (Object.entries(reasons) as [TextKey, string][]).map(([key, reason]) => ({ key, label: key, reason }));

/** The last row in the lists for guests. */
const OWN_ROW: ReasonRow = { key: 'other', label: 'others', reason: OWN };

/**
 * Puts the row for one's own words at the end, so the lists passed in must not contain it. The
 * lists for hosts do not go through here and end with an "others" entry of their own.
 */
const guestList = (reasons: ReasonsByLabel): ReasonRow[] => [...listOf(reasons), OWN_ROW];

/**
 * Both tables must have the three kinds, so `reasonsFor` finds a list for whichever kind it is
 * given.
 */
type Reasons = Record<'cancel' | 'withdraw' | 'reject', readonly ReasonRow[]>;

/** The reasons to cancel, withdraw or decline. The back end knows them by exactly these texts. */
const USUAL: Reasons = {
  cancel: [
    { key: 'late_delivery', label: 'late_delivery', reason: 'Late delivery' },
    { key: 'noDelivery', label: 'no_delivery', reason: 'Host didn’t deliver the car' },
    { key: 'host_request', label: 'host_request', reason: 'Host requested to cancel the booking' },
    { key: 'mind_change', label: 'mind_change', reason: 'I have changed my mind about the booking' },
    {
      key: 'host_not_reachable',
      label: 'host_not_reachable',
      reason: 'Host is not reachable / Invalid contact from the host',
    },
    { key: 'scheduled', label: 'scheduled_for_new_booking', reason: 'I am scheduled for a new booking' },
    OWN_ROW,
  ],
  withdraw: [
    { key: 'irresponsive', label: 'host_taking_long_time', reason: 'Host is taking a long time to respond' },
    { key: 'reschedule', label: 'i_need_to_reschedule', reason: 'I need to reschedule' },
    { key: 'mind_change', label: 'mind_change', reason: 'I have change my mind about the booking' },
    OWN_ROW,
  ],
  reject: [
    {
      key: 'trip_delayed',
      label: 'trip_delayed',
      reason: 'Car is not available - previous trip delayed',
    },
    {
      key: 'under maintenance',
      label: 'under_maintenance',
      reason: 'Car is not available - under maintenance',
    },
    {
      key: 'changed_mind',
      label: 'changed_mind_regarding_availability',
      reason: 'I change my mind regarding my car’s availability',
    },
    { key: 'contact', label: 'unable_to_contact_the_guest', reason: 'Unable to contact the guest' },
    { key: 'delivery', label: 'unable_to_arrange_delivery', reason: 'Unable to arrange delivery' },
    {
      key: 'not_comfortable',
      label: 'not_comfortable_with_the_booking',
      reason: 'I’m not comfortable with the booking.',
    },
    { key: 'others', label: 'others', reason: 'Others' },
  ],
};

/**
 * The texts are not interchangeable with those in `USUAL`, even under the same label. "Host didn't
 * deliver the car" has a straight apostrophe here and a curly one there, and
 * `driver_not_available` has a longer text under `reject` than under `withdraw`. Changing a text,
 * even by one character, changes what is sent, and `sayReason` then no longer recognises reasons
 * stored with the former wording.
 */
const INDONESIAN: Reasons = {
  cancel: guestList({
    late_delivery: 'Late delivery',
    trip_delayed: 'Car is not available - previous trip delayed',
    no_delivery: "Host didn't deliver the car",
    unable_to_arrange_delivery: 'Unable to arrange delivery',
    delivery_unavailable: 'Korvi delivery unavailable',
    not_serving_delivery: 'Not serving for delivery',
    host_request: 'Host requested to cancel the booking',
    mind_change: 'I have change my mind about the booking',
    host_not_reachable: 'Host is not reachable / Invalid contact from the host',
    without_driving_license_or_license_not_active:
      'Does not have driving license / driving license is not active',
    want_to_change_schedule: 'Want to change the schedule / wrong input schedule',
    want_without_driver: 'Want to without driver',
    want_to_change_car_type: 'Want to change car type',
    delivery_location_too_far: 'Delivery location is too far',
    goverment_regulation: 'Government regulation',
    cannot_contact_host: 'Cannot contact the host',
    host_ask_for_additional_payment: 'Host asking for additional payment',
    car_unavailable_at_the_moment: 'Car is not available at the moment',
    host_ask_to_cancel_without_reason: 'Host asked to cancel without reason',
    destination_trip_out_korvi_coverage_area: 'Destination trip out of Korvi coverage area',
    refuse_to_give_additional_documents: 'Refuse to give Additional documents',
    host_inappropriate_behavior: 'Host inappropriate behavior',
    got_ill: 'I am ill',
    picked_wrong_service: 'Pick wrong service',
  }),
  withdraw: guestList({
    host_taking_long_time: 'Host is taking a long time to respond',
    i_need_to_reschedule: 'I need to reschedule',
    mind_change: 'I have change my mind about the booking',
    without_driving_license_or_license_not_active:
      'Does not have driving license / driving license is not active',
    want_to_change_schedule: 'Want to change the schedule / wrong input schedule',
    want_without_driver: 'Want to without driver',
    want_to_change_car_type: 'Want to change car type',
    driver_not_available: 'Driver is not available',
    car_location_too_far: 'Car location is too far',
    car_cannot_be_delivered: 'Car cannot be delivery',
    cannot_contact_host: 'Cannot contact the host',
    host_ask_for_additional_payment: 'Host asking for additional payment',
    host_car_unavailable: 'Host car is not available',
    host_ask_to_cancel_without_reason: 'Host asked to cancel without reason',
    destination_trip_out_korvi_coverage_area: 'Destination trip out of Korvi coverage area',
    goverment_regulation: 'Government regulation',
    host_inappropriate_behavior: 'Host inappropriate behavior',
    korvi_not_helpful_and_hard_to_communicate: 'Korvi are not helpful and hard to communicate',
    feeling_scam: 'I feel scam',
    korvi_ask_to_change_to_other_car: 'Korvi ask to change to other car',
  }),
  reject: listOf({
    trip_delayed: 'Car is not available - previous trip delayed',
    under_maintenance: 'Car is not available - under maintenance',
    changed_mind_regarding_availability: "I change my mind regarding my car's availability",
    unable_to_contact_the_guest: 'Unable to contact the guest',
    unable_to_arrange_delivery: 'Unable to arrange delivery',
    delivery_unavailable: 'Korvi delivery unavailable',
    guest_refuse_taking_car_pool: 'Guest refuse to take in car pool',
    not_comfortable_with_the_booking: "I'm not comfortable with the booking",
    guest_refuse_to_get_survey: 'Guest refuse to get survey',
    without_driving_license_or_license_not_active:
      'Does not have driving license / driving license is not active',
    want_without_driver: 'Want to without driver',
    car_unavailable_at_the_moment: 'Car is not available at the moment',
    driver_not_available: 'Driver is not available at the moment',
    not_serving_delivery: 'Not serving for delivery',
    delivery_location_too_far: 'Delivery location is too far',
    guest_destination_too_far: 'Guest destination is too far',
    goverment_regulation: 'Government regulation',
    refuse_to_give_additional_documents: 'Refuse to give Additional documents',
    destination_trip_out_korvi_coverage_area: 'Destination trip out of Korvi coverage area',
    guest_not_quailifed: 'Guest are not qualified',
    blacklisted_guest: 'Blacklisted guest',
    guest_inappropriate_behavior: 'Guest inappropriate behavior',
    not_set_car_availability: "Didn't set car availability",
    got_ill: 'I am ill',
    picked_wrong_service: 'Pick wrong service',
    guest_refuse_rent_regulation: 'Guest refuse rent regulation',
    others: OWN,
  }),
};

/**
 * "ID" is the one country with its own table; other codes, and a country that is not known yet,
 * get the usual one. The shared list itself is returned, not a copy, so repeated calls give the
 * same row objects.
 */
export const reasonsFor = (kind: keyof Reasons, country: string | undefined): readonly ReasonRow[] =>
  (country === 'ID' ? INDONESIAN : USUAL)[kind];

/** Why a host rejects an inspection. */
export const INSPECTION_REASONS: readonly ReasonRow[] = listOf({
  fuel_indicator: 'Fuel indicator',
  partial_losses: 'Partial losses',
  car_damage: 'Car damage',
  image_not_clear: 'Image not clear',
});

/** Why a member calls off a driver. */
export const DRIVER_REASONS: readonly ReasonRow[] = listOf({
  wm_reason_late: 'Took too long to get a Wheelmate',
  wm_reason_time: 'Wrong booking time',
  wm_reason_place: 'Wrong pickup/dropoff point',
  wm_reason_destination: 'Driver did not arrive destination',
  wm_reason_car: 'Wrong car',
  wm_reason_other: OWN,
});

/**
 * Joins the lists of both tables and both extra lists, because `sayReason` is not told which
 * country or action a stored text came from. A list added to this module has to be added here too,
 * or its reasons will be shown untranslated. This is built once, on loading, so it must stand
 * below the tables.
 */
const ALL = [
  ...[USUAL, INDONESIAN].flatMap((reasons) => Object.values(reasons).flat()),
  ...INSPECTION_REASONS,
  ...DRIVER_REASONS,
];

/** A reason as the back end keeps it, in the reader's language. What people have typed themselves stays as it is. */
export function sayReason(reason: string | null | undefined, t: Translate): string {
  // The match is exact, and the first one wins. Several texts occur in more than one list, which
  // does no harm while they share a label. "Others" has two labels, and the guest row comes first,
  // so it reads as `others` even when it was sent for a driver. Null or undefined matches no row
  // and goes on to `oneLine`.
  const known = ALL.find((row) => row.reason === reason);
  return known ? t(known.label) : oneLine(reason);
}
