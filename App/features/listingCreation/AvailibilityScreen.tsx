import { useCountry } from 'App/context/country';
import { DeliveryQuestion, NoDriverWarning, SharingSwitches } from 'App/domain/car/SharingSwitches';
import { canBeBooked, changedTogether, type SharingMode, type SharingModes } from 'App/domain/car/sharing';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormPage } from 'App/ui/forms/FormPage';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { useState } from 'react';
import { StepTitles } from './StepTitles';
import { useListingPage } from './useListingPage';
import { useSaveStep } from './useSaveStep';

/** How guests may book the car. Saved together with its price. */
export default function AvailibilityScreen() {
  const { code: country = 'MY' } = useCountry();
  const { listing, enter } = useListingPage('preferences');
  const { isSending, submit } = useSaveStep('preferences');
  const [question, setQuestion] = useState<'driver' | 'delivery'>();
  const close = () => setQuestion(undefined);
  const modes: SharingModes = {
    isInstant: listing.isInstant ?? false,
    allowDelivery: listing.allowDelivery ?? country !== 'ID',
    allowDriver: listing.allowDriver ?? false,
    allowBookingWithoutDriver: listing.allowBookingWithoutDriver ?? false,
  };
  const change = (mode: SharingMode, value: boolean) => enter(changedTogether(mode, value));
  const save = () => {
    if (!canBeBooked(country, modes)) setQuestion('driver');
    else if (country === 'MY' && !modes.allowDelivery) setQuestion('delivery');
    else void submit(modes);
  };
  return (
    <FormPage
      form={{ isSubmitting: isSending, handleSubmit: save }}
      button={
        <SendingPlace isSending={isSending}>
          <FormButton title="save_btn" onPress={save} />
        </SendingPlace>
      }
    >
      <StepTitles title="preferences_menu" />
      <SharingSwitches country={country} modes={modes} onChange={change} />
      <NoDriverWarning visible={question === 'driver'} onClose={close} />
      <DeliveryQuestion
        visible={question === 'delivery'}
        onClose={close}
        onAnswer={(allowDelivery) => {
          close();
          void submit({ ...modes, allowDelivery });
        }}
      />
    </FormPage>
  );
}
