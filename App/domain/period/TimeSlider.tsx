/*
 * Lets people choose a time on a slider that counts in half-hour steps, while the callers deal in
 * texts such as "09:00am". `stepOf` turns the texts into steps on the way in, and `timeOfStep`
 * turns the steps back into texts on the way out. No time is stored here, so the text on the thumb
 * changes during a drag only if the parent passes the time from `onSlide` back in as `time`.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { Slider } from 'App/ui/forms/Slider';
import { AppText } from 'App/ui/text/AppText';
import { StyleSheet, View } from 'react-native';
import { stepOf, timeOfStep } from './periodRules';
import { TimeSliderStyles } from './TimeSliderStyles';

interface TimeSliderProps {
  /** Translation key. */
  label: TextKey;
  /**
   * Sets the position of the thumb and is also the text on it, shown as it comes.
   */
  time: string;
  /** The hours in which people can pick up and return cars. */
  minimumValue: string;
  maximumValue: string;
  disabled: boolean;
  /** Called while the thumb is moving. */
  onSlide: (time: string) => void;
  /**
   * Called with the last time when the thumb is let go.
   */
  onRelease: (time: string) => void;
}

/** Chooses a time of the day in steps of half an hour. */
export function TimeSlider(props: TimeSliderProps) {
  const { label, time, minimumValue, maximumValue, disabled, onSlide, onRelease } = props;
  const t = useT();
  const text = disabled ? TimeSliderStyles.thumbDisabledStyle : TimeSliderStyles.thumbTextStyle;
  return (
    <View style={styles.row}>
      <AppText tKey={label} bold style={[styles.label, disabled && styles.faint]} />
      <Slider
        minimumValue={stepOf(minimumValue)}
        maximumValue={stepOf(maximumValue)}
        values={[stepOf(time)]}
        onChange={([step = 0]) => onSlide(timeOfStep(step))}
        onEnd={([step = 0]) => onRelease(timeOfStep(step))}
        disabled={disabled}
        labels={[t(label)]}
        spoken={timeOfStep}
        thumbWidth={80}
        thumb={() => (
          <View style={TimeSliderStyles.thumbStyle}>
            <AppText style={text}>{time}</AppText>
          </View>
        )}
        style={TimeSliderStyles.container}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { width: 72 },
  faint: { opacity: 0.2 },
});
