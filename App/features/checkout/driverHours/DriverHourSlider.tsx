/*
 * Lets the guest pick a number of hours on a slider that runs from SHORTEST_DRIVE to `longest`.
 * The number under the thumb is local state, so the large figure and the thumb follow a drag at
 * once. The parent hears a value through `onChoose` only when the drag ends, and whatever it then
 * passes as `hours` is shown again here.
 */
import { useT } from 'App/base/translations/Translator';
import { Slider } from 'App/ui/forms/Slider';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SHORTEST_DRIVE } from '../services/addOn/addOnRules';

interface DriverHourSliderProps {
  longest: number;
  hours: number;
  /** Hears the hours once the thumb is let go. */
  onChoose: (hours: number) => void;
}

export function DriverHourSlider({ longest, hours, onChoose }: DriverHourSliderProps) {
  const t = useT();
  const [shown, setShown] = useState(hours);
  // useState reads `hours` only on the first render, so without this effect a later change by the
  // parent would leave the old number on the slider. It runs only when `hours` changes, so renders
  // during a drag don't move the thumb back.
  useEffect(() => setShown(hours), [hours]);
  return (
    <View>
      <AppText tKey="checkout_driver_duration_hour_title" bold centered />
      <AppText bold centered primaryColor style={styles.hours}>
        {shown}
      </AppText>
      <View style={styles.row}>
        <AppText>{SHORTEST_DRIVE}</AppText>
        <Slider
          minimumValue={SHORTEST_DRIVE}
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

const styles = StyleSheet.create({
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
