/*
 * Saves a new address for the member: they choose a place, complete its address lines and submit.
 * The chosen place is the state everything else hangs on: the form takes its initial values from
 * it, the address fields appear only once it is set, and the submit button needs it along with a
 * first line that isn't blank. After a successful submission the new address goes to the opener's
 * `setDelivery`, and then the page goes back.
 */
import { AddressFields, addressLinesOf, trimLines } from 'App/domain/place/AddressFields';
import { PlaceBox } from 'App/domain/place/PlaceBox';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { Place } from 'App/services/records';
import { FormPage } from 'App/ui/forms/FormPage';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useFormik } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AddAddressParams } from './params';

function useNewAddress({ setDelivery }: NonNullable<AddAddressParams>) {
  const [place, setPlace] = useState<Place | null>(null);
  const goBack = useGoBack();
  // The opener gets the address before the page closes, so its choice is already up to date when
  // it shows again. Without a `setDelivery` the address is still sent, only nobody is told.
  const { submit } = useSubmit({
    send: api.userAddress,
    onDone: (address) => {
      setDelivery?.(address);
      goBack?.();
    },
  });
  // Formik compares initial values by content, so the new object built on each render doesn't
  // reset what was typed. Only a place with other address lines does, and then edits to the former
  // ones are lost.
  const form = useFormik({
    initialValues: addressLinesOf(place),
    // Fills the fields anew for another place.
    enableReinitialize: true,
    onSubmit: async (values) => {
      // The typed lines come last in the spread, so they win over those of the chosen place, whose
      // other fields are kept.
      if (place) await submit({ ...place, ...trimLines(values) });
    },
  });
  return { place, setPlace, form, goBack };
}

export default function AddAddressScreen({ route: { params = {} } }: ScreenProps<AddAddressParams>) {
  const { type, title = 'add_address_title' } = params;
  // Every type but 'delivery', even a missing one, gets the tracker subtitle, unless the opener
  // passes its own as the address list does.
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
          <AppText tKey={title} accessibilityRole="header" bold headline primaryColor />
          <AppText tKey={subtitle} />
        </View>
        {/* A car in the other country is delivered there. */}
        <PlaceBox place={place} onChoose={setPlace} abroad />
        {place && <AddressFields form={form} />}
      </FormPage>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  titles: { gap: Metrics.halfSection, marginBottom: Metrics.section },
});
