/*
 * Lets the member name a place, swap it for another through a search, and save it. The chosen
 * place lives in component state and the name in the form; they are joined only when sent. A place
 * from the search must pass the trip zone lookup before it replaces the current one, and a refused
 * place opens a notice instead. After saving, the screens close before the caller is told.
 */
import { LocationSearchModal } from 'App/domain/place/LocationSearchModal';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { Place } from 'App/services/records';
import { FormHeader } from 'App/ui/forms/FormHeader';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { ListField } from 'App/ui/forms/ListField';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { useFormik } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { closeScreens } from './closeScreens';
import { LocationNotAvailableModal } from './LocationNotAvailableModal';
import type { SavePlaceParams } from './params';
import { findTripEnd } from './zones';

/** Saves a place under a name of the member's own. */
export default function WheelMateAddressFormScreen({ route: { params } }: ScreenProps<SavePlaceParams>) {
  // Jump is handed to closeScreens after saving, and is 1 unless the caller asks for more.
  const { location, jump = 1, callback } = params;
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  // Starts as the place passed in; afterwards only a search result that passed the lookup replaces
  // it.
  const [place, setPlace] = useState(location);
  const [isSearchOpen, setSearchOpen] = useState(false);
  const [isUnavailable, setUnavailable] = useState(false);
  // The typed name is spread last, so it wins over any name the place carries. The callback is
  // optional and runs after the screens are closed, so it should not count on this screen still
  // being there.
  const saving = useSubmit({
    send: ({ name }: { name: string }) => api.userAddress({ ...place, name }),
    onDone: () => {
      closeScreens(jump);
      callback?.();
    },
  });
  const form = useFormik({ initialValues: { name: location.name ?? '' }, onSubmit: saving.submit });
  // Closes the search first, so the notice does not have to open on top of it. Null means that
  // nothing was picked, and nothing changes.
  const change = async (next: Place | null) => {
    setSearchOpen(false);
    if (!next) return;
    const found = await findTripEnd(next);
    // Only null opens the notice; any other empty result ends quietly. Either way the earlier
    // place and name stay as they were.
    if (!found) return setUnavailable(found === null);
    setPlace(next);
    // The old name belonged to the old place, so it is overwritten even if the member had typed
    // it. A place without a name empties the field, and the save button stays invalid until one is
    // typed.
    void form.setFieldValue('name', next.name ?? '');
  };
  // The Set drops a repeated line: "Mall Road" twice gives "Mall Road", while "Mall Road" and
  // "Block 5" give "Mall Road,Block 5". The same text is shown and given to the field as its
  // spoken form.
  const address = [...new Set([place.addressLine1, place.addressLine2])].join(',');
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
      <FormPage
        form={form}
        button={
          <SubmitButton
            form={form}
            title="wm_save_address_btn"
            type="secondary"
            isValid={place.addressLine1 !== '' && form.values.name !== ''}
          />
        }
      >
        <FormHeader title="wm_add_place_title" subtitle="wm_add_place_text" />
        <FormTextInput formikProps={form} formikKey="name" label="wm_place_name" autoCapitalize="sentences" />
        <ListField
          label="car_detail_address_title"
          spoken={address}
          isOpen={isSearchOpen}
          onOpen={() => setSearchOpen(true)}
          arrow={<PictureView picture={Images.search} />}
        >
          <AppText>{address}</AppText>
        </ListField>
      </FormPage>
      <LocationSearchModal
        showSearchModal={isSearchOpen}
        setSearchModalVisibility={() => setSearchOpen(false)}
        selectedLocation={(next) => void change(next)}
      />
      <LocationNotAvailableModal isVisible={isUnavailable} handleClose={setUnavailable} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.background } });
