import { LocationSearchModal } from 'App/domain/place/LocationSearchModal';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { Place } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { InputBoxStyles } from 'App/ui/forms/InputBoxStyles';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useFormik } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AddAddressParams } from './params';

/** The member can correct these lines of the place that they have found. */
const FIELDS = [
  { key: 'addressLine1', label: 'form_label_address_line_one', placeholder: 'Floor/ Unit' },
  { key: 'addressLine2', label: 'form_label_address_line_two', placeholder: 'Damansara Heights' },
  { key: 'stateRegionProvince', label: 'form_label_state', placeholder: 'Kuala Lumpur' },
  { key: 'postalCode', label: 'form_label_postcode', placeholder: '50490' },
] as const;

type Values = Record<(typeof FIELDS)[number]['key'], string>;

const valuesOf = (place: Place | null): Values => ({
  addressLine1: place?.addressLine1 ?? '',
  addressLine2: place?.addressLine2 ?? '',
  stateRegionProvince: place?.stateRegionProvince ?? '',
  postalCode: place?.postalCode ?? '',
});

function useNewAddress({ setDelivery }: NonNullable<AddAddressParams>) {
  const [place, setPlace] = useState<Place | null>(null);
  const goBack = useGoBack();
  const { submit } = useSubmit({
    send: api.userAddress,
    onDone: (address) => {
      setDelivery?.(address);
      goBack?.();
    },
  });
  const form = useFormik({
    initialValues: valuesOf(place),
    // Fills the fields anew for another place.
    enableReinitialize: true,
    onSubmit: async (values) => {
      if (place) await submit({ ...place, ...values });
    },
  });
  return { place, setPlace, form, goBack };
}

export default function AddAddressScreen({ route: { params = {} } }: ScreenProps<AddAddressParams>) {
  const { type, title = 'add_address_title' } = params;
  const {
    subtitle = type === 'delivery' ? 'add_address_delivery_subtitle' : 'add_address_tracker_subtitle',
  } = params;
  const { place, setPlace, form, goBack } = useNewAddress(params);
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar leftIcon={goBack && Images.leftArrow} leftAction={goBack} />
      <FormPage
        form={form}
        button={
          <SubmitButton
            form={form}
            title="submit_btn"
            isValid={place !== null && form.values.addressLine1.trim() !== ''}
          />
        }
      >
        <View style={styles.titles}>
          <AppText tKey={title} accessibilityRole="header" bold headline primaryColor>
            {title}
          </AppText>
          <AppText tKey={subtitle}>{subtitle}</AppText>
        </View>
        <PlaceBox place={place} onChoose={setPlace} />
        {place &&
          FIELDS.map(({ key, label, placeholder }) => (
            <FormTextInput
              key={key}
              formikProps={form}
              formikKey={key}
              label={label}
              placeholder={placeholder}
            />
          ))}
      </FormPage>
    </View>
  );
}

/** Opens the search for places, and shows the chosen one. */
function PlaceBox({ place, onChoose }: { place: Place | null; onChoose: (place: Place | null) => void }) {
  const [isSearching, setSearching] = useState(false);
  const choose = (found: Place | null) => {
    setSearching(false);
    onChoose(found);
  };
  return (
    <>
      <Tappable onPress={() => setSearching(true)} style={[InputBoxStyles.wrapper, styles.place]}>
        {place ? (
          <AppText shrink numberOfLines={2}>
            {place.name ?? place.addressLine1}
          </AppText>
        ) : (
          <AppText tKey="your_address" lighter />
        )}
        <PictureView picture={Images.search} />
      </Tappable>
      <LocationSearchModal
        showSearchModal={isSearching}
        setSearchModalVisibility={() => setSearching(!isSearching)}
        selectedLocation={choose}
        activeLocation={place}
      />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  titles: { gap: Metrics.halfSection, marginBottom: Metrics.section },
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Metrics.halfSection,
    minHeight: 52,
    marginBottom: Metrics.section,
    paddingHorizontal: Metrics.section,
  },
});
