import { useCountry } from 'App/context/country';
import { DeliveryQuestion, NoDriverWarning, SharingSwitches } from 'App/domain/car/SharingSwitches';
import { canBeBooked, changedTogether, type SharingMode, type SharingModes } from 'App/domain/car/sharing';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { OwnListingParams } from '../params';
import { useChangeListing, useOwnListing } from '../useOwnListing';

export const SettingsTab = ({ uuid }: OwnListingParams) => (
  <ScrollView contentContainerStyle={styles.content}>
    <SharingSettings uuid={uuid} />
  </ScrollView>
);

/** How guests may book the car. Each change is saved at once. */
export function SharingSettings({ uuid }: OwnListingParams) {
  const { code: country = 'MY' } = useCountry();
  const car = useOwnListing(uuid);
  const changeListing = useChangeListing(uuid);
  const [question, setQuestion] = useState<'driver' | 'delivery'>();
  const close = () => setQuestion(undefined);
  if (!car) return null;
  const modes: SharingModes = {
    isInstant: car.isInstant ?? false,
    allowDelivery: car.allowDelivery ?? false,
    allowDriver: car.allowDriver ?? false,
    allowBookingWithoutDriver: car.allowBookingWithoutDriver ?? false,
  };
  const change = (mode: SharingMode, value: boolean) => {
    const changes = changedTogether(mode, value);
    if (!canBeBooked(country, { ...modes, ...changes })) return setQuestion('driver');
    if (country === 'MY' && mode === 'allowDelivery' && !value) setQuestion('delivery');
    for (const [name, on] of Object.entries(changes)) void changeListing({ [name]: on ? 'true' : 'false' });
  };
  return (
    <>
      <SharingSwitches country={country} modes={modes} onChange={change} />
      <NoDriverWarning visible={question === 'driver'} onClose={close} />
      <DeliveryQuestion
        visible={question === 'delivery'}
        onClose={close}
        onAnswer={(allowDelivery) => {
          close();
          void changeListing({ allowDelivery: allowDelivery ? 'true' : 'false' });
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { padding: Metrics.section } });
