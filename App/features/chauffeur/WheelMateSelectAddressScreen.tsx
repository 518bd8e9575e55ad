/*
 * Lists the member's saved addresses and hands the chosen one to the screen that opened it,
 * through `setAddress`. A chosen address and a newly searched one both pass through `check`, which
 * looks up the area and compares it with the area of the other end, if one was given. A new
 * address goes on to the address form and the list is loaded again afterwards. The same-as-pickup
 * choice is a mark instead of an address and skips the check.
 */
import { useT } from 'App/base/translations/Translator';
import { AddressRow } from 'App/domain/place/AddressRow';
import { deleteAddress } from 'App/domain/place/deleteAddress';
import { LocationSearchModal } from 'App/domain/place/LocationSearchModal';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useLoaded } from 'App/requests/useLoaded';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { Address, Place } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { Divider } from 'App/ui/lists/Divider';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { closeScreens } from './closeScreens';
import { LocationNotAvailableModal } from './LocationNotAvailableModal';
import { SAME_AS_PICKUP, type SavedPlacesParams } from './params';
import { findTripEnd } from './zones';

/** The member's saved places, one of which becomes an end of the trip. */
export default function WheelMateSelectAddressScreen({ route: { params } }: ScreenProps<SavedPlacesParams>) {
  const t = useT();
  const { setAddress, hidePickupOption = false, geofenceID, callback } = params;
  const { data, isLoading, isFailed, refusal, load } = useLoaded(api.getAddress);
  // With the pickup option on show it is chosen from the start, so the submit button works at
  // once. Without it nothing is chosen and the button stays invalid until a row is tapped.
  const [chosen, setChosen] = useState<Address | typeof SAME_AS_PICKUP | undefined>(
    hidePickupOption ? undefined : SAME_AS_PICKUP,
  );
  const [isSearchOpen, setSearchOpen] = useState(false);
  const [isUnavailable, setUnavailable] = useState(false);

  /** The place with its area, if it can be an end of this trip. */
  const check = async (place: Partial<Place>) => {
    // Undefined and other empty answers mean different things: undefined ends the submission as
    // cancelled, while an empty result counts as done and reaches `onDone`, where it opens the
    // not-available dialog.
    const data = await findTripEnd(place, geofenceID ? { geofenceID } : undefined);
    return data === undefined ? { kind: 'cancelled' as const } : { kind: 'done' as const, data };
  };
  // The address handed over is the one `check` returned, not the row that was tapped, so it
  // carries its area. The opener gets it before this one screen is closed.
  const choice = useSubmit({
    send: check,
    onDone: (address) => {
      if (!address) return setUnavailable(true);
      setAddress(address);
      callback?.();
      closeScreens(1);
    },
  });
  const addition = useSubmit({
    send: check,
    onDone: (address) => {
      if (!address) return setUnavailable(true);
      // Takes the area off again, so the address form receives only the place itself.
      const { geofenceID: _, ...location } = address;
      // Two lists may be out of date after an addition: the one on this screen and whatever the
      // opener keeps, so both are refreshed.
      const reload = () => {
        void load();
        callback?.();
      };
      openRoute('WheelMateAddressFormScreen', { location, jump: 1, callback: reload });
    },
  });
  const removal = useSubmit({
    send: async (address: Address) => {
      const outcome = await deleteAddress(address);
      if (outcome.kind === 'done') callback?.();
      // The address replaces the answer's own data, so that `onDone` knows which row is gone.
      // Other outcomes pass through unchanged.
      return outcome.kind === 'done' ? { ...outcome, data: address } : outcome;
    },
    onDone: (address) => {
      // Clears the choice only if it was the deleted address; otherwise submit could still send a
      // place that no longer exists. The updater form reads the choice as it is now, since the
      // member may have tapped another row during the request.
      setChosen((now) => (now?.id === address.id ? undefined : now));
      void load();
    },
  });
  // A saved address goes through the check, and its `onDone` closes one screen. Same-as-pickup
  // needs no request, so it is set at once and closes two: this screen and the one beneath it.
  const submit = () => {
    if (!chosen) return;
    if (chosen !== SAME_AS_PICKUP) return void choice.submit(chosen as Address);
    setAddress(SAME_AS_PICKUP);
    closeScreens(2);
  };
  // The indicator and the failure notice depend on there being no data yet, so a reload leaves the
  // present rows in view.
  return (
    <TitledPage
      title="wm_select_address"
      button={
        <SendingPlace isSending={choice.isSending || addition.isSending}>
          <FormButton title="submit_btn" isValid={chosen !== undefined} onPress={submit} />
        </SendingPlace>
      }
    >
      <ScrollView>
        {!hidePickupOption && (
          <AddressRow
            address={{ name: t('wm_same_as_pickup') }}
            isChosen={chosen === SAME_AS_PICKUP}
            onChoose={() => setChosen(SAME_AS_PICKUP)}
          />
        )}
        {!data && isLoading && <LoadingIndicator />}
        {!data && (isFailed || refusal) && <LoadFailure onRetry={load} />}
        {(data ?? []).map((address) => (
          <Fragment key={address.id}>
            <AddressRow
              address={address}
              isChosen={chosen?.id === address.id}
              onChoose={() => setChosen(address)}
              onDelete={() => void removal.submit(address)}
            />
            <Divider />
          </Fragment>
        ))}
        <Tappable onPress={() => setSearchOpen(true)} style={styles.add}>
          <PictureView picture={Images.plus} />
          <AppText tKey="add_address_text" bold primaryColor />
        </Tappable>
      </ScrollView>
      <LocationSearchModal
        showSearchModal={isSearchOpen}
        setSearchModalVisibility={() => setSearchOpen(false)}
        selectedLocation={(place) => {
          // Closed before the check starts, so the search is no longer open when the result brings
          // up the form or the dialog. The place can be missing, and then nothing is sent.
          setSearchOpen(false);
          if (place) void addition.submit(place);
        }}
      />
      <LocationNotAvailableModal isVisible={isUnavailable} handleClose={setUnavailable} />
    </TitledPage>
  );
}

const styles = StyleSheet.create({
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: Metrics.section,
  },
});
