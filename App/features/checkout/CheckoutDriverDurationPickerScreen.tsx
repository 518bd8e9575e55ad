/*
 * Lets the guest set for how many hours they want a driver, with a slider or with one tap for the
 * whole trip. The screen holds the hours and the tick, while the slider keeps its own copy of the
 * number as the thumb moves and reports it on release. The opener learns the result only on
 * submit, through `onSelectDuration`, before the page goes back.
 */
import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { Slider } from 'App/ui/forms/Slider';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ExplanationSheet } from './ExplanationSheet';
import type { DriverHoursParams } from './params';
import { MIN_DRIVER_HOURS } from './services/addOn/addOnRules';

export default function CheckoutDriverDurationPickerScreen({
  route: { params },
}: ScreenProps<DriverHoursParams>) {
  const { bookingDuration, duration, onSelectDuration } = params;
  const [hours, setHours] = useState(duration);
  // Kept apart from the hours because the tick can be taken away without changing them. With a
  // booking of 12 hours, ticking sets the hours to 12; unticking leaves them at 12 until the
  // slider is moved.
  const [isWholeTrip, setWholeTrip] = useState(duration === bookingDuration);
  const [isExplained, setExplained] = useState(false);
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack();

  // Sets both states together, so that the tick follows the slider: with a booking of 12 hours,
  // letting go at 12 ticks the box and at 8 unticks it.
  const choose = (chosen: number) => {
    setHours(chosen);
    setWholeTrip(chosen === bookingDuration);
  };
  // Only the number of hours is handed over, not the tick. The arrow in the header leaves without
  // calling the opener.
  const submit = () => {
    onSelectDuration(hours);
    goBack?.();
  };
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <HeaderBar
        leftIcon={goBack && Images.leftArrow}
        leftAction={goBack}
        title="checkout_driver_duration_title"
        subtitle="checkout_driver_duration_subtitle"
        rightIcon={Images.info_circle}
        rightAction={() => setExplained(true)}
      />
      <View style={styles.content}>
        <DriverHourSlider longest={bookingDuration} hours={hours} onChoose={choose} />
        <Tappable
          accessibilityRole="checkbox"
          aria-checked={isWholeTrip}
          onPress={() => (isWholeTrip ? setWholeTrip(false) : choose(bookingDuration))}
          style={styles.whole}
        >
          <SelectionCircle isChosen={isWholeTrip} />
          <AppText tKey="checkout_driver_whole_trip" shrink />
        </Tappable>
      </View>
      <FormButton title="submit_btn" onPress={submit} style={styles.submit} />
      <ExplanationSheet visible={isExplained} hide={() => setExplained(false)}>
        <AppText tKey="checkout_driver_duration_instruction" lh={20} />
      </ExplanationSheet>
    </View>
  );
}

interface DriverHourSliderProps {
  /**
   * The upper end of the slider, here the length of the booking. The lower end is
   * `MIN_DRIVER_HOURS`.
   */
  longest: number;
  hours: number;
  /** Called when the guest lets go of the thumb. */
  onChoose: (hours: number) => void;
}

function DriverHourSlider({ longest, hours, onChoose }: DriverHourSliderProps) {
  const t = useT();
  // Follows the thumb at every move, so the large number and the label on the thumb change at
  // once, while the parent's hours wait for the release.
  const [shown, setShown] = useState(hours);
  // The state above takes `hours` only on the first render. This brings in later changes from
  // outside: ticking the whole trip at 8 of 12 hours moves the thumb to 12.
  useEffect(() => setShown(hours), [hours]);
  return (
    <View>
      <AppText tKey="checkout_driver_duration_hour_title" bold centered />
      <AppText bold centered primaryColor style={styles.hours}>
        {shown}
      </AppText>
      <View style={styles.row}>
        <AppText>{MIN_DRIVER_HOURS}</AppText>
        <Slider
          minimumValue={MIN_DRIVER_HOURS}
          maximumValue={longest}
          values={[shown]}
          onChange={([value = shown]) => setShown(value)}
          onEnd={([value = shown]) => onChoose(value)}
          labels={[t('checkout_driver_duration_hour_title')]}
          thumbWidth={60}
          thumb={(value) => (
            <View style={styles.thumb}>
              <AppText white bold caption>
                {value}
              </AppText>
            </View>
          )}
          style={styles.slider}
        />
        <AppText>{longest}</AppText>
      </View>
    </View>
  );
}

/**
 * The content takes up the free height, which keeps the submit button at the bottom, and the
 * slider takes the width left between its two end numbers.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: {
    flex: 1,
    gap: Metrics.doubleSection,
    padding: Metrics.section,
    paddingTop: Metrics.doubleSection,
  },
  whole: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection, minHeight: 44 },
  submit: { margin: Metrics.section },
  hours: { fontSize: 56, lineHeight: 68 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection },
  slider: { flex: 1 },
  thumb: {
    height: 28,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: Colors.primary,
  },
});
