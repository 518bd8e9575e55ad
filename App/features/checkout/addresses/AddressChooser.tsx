/*
 * Lists the saved addresses as radio rows, with a row to add another and, for some purposes, a box
 * that takes the address of the trip's other end. The type in the params selects the texts from
 * PURPOSES and decides whether there is a button to proceed. Rows, box and added addresses all
 * write to the one choice in useAddresses. It reaches the opener through setDelivery when the
 * guest proceeds.
 */
import { openRoute } from 'App/navigation/openRoute';
import type { Address } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { Divider } from 'App/ui/lists/Divider';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AddressKind, AddressListParams } from '../params';
import { AddressRow } from './AddressRow';
import { isSame, PURPOSES } from './addressChoice';
import { SameAsOption } from './SameAsOption';
import { useAddresses } from './useAddresses';

/** Picks one of the saved addresses for whoever has opened the page. */
export function AddressChooser({ params = {} }: { params: AddressListParams }) {
  // Opened without params, the page is the plain list of type 'normal': no button to proceed, so a
  // choice made there is not handed to anyone.
  const { type = 'normal', title, preferenceAddress, setDelivery } = params;
  // Only 'pick-up' and 'drop-off' have a sameAs text. For 'pick-up' it is 'same_as_drop_off', and
  // the box shows only if the opener also passed preferenceAddress.
  const { heading, sameAs } = PURPOSES[type];
  const { choice, ...saved } = useAddresses(params);
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack();

  // The opener gets the address before the page closes. The button is valid only with a choice, so
  // undefined is not sent from here.
  const proceed = () => {
    setDelivery?.(choice);
    goBack?.();
  };
  // Loading and failure replace the list but not the button below it. As the choice starts with
  // the address passed in by the opener, the guest can proceed with that one before the list has
  // come. Unticking the box clears the choice and so disables the button, and if the other end's
  // address is also in the list, box and row are marked together, since both compare with isSame.
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <HeaderBar
        leftIcon={goBack && Images.leftArrow}
        leftAction={goBack}
        title={title || type === 'normal' ? 'car_detail_address_title' : undefined}
      />
      {saved.isLoading ? (
        <LoadingIndicator />
      ) : saved.isFailed ? (
        <LoadFailure onRetry={saved.load} />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <AppText tKey={heading} accessibilityRole="header" bold dark />
          {sameAs && preferenceAddress && (
            <SameAsOption
              label={sameAs}
              isTicked={isSame(choice, preferenceAddress)}
              onTick={(isTicked) => saved.choose(isTicked ? preferenceAddress : undefined)}
            />
          )}
          <View style={styles.box}>
            <RadioGroup>
              {saved.addresses.map((address) => (
                <Fragment key={address.id}>
                  <AddressRow
                    address={address}
                    isChosen={isSame(choice, address)}
                    onChoose={() => saved.choose(address)}
                    onDelete={() => saved.remove(address)}
                  />
                  <Divider />
                </Fragment>
              ))}
            </RadioGroup>
            <AddAddressRow type={type} onAdded={saved.choose} />
          </View>
        </ScrollView>
      )}
      {type !== 'normal' && (
        <FormButton title="proceed_btn" isValid={Boolean(choice)} onPress={proceed} style={styles.proceed} />
      )}
    </View>
  );
}

/**
 * Passed on to the page that adds an address.
 */
interface AddAddressRowProps {
  type: AddressKind;
  /** Whoever adds an address now wants it for this. */
  onAdded: (address: Address) => void;
}

function AddAddressRow({ type, onAdded }: AddAddressRowProps) {
  // The callback goes along as setDelivery, the same name under which this page got its own. Here
  // it is saved.choose, so a new address becomes the choice of this page first and reaches the
  // opener only when the guest proceeds.
  const add = () =>
    openRoute('AddAddressScreen', {
      type,
      setDelivery: onAdded,
      title: 'add_address_text',
      subtitle: 'add_address_delivery_hint',
    });
  return (
    <Tappable onPress={add} style={styles.add}>
      <PictureView picture={Images.plus} />
      <AppText tKey="add_address_text" bold primaryColor />
    </Tappable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.section },
  box: { borderWidth: 1, borderColor: Colors.lightGrey, borderRadius: 4 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.halfSection,
    minHeight: 56,
    paddingHorizontal: Metrics.section,
  },
  proceed: { margin: Metrics.section },
});
