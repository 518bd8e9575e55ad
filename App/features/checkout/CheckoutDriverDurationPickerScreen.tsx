import type { ScreenProps } from 'App/navigation/lazyScreen';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DriverHourSlider } from './driverHours/DriverHourSlider';
import type { DriverHoursParams } from './params';

export default function CheckoutDriverDurationPickerScreen({
  route: { params },
}: ScreenProps<DriverHoursParams>) {
  const { bookingDuration, duration, onSelectDuration } = params;
  const [hours, setHours] = useState(duration);
  const [isWholeTrip, setWholeTrip] = useState(duration === bookingDuration);
  const [isExplained, setExplained] = useState(false);
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack();

  const choose = (chosen: number) => {
    setHours(chosen);
    setWholeTrip(chosen === bookingDuration);
  };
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
      <Explanation visible={isExplained} hide={() => setExplained(false)} />
    </View>
  );
}

const Explanation = ({ visible, hide }: { visible: boolean; hide: () => void }) => (
  <BottomModal visible={visible} hideModal={hide} centered contentStyle={styles.explanation}>
    <ScrollView style={styles.text}>
      <AppText tKey="checkout_driver_duration_instruction" lh={20} />
    </ScrollView>
    <Button small title="Saya mengerti" onPress={hide} />
  </BottomModal>
);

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
  explanation: { width: scale(320), alignSelf: 'center', gap: Metrics.section, padding: Metrics.section },
  text: { flexGrow: 0, maxHeight: 400 },
});
