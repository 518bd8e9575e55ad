/*
 * Lists what the search found about a car in disabled fields and lets the member go on once a box
 * is ticked. Nothing is edited or loaded here: the route's parameters are passed unchanged to the
 * owner step.
 */
import { useScreenView } from 'App/context/useScreenView';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { useState } from 'react';
import { ConfirmRow } from './ConfirmRow';
import type { CarParams } from './params';

/**
 * Pairs of a label and the field of vehicleData it shows, in the order of the page. A field that
 * is null or undefined is shown as an empty box, while a number such as 2018 is turned into text.
 */
const FIELDS = [
  ['insurance_brand', 'vehicleMake'],
  ['insurance_year', 'yearOfManufacture'],
  ['insurance_model', 'vehicleModel'],
  ['insurance_engine_cc', 'vehicleEngineCC'],
  ['insurance_engine_no', 'vehicleEngine'],
  ['insurance_chassis_no', 'vehicleChassis'],
] as const;

/** Shows the car that was found, for the member to confirm. */
export default function InsuranceCarScreen({ route: { params } }: ScreenProps<CarParams>) {
  useScreenView('ZG_car_detail');
  // Starts unticked on each new visit, so the car has to be confirmed again.
  const [isConfirmed, setConfirmed] = useState(false);
  const { vehicleData } = params.search;
  return (
    <TitledPage title="insurance_car_title">
      <FormPage
        button={
          <FormButton
            title="next_btn"
            isValid={isConfirmed}
            onPress={() => openRoute('InsuranceCarOwnerScreen', params)}
          />
        }
      >
        {FIELDS.map(([label, field]) => (
          <FormTextInput key={field} disabled label={label} value={String(vehicleData[field] ?? '')} />
        ))}
        <ConfirmRow text="insurance_car_confirm" isTicked={isConfirmed} onTick={setConfirmed} />
      </FormPage>
    </TitledPage>
  );
}
