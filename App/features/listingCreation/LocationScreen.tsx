import { AddressFields, addressLinesOf } from 'App/domain/place/AddressFields';
import { PlaceBox } from 'App/domain/place/PlaceBox';
import { openRoute } from 'App/navigation/openRoute';
import type { Place } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import CarActions from 'App/state/car';
import { FormSwitchRow } from 'App/ui/forms/FormikSwitchRow';
import { FormPage } from 'App/ui/forms/FormPage';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { useFormik } from 'formik';
import { StepTitles } from './StepTitles';
import { useKeepTyped } from './useKeepTyped';

/** Where the car stands. */
export default function LocationScreen() {
  const dispatch = useAppDispatch();
  const listing = useAppSelector(({ car }) => car.activeData);
  const place = listing?.location;
  const form = useFormik({
    initialValues: { ...addressLinesOf(place), disableLocation: place?.disableLocation ?? false },
    // Fills the fields anew for another place.
    enableReinitialize: true,
    onSubmit: (values) => {
      dispatch(CarActions.carSet(withLines(values)));
      openRoute('AboutCarScreen');
    },
  });
  const withLines = (values: typeof form.values) => ({ location: { ...place, ...values } });
  useKeepTyped(form.values, withLines);
  const choose = (found: Place | null) => dispatch(CarActions.carSet({ location: found ?? undefined }));
  const hasBegun = Object.values(listing ?? {}).some((value) => value !== undefined);
  return (
    <FormPage form={form} button={<SubmitButton form={form} title="next_btn" isValid={hasBegun} />}>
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
