/*
 * Keeps one address in local state for each end of the trip and hands both, with the booking
 * period, to the car step. Pressing a row opens the list of saved places, or a search when there
 * are none at hand, and the list answers through the callback that choose makes. Submitting
 * compares the zones of the two ends, then either shows the unavailable notice or goes on through
 * useCarStep, whose result also feeds the car dialog.
 */
import { LocationSearchModal } from 'App/domain/place/LocationSearchModal';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { WheelMateAddress } from 'App/services/records/chauffeur';
import { FormButton } from 'App/ui/forms/FormButton';
import { OptionCard } from 'App/ui/forms/OptionCard';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CarSourceDialog } from './CarSourceDialog';
import { LocationNotAvailableModal } from './LocationNotAvailableModal';
import { type ChosenPlace, isSameAsPickup, type MapParams, type TripEnd } from './params';
import { HoursRow, Section } from './TripParts';
import { useCarStep } from './useCarStep';
import { isSameZone } from './zones';

/** Chooses both ends of a trip from the saved places, without a map. */
export default function WheelMateAddressScreen({ route: { params } }: ScreenProps<MapParams>) {
  const { startDate, endDate } = params.selectedDate;
  const saved = useFreshlyLoaded(api.getAddress);
  const [pickup, setPickup] = useState<WheelMateAddress>();
  const [dropoff, setDropoff] = useState<WheelMateAddress>();
  const [isSearchOpen, setSearchOpen] = useState(false);
  const [isUnavailable, setUnavailable] = useState(false);
  const carStep = useCarStep();

  // Takes the end first and the place later, so that open can hand the picker a callback already
  // bound to its row. A "same as pick-up" answer copies the current pick-up into the drop-off and
  // stops there, as it is not an address itself.
  const choose = (end: TripEnd) => (place: ChosenPlace) => {
    if (isSameAsPickup(place)) return setDropoff(pickup);
    // The trip also ends at its pick-up, until the member chooses another place.
    if (end === 'pickup') setPickup(place);
    // Runs for both ends, so choosing a new pick-up also replaces a drop-off that was chosen
    // before it.
    setDropoff(place);
  };
  const open = (end: TripEnd) => {
    // An empty list and one that has not loaded both count as no saved places, and the press leads
    // to the search.
    if (!saved.data?.length) return setSearchOpen(true);
    // The option makes no sense for the pick-up itself, and before a pick-up exists it would copy
    // undefined into the drop-off.
    const hidePickupOption = end === 'pickup' || !pickup;
    openRoute('WheelMateSelectAddressScreen', { setAddress: choose(end), hidePickupOption });
  };
  const submit = () => {
    if (!pickup || !dropoff) return;
    // Checked before the car step, so a trip between different zones opens the notice and passes
    // nothing on.
    if (!isSameZone(pickup, dropoff)) return setUnavailable(true);
    // The spread builds a new pick-up object, which leaves the notes of the address held in state
    // as they were.
    carStep.goOn({
      pickupAddress: { ...pickup, notes: '' },
      dropoffAddress: dropoff,
      pickupTime: startDate,
      dropoffTime: endDate,
    });
  };
  // Without the undefined check, two ends that are both still empty would compare as equal ids.
  const isSame = dropoff !== undefined && dropoff.id === pickup?.id;
  // The third item stays undefined until an end is chosen, and the card then shows its warning
  // look and the add_address text. The same-as-pick-up key is a non-empty string, so it earns the
  // tick just as a real address line does.
  const rows = [
    ['pickup', 'wm_pickup_address', pickup?.addressLine1],
    ['dropoff', 'wm_dropoff_address', isSame ? 'wm_same_as_pickup' : dropoff?.addressLine1],
  ] as const;
  return (
    <View style={styles.page}>
      <ScrollView>
        <Section title="wm_booking_period">
          <HoursRow start={startDate} end={endDate} />
        </Section>
        <Section title="wm_places_title">
          <AppText tKey="wm_places_text" />
          <AppText tKey="wm_places_choose" caption bold />
          {rows.map(([end, title, address]) => (
            <OptionCard
              key={end}
              title={title}
              subtitle={address ?? 'add_address'}
              customIcon={address ? Images.tick : Images.hintOrange}
              customStyles={address ? styles.chosen : styles.missing}
              onPress={() => open(end)}
            />
          ))}
        </Section>
      </ScrollView>
      <View style={styles.button}>
        <FormButton title="submit_btn" isValid={Boolean(pickup && dropoff)} onPress={submit} />
      </View>
      <LocationSearchModal
        showSearchModal={isSearchOpen}
        setSearchModalVisibility={() => setSearchOpen(false)}
        selectedLocation={(location) => {
          setSearchOpen(false);
          // A found place is not set as an end here. It goes to the address form, and nothing
          // opens when the search gives no location.
          if (location) openRoute('WheelMateAddressFormScreen', { location });
        }}
      />
      <CarSourceDialog {...carStep} />
      <LocationNotAvailableModal isVisible={isUnavailable} handleClose={setUnavailable} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  chosen: { borderColor: Colors.green },
  missing: { borderColor: Colors.warning, backgroundColor: Colors.warning },
  button: { padding: Metrics.section },
});
