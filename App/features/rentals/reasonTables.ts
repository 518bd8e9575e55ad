/**
 * Builds lists of reasons from plain objects in which each property name is a translation key and
 * each value is the fixed text for the back end. One pair becomes one row, in the order in which
 * it is written, so moving a line moves the row and "others" stays last only while it is written
 * last. The lists are looked up by country code, and a code without a list gives undefined, which
 * the caller has to handle. A new reason needs a translation under the same name, as the types
 * accept any string.
 */
export interface ReasonRow {
  /**
   * Equal to `label`, and unique within a list because property names are. `trip_delayed`, for
   * example, is both the key and the label of its row.
   */
  key: string;
  /** Translation key of what the user reads. */
  label: string;
  /** What the back end is told, whatever the language. */
  reason: string;
}

/** By the names of their labels. */
const listOf = (reasons: Record<string, string>): ReasonRow[] =>
  Object.entries(reasons).map(([key, reason]) => ({ key, label: key, reason }));

/** Why bookings are called off, by country; a country without a list has its few usual reasons. */
export const REASON_TABLES: { reject: Partial<Record<string, readonly ReasonRow[]>> } = {
  reject: {
    ID: listOf({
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
      others: 'Others',
    }),
  },
};
