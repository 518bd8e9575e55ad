/*
 * Shows the first page of the checkout: notes on the car, the choices the guest has in the car's
 * country, and a footer with the price and the button to go on. The choices, the quote and the
 * state of the price live in useStepOne, while the page itself keeps only what is open, loading or
 * marked as missing. Pressing next asks step.goOn() what is missing, and the answer decides
 * between a message, a dialog and a scroll to the services.
 */
import { PriceBreakdown } from 'App/domain/booking/PriceBreakdown';
import type { CheckoutStepOneParams } from 'App/domain/car/visit';
import { useHostTrackedRate } from 'App/domain/person/hostTrackedRate';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack } from 'App/navigation/openRoute';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ServiceKind } from './services/carServices';
import { ChoicesInIndonesia, ChoicesInMalaysia } from './stepOne/Choices';
import { ImportantNotes, notesOn } from './stepOne/ImportantNotes';
import { StepOneFooter } from './stepOne/StepOneFooter';
import { useStepOne } from './stepOne/useStepOne';

/** How far the page scrolls to show the services with a missing address. */
const SERVICES_TOP = scale(100);

export default function CheckoutScreenStepOne({ route: { params } }: ScreenProps<CheckoutStepOneParams>) {
  const { item, bookingDuration } = params;
  const { top } = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  const { acceptanceRate } = useHostTrackedRate(item.user);
  const step = useStepOne(params);
  const { country, quote } = step;
  // Set by the Indonesian choices through setLoading. The footer counts as loading while this is
  // true or step.priceState is 'loading', and any state but 'current' marks its price as outdated.
  const [isAddOnLoading, setAddOnLoading] = useState(false);
  const [isPriceOpen, setPriceOpen] = useState(false);
  const [marksMissing, setMarksMissing] = useState(false);
  // The service the address dialog asks about. Undefined keeps that dialog closed.
  const [withoutAddress, setWithoutAddress] = useState<ServiceKind>();

  const pressNext = () => {
    const missing = step.goOn();
    // There is an address, but the service has turned it down.
    if (missing && step.refusal) return showFlashMessage(step.refusal, 'danger');
    // Undefined, for nothing missing, comes this way too and just leaves the dialog closed, while
    // a kind of service opens it. Only 'addOn' gets past this line, as its gap is marked in the
    // page and not in a dialog.
    if (missing !== 'addOn') return setWithoutAddress(missing);
    // Nothing here sets this back to false, so the Indonesian choices get the mark until the page
    // is closed.
    setMarksMissing(true);
    scroller.current?.scrollTo({ y: SERVICES_TOP, animated: true });
  };
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar
        leftIcon={Images.leftArrow}
        leftAction={goBack}
        title="checkout_title"
        subtitle="checkout_first_step"
      />
      <ScrollView ref={scroller} contentContainerStyle={styles.content}>
        <ImportantNotes
          notes={notesOn(item, quote, country, acceptanceRate)}
          place={item.location.addressLine2}
        />
        {country === 'ID' ? (
          <ChoicesInIndonesia
            {...{ item, step, bookingDuration, marksMissing }}
            setLoading={setAddOnLoading}
          />
        ) : (
          <ChoicesInMalaysia item={item} step={step} />
        )}
      </ScrollView>
      <StepOneFooter
        quote={quote}
        isLoading={isAddOnLoading || step.priceState === 'loading'}
        isOutdated={step.priceState !== 'current'}
        refusal={step.refusal}
        loadPrice={step.loadPrice}
        showDetails={() => setPriceOpen(true)}
        next={pressNext}
      />
      <PriceBreakdown
        showPriceModal={isPriceOpen}
        onPress={() => setPriceOpen(false)}
        price={{ ...quote, addOn: step.choices.addOn }}
        country={country}
        noCTA
      />
      <AddressReminder kind={withoutAddress} hide={() => setWithoutAddress(undefined)} />
    </View>
  );
}

/** Malaysia: asks for the address of a selected service. */
function AddressReminder({ kind, hide }: { kind: ServiceKind | undefined; hide: () => void }) {
  // The dialog needs a title even while it is hidden, so undefined falls back to 'delivery'. That
  // gives 'checkout_delivery_address_missing' as title and
  // 'checkout_delivery_address_missing_hint' below it. A new kind of service needs both texts
  // under its own name.
  const text = `checkout_${kind ?? 'delivery'}_address_missing` as const;
  return (
    <ConfirmDialog
      visible={kind !== undefined}
      title={text}
      subtitle={`${text}_hint`}
      onConfirmation={hide}
      hideModal={hide}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, paddingBottom: Metrics.doubleSection },
});
