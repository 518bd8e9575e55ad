import { PriceBreakdown } from 'App/domain/booking/PriceBreakdown';
import type { CheckoutStepOneParams } from 'App/domain/car/visit';
import { useHostTrackedRate } from 'App/domain/person/hostTrackedRate';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack } from 'App/navigation/openRoute';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ServiceKind } from './services/DeliveryPickupServices';
import { AddressReminder } from './stepOne/AddressReminder';
import { ChoicesInIndonesia } from './stepOne/ChoicesInIndonesia';
import { ChoicesInMalaysia } from './stepOne/ChoicesInMalaysia';
import { ImportantNotes } from './stepOne/ImportantNotes';
import { notesOn } from './stepOne/nextStep';
import { StepOneFooter } from './stepOne/StepOneFooter';
import { useStepOne } from './stepOne/useStepOne';

/** Where the services stand that are marked as incomplete. */
const SERVICES_AT = scale(100);

export default function CheckoutScreenStepOne({ route: { params } }: ScreenProps<CheckoutStepOneParams>) {
  const { item, bookingDuration } = params;
  const { top } = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  const { acceptanceRate } = useHostTrackedRate(item.user);
  const step = useStepOne(params);
  const { code, quote } = step;
  const [isLookingUp, setLookingUp] = useState(false);
  const [isPriceOpen, setPriceOpen] = useState(false);
  const [marksMissing, setMarksMissing] = useState(false);
  const [reminder, setReminder] = useState<ServiceKind>();

  const next = () => {
    const missing = step.next();
    if (missing !== 'addOn') return setReminder(missing);
    setMarksMissing(true);
    scroller.current?.scrollTo({ y: SERVICES_AT, animated: true });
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
          notes={notesOn(item, quote, code, acceptanceRate)}
          place={item.location.addressLine2}
        />
        {code === 'ID' ? (
          <ChoicesInIndonesia {...{ item, step, bookingDuration, marksMissing }} setLoading={setLookingUp} />
        ) : (
          <ChoicesInMalaysia item={item} step={step} />
        )}
      </ScrollView>
      <StepOneFooter
        quote={quote}
        isLoading={isLookingUp || step.standing === 'asking'}
        isOutdated={step.standing !== 'current'}
        askAgain={step.askAgain}
        showDetails={() => setPriceOpen(true)}
        next={next}
      />
      <PriceBreakdown
        showPriceModal={isPriceOpen}
        onPress={() => setPriceOpen(false)}
        price={{ ...quote, addOn: step.choices.addOn }}
        country={code}
        noCTA
      />
      <AddressReminder kind={reminder} hide={() => setReminder(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, paddingBottom: Metrics.doubleSection },
});
