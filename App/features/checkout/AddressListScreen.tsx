/*
 * Shows the saved addresses as a radio group, with one choice shared by the rows, the box for the
 * other end of the trip and the row that adds an address. That choice lives in `useAddresses`; the
 * parts here only read it and call `choose`. It leaves the page through the proceed button, which
 * hands it to the opener and goes back. Pages of type 'normal' have no such button and serve for
 * looking through, adding and deleting addresses.
 */
import type { TextKey } from 'App/base/translations/en';
import { AddressRow } from 'App/domain/place/AddressRow';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { type Address, isSameId } from 'App/services/records';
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
import type { AddressKind, AddressListParams } from './params';
import { useAddresses } from './useAddresses';

/**
 * Translation keys, not finished texts. Where `sameAs` is missing, the page shows no box for the
 * other end.
 */
interface Texts {
  heading: TextKey;
  /** The label of the box that takes over the address at the other end of the trip. */
  sameAs?: TextKey;
}

/**
 * As a full Record, this must get an entry for each new kind of address before the code compiles.
 * Only the two trip ends have a `sameAs`, and each names the opposite one: 'pick-up' offers
 * 'same_as_drop_off'.
 */
const TEXTS: Record<AddressKind, Texts> = {
  delivery: { heading: 'select_delivery_address' },
  'pick-up': { heading: 'select_pick_up_address', sameAs: 'same_as_drop_off' },
  'drop-off': { heading: 'select_drop_off_address', sameAs: 'same_as_pick_up' },
  billing: { heading: 'select_billing_address' },
  tracker: { heading: 'car_detail_address_title' },
  normal: { heading: 'car_detail_address_title' },
};

/** The member chooses one of their saved addresses, which the page hands to `setDelivery`. */
export default function AddressListScreen({ route: { params = {} } }: ScreenProps<AddressListParams>) {
  const { type = 'normal', title, setDelivery } = params;
  const { heading, sameAs } = TEXTS[type];
  // `saved` keeps the rest of what the hook returns: the list, its loading state and the functions
  // that change it. The hook gets the params as they came, so a missing type is still missing
  // there, while this page reads it as 'normal'.
  const { chosen, otherEnd, ...saved } = useAddresses(params);
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack();

  // Rows and box only change the choice; this is where the page calls `setDelivery`. Leaving by
  // the arrow in the header skips it.
  const proceed = () => {
    if (chosen) setDelivery?.(chosen);
    goBack?.();
  };
  // The ticks are worked out from the id of the chosen address, not stored. If the other end has
  // id 7, ticking the box also marks row 7 in the list, choosing row 7 ticks the box, and choosing
  // row 8 unticks it. Unticking passes undefined to `choose`, and the proceed button stays
  // disabled as long as nothing is chosen.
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
          {sameAs && otherEnd && (
            <SameAsOption
              label={sameAs}
              isTicked={isSameId(chosen?.id, otherEnd.id)}
              onTick={(isTicked) => saved.choose(isTicked ? otherEnd : undefined)}
            />
          )}
          <View style={styles.list}>
            <RadioGroup>
              {saved.addresses.map((address) => (
                <Fragment key={address.id}>
                  <AddressRow
                    address={address}
                    isChosen={isSameId(chosen?.id, address.id)}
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
        <FormButton title="proceed_btn" isValid={Boolean(chosen)} onPress={proceed} style={styles.proceed} />
      )}
    </View>
  );
}

interface SameAsOptionProps {
  label: TextKey;
  isTicked: boolean;
  onTick: (isTicked: boolean) => void;
}

/**
 * Holds no state of its own: a press reports the opposite of `isTicked`, and the box changes only
 * when the parent renders it with the new value.
 */
const SameAsOption = ({ label, isTicked, onTick }: SameAsOptionProps) => (
  <Tappable
    accessibilityRole="checkbox"
    aria-checked={isTicked}
    onPress={() => onTick(!isTicked)}
    style={styles.sameAs}
  >
    <View style={[styles.box, isTicked && styles.ticked]}>
      {isTicked && <PictureView picture={Images.checked} size={14} />}
    </View>
    <AppText tKey={label} />
  </Tappable>
);

/**
 * Kinds without an entry fall back to 'add_address_delivery_hint' in `AddAddressRow`.
 */
const HINTS: Partial<Record<AddressKind, TextKey>> = {
  tracker: 'add_address_tracker_subtitle',
  billing: 'add_address_billing_hint',
};

interface AddAddressRowProps {
  type: AddressKind;
  /** Chooses the new address. */
  onAdded: (address: Address) => void;
}

/**
 * The other page calls `onAdded` once the address is saved, then comes back here. The new address
 * is then the chosen one, but the opener of this list gets it only when the member proceeds.
 */
function AddAddressRow({ type, onAdded }: AddAddressRowProps) {
  const add = () =>
    openRoute('AddAddressScreen', {
      type,
      setDelivery: onAdded,
      title: 'add_address_text',
      subtitle: HINTS[type] ?? 'add_address_delivery_hint',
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
  sameAs: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection, minHeight: 44 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.lightGreyDark,
    borderRadius: 4,
  },
  ticked: { borderColor: Colors.primary, backgroundColor: Colors.primary },
  list: { borderWidth: 1, borderColor: Colors.lightGrey, borderRadius: 4 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.halfSection,
    minHeight: 56,
    paddingHorizontal: Metrics.section,
  },
  proceed: { margin: Metrics.section },
});
