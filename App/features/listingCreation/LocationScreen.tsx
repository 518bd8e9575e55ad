import { AddressFields, addressLinesOf, trimLines } from 'App/domain/place/AddressFields';
import { PlaceBox } from 'App/domain/place/PlaceBox';
import { openRoute } from 'App/navigation/openRoute';
import type { Place } from 'App/services/records';
import { FormSwitchRow } from 'App/ui/forms/FormikSwitchRow';
import { FormPage } from 'App/ui/forms/FormPage';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { useFormik } from 'formik';
import { StepTitles } from './StepTitles';
import { useListingPage, useTyped } from './useListingPage';

/** Where the car stands. */
export default function LocationScreen() {
  const { listing, enter, handOn } = useListingPage('location');
  const place = listing.location;
  const form = useFormik({
    initialValues: { ...addressLinesOf(place), disableLocation: place?.disableLocation ?? false },
    // Fills the fields anew for another place.
    enableReinitialize: true,
    onSubmit: async (values) => {
      handOn(withLines({ ...values, ...trimLines(values) }));
      openRoute('AboutCarScreen');
    },
  });
  const withLines = (values: typeof form.values) => ({ location: { ...place, ...values } });
  useTyped(form.values, (values) => {
    // The fields also change when they are filled anew: after a choice of place, and when NEXT has trimmed them.
    if (form.dirty) enter(withLines(values));
  });
  // A host who hides where the car stands wants to hide every place.
  const choose = (found: Place | null) =>
    enter({ location: { ...found, disableLocation: form.values.disableLocation } });
  // Guests search by position: without one they would never find the car.
  const hasPosition = place?.geo !== undefined || place?.latitude !== undefined;
  return (
    <FormPage form={form} button={<SubmitButton form={form} title="next_btn" isValid={hasPosition} />}>
      <StepTitles title="where_is_your_car_title" subtitle="where_is_your_car_subtitle" />
      <PlaceBox place={place} onChoose={choose} />
      {(place?.name || place?.addressLine1) && <AddressFields form={form} />}
      <FormSwitchRow
        formikProps={form}
        formikKey="disableLocation"
        title="disable_actual_location"
        subtitle="disable_actual_location_sub"
      />
    </FormPage>
  );
}
