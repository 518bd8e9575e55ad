/*
 * Collects a plate, an identity number and a postcode, validates them with Formik and Yup, and
 * passes them to lookUpVehicle. A car that is found opens InsuranceCarScreen, while a refusal or a
 * failure opens a window with the reason. During the request another window shows a moving car and
 * a bar. It has to close before the reason opens, so the reason is set after a delay.
 */
import { type Translate, useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { FormScope } from 'App/ui/forms/FormScope';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { useArrival } from 'App/ui/pages/useArrival';
import { useLater } from 'App/ui/pages/useLater';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useFormik } from 'formik';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { object, string } from 'yup';
import { ConfirmRow } from './ConfirmRow';
import { FullWindow, RefusalWindow } from './FullWindow';
import { compact, type LookupWish, lookUpVehicle } from './vehicleLookup';

/**
 * The star lets an empty text through, so an empty field breaks only the "required" rule and gets
 * only that message.
 */
const CAPITALS_AND_DIGITS = /^[A-Z0-9]*$/;

/**
 * Takes t so that the messages are in the member's language. The transforms run before the rules,
 * which therefore judge the compacted text. A postcode must be exactly five digits: 50050 passes,
 * 5005 does not.
 */
const lookupSchema = (t: Translate) =>
  object({
    vehicleLicenseId: string()
      .transform(compact)
      .required(t('insurance_plate_missing'))
      .matches(CAPITALS_AND_DIGITS, t('insurance_plate_odd')),
    identityNumber: string()
      .transform(compact)
      .required(t('insurance_identity_missing'))
      .matches(CAPITALS_AND_DIGITS, t('insurance_identity_odd')),
    postalCode: string()
      .transform(compact)
      .required(t('insurance_postcode_odd'))
      .matches(/^\d{5}$/, t('insurance_postcode_odd')),
  });

const EMPTY: LookupWish = {
  vehicleLicenseId: '',
  identityNumber: '',
  postalCode: '',
  isReconditioned: false,
};

/** Milliseconds between the two windows: iPhones lose one that opens while another closes. */
const WINDOW_GAP = 500;

/** Asks for a car and its owner, looks them up, and opens the first step to a quote. */
export function VehicleLookupForm() {
  const t = useT();
  const later = useLater();
  const [reason, setReason] = useState<string>();
  // Serves refusals with a message alone, and is handed to onFailed as it is, where the third
  // argument tells a lost connection from other failures. A text that is missing or empty is
  // replaced by one of the two general messages.
  const explain = (text?: string, _?: unknown, isLost?: boolean) =>
    later(WINDOW_GAP, () => setReason(text || t(isLost ? 'network_error' : 'something_went_wrong')));
  const { submit, isSending } = useSubmit({
    send: async (typed: LookupWish) => {
      // Formik submits the values as typed, not as the schema transformed them, so they are
      // compacted once more before they are sent.
      const vehicleLicenseId = compact(typed.vehicleLicenseId);
      const identityNumber = compact(typed.identityNumber);
      const postalCode = compact(typed.postalCode);
      const wish = { ...typed, vehicleLicenseId, identityNumber, postalCode };
      const found = await lookUpVehicle(wish);
      // The wish travels with the result because onDone needs the identity number in the form that
      // was looked up. Outcomes of another kind pass through unchanged.
      return found.kind === 'done' ? { ...found, data: { wish, search: found.data } } : found;
    },
    onDone: ({ wish: { identityNumber }, search }) =>
      openRoute('InsuranceCarScreen', { identityNumber, search }),
    onRefused: ({ message }) => explain(message),
    onFailed: explain,
  });
  const form = useFormik({
    initialValues: EMPTY,
    // As a function, the schema is built anew at each validation and so uses the t of the latest
    // render.
    validationSchema: () => lookupSchema(t),
    onSubmit: submit,
  });
  const { vehicleLicenseId, identityNumber, postalCode, isReconditioned } = form.values;
  return (
    <FormScope form={form}>
      <View>
        <FormTextInput
          formikProps={form}
          formikKey="vehicleLicenseId"
          label="insurance_plate"
          placeholder="ABC1234"
          autoCapitalize="characters"
          maxLength={10}
        />
        <FormTextInput
          formikProps={form}
          formikKey="identityNumber"
          label="insurance_identity"
          placeholder="123456121234"
          autoCapitalize="characters"
        />
        <FormTextInput
          formikProps={form}
          formikKey="postalCode"
          label="insurance_postcode"
          placeholder="50050"
          keyboardType="number-pad"
          maxLength={8}
          note={<AppText tKey="insurance_postcode_hint" small italic />}
        />
      </View>
      <ConfirmRow
        text="insurance_reconditioned"
        isTicked={isReconditioned}
        onTick={(isTicked) => void form.setFieldValue('isReconditioned', isTicked)}
      />
      <SubmitButton
        form={form}
        title="insurance_request"
        isValid={Boolean(vehicleLicenseId && identityNumber && postalCode)}
      />
      <LookupProgress isRunning={isSending} />
      <RefusalWindow reason={reason} button="insurance_resubmit" onPress={() => setReason(undefined)} />
    </FormScope>
  );
}

/** Milliseconds after which the window closes, though the answer may still come. */
const LONGEST = 30_000;

function LookupProgress({ isRunning }: { isRunning: boolean }) {
  const [isOver, setOver] = useState(false);
  // Each change of isRunning starts afresh. A second lookup gets its own 30 seconds, and the
  // cleanup stops the timer of a finished one from hiding the window of the next. clearTimeout
  // accepts undefined, so the idle case needs no test.
  useEffect(() => {
    setOver(false);
    const timer = isRunning ? setTimeout(() => setOver(true), LONGEST) : undefined;
    return () => clearTimeout(timer);
  }, [isRunning]);
  return (
    <FullWindow visible={isRunning && !isOver} label="insurance_looking_up" color={Colors.primary}>
      <DrivingCar />
      <AppText tKey="insurance_looking_up" accessibilityRole="header" bold subheader white centered />
      <Progress />
    </FullWindow>
  );
}

/**
 * The bar runs on time, not on how far the lookup has come, and shares LONGEST with the timer that
 * closes the window. A progress of 0.5 gives a width of 50%.
 */
function Progress() {
  const progress = useArrival(LONGEST, Easing.linear);
  const width = progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.bar, { width }]} />
    </View>
  );
}

const car = { source: require('@mdi/svg/svg/car-side.svg'), tint: Colors.snow };
const ROAD = 200;
const SIDE = 64;

function DrivingCar() {
  // The ref keeps one value across renders. A new one each time would run the effect again, since
  // it depends on the value, and the car would start over.
  const way = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(way, { toValue: 1, duration: 2200, easing: Easing.linear, useNativeDriver: false }),
    );
    loop.start();
    // The loop has no end of its own, so it must be stopped when the window's content goes away.
    return () => loop.stop();
  }, [way]);
  // The car starts at -64, wholly to the left of the road, and ends at 200, just past its right
  // edge; halfway it is at 68. The road clips what lies outside it, so the jump back between
  // rounds is not seen.
  const translateX = way.interpolate({ inputRange: [0, 1], outputRange: [-SIDE, ROAD] });
  return (
    <View style={styles.road}>
      <Animated.View style={{ width: SIDE, transform: [{ translateX }] }}>
        <PictureView picture={car} size={SIDE} />
      </Animated.View>
    </View>
  );
}

/**
 * Both clippings matter: the track gives the square bar its round ends, and the road hides the car
 * at either side.
 */
const styles = StyleSheet.create({
  track: {
    width: '100%',
    height: 8,
    marginTop: Metrics.section,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: Colors.snow,
  },
  bar: { height: 8, backgroundColor: Colors.secondary },
  road: { width: ROAD, overflow: 'hidden', borderBottomWidth: 3, borderBottomColor: Colors.secondary },
});
