/*
 * Shows the odometer photo and the mileage, both for reading only. The photo can be pressed, which
 * hands its entry to the caller; the mileage sits in a disabled input.
 */
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import type { InspectionSectionProps } from './InspectionDamagesView';
import { addressOf, photosOf } from './photos';

export function InspectionOdometerView({ inspection, onPhoto }: InspectionSectionProps) {
  const t = useT();
  // Further odometer photos are ignored. An empty list gives undefined, which both the press and
  // the picture below allow for.
  const [photo] = photosOf(inspection, 'odometer');
  // The mileage is compared with undefined and not tested for truth, so 0 shows as "0" and only a
  // missing value leaves the placeholder.
  return (
    <View style={styles.area}>
      <AppText tKey="car_inspection_odometer_label" accessibilityRole="header" bold />
      <Tappable
        disabled={!photo}
        accessibilityLabel={t('car_inspection_odometer_label')}
        onPress={() => photo && onPhoto(photo)}
        style={styles.frame}
      >
        <PictureView picture={photo && addressOf(photo)} width="100%" height="100%" fit="cover" />
      </Tappable>
      <FormTextInput
        label="form_label_ending_mileage"
        placeholder="10000"
        keyboardType="numeric"
        disabled
        value={inspection.mileage === undefined ? '' : String(inspection.mileage)}
      />
    </View>
  );
}

/**
 * The ratio gives the frame a height before any picture has loaded, 120 for a width of 226, and
 * the hidden overflow keeps the picture inside the rounded corners.
 */
const styles = StyleSheet.create({
  area: { gap: Metrics.section },
  frame: {
    aspectRatio: 113 / 60,
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.lightGreyDarker,
    borderRadius: Metrics.borderRadius,
  },
});
