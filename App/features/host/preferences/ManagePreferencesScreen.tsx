import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { FormButton } from 'App/ui/forms/FormButton';
import { TabbedPages } from 'App/ui/pages/TabbedPages';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet } from 'react-native';
import type { OwnListingParams } from '../params';
import { useOwnListing } from '../useOwnListing';
import { PricingTab } from './EditPricingScreen';
import { HostAvailabilityCalendar } from './HostAvailabilityCalendar';
import { SettingsTab } from './SettingsTab';

/** The days, price and ways of booking of one car. */
export default function ManagePreferencesScreen({ route: { params } }: ScreenProps<OwnListingParams>) {
  const { uuid } = params;
  const car = useOwnListing(uuid);
  return (
    <TitledPage title="preferences_header" subtitle={car?.registrationNo}>
      <TabbedPages
        hideCount
        tabs={[
          {
            key: 'availability',
            name: 'availability_header',
            page: <AvailabilityTab key="days" uuid={uuid} />,
          },
          { key: 'pricing', name: 'pricing_header', page: <PricingTab key="price" uuid={uuid} /> },
          { key: 'settings', name: 'settings_header', page: <SettingsTab key="settings" uuid={uuid} /> },
        ]}
      />
    </TitledPage>
  );
}

function AvailabilityTab({ uuid }: OwnListingParams) {
  const car = useOwnListing(uuid);
  return (
    <ScrollView contentContainerStyle={styles.days}>
      <HostAvailabilityCalendar
        days={{ offered: car?.availableDates ?? [], booked: car?.bookedDates ?? [] }}
      />
      <FormButton
        type="secondary"
        icon={Images.editWhite}
        iconStyle={styles.pencil}
        title="host_edit_availability"
        onPress={() => openRoute('EditAvailabilityScreen', { uuid })}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pencil: { top: 8 },
  days: { flexGrow: 1, justifyContent: 'space-between', padding: Metrics.section },
});
