/*
 * Puts an inspection on one scrolling page: reference picture, overall photos, a section that
 * depends on the type, and the odometer. A press on any photo, in whichever section, ends in the
 * same state here, and the viewer at the bottom shows that photo. The sections hold no state of
 * their own and only report the press.
 */
import { useT } from 'App/base/translations/Translator';
import type { BookingInspection, InspectionMediaEntry } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { PhotoViewer } from 'App/ui/photos/PhotoViewer';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ConditionField } from '../ConditionField';
import { InspectionDamagesView, type InspectionSectionProps } from './InspectionDamagesView';
import { addressOf, InspectionPhotoRow, photosOf } from './InspectionPhotoRow';

/** All that was photographed and written at pick-up or at return. */
export function InspectionBody({ inspection }: { inspection: BookingInspection }) {
  // The entry that was pressed, or null while nothing is enlarged. Closing the viewer sets it back
  // to null.
  const [enlarged, enlarge] = useState<InspectionMediaEntry | null>(null);
  // May be empty even with an entry chosen, if that has no address. The viewer then gets no photos
  // and no start.
  const address = enlarged && addressOf(enlarged);
  const { type, damages, condition } = inspection;
  // Marked parts or a note are enough. A `start` inspection with no damages and an empty condition
  // skips the section, and an `end` inspection never shows it.
  const hasDamages = type === 'start' && Boolean(damages.length || condition);
  // The counterpart for a return, where a note or a single highlight photo is enough. As the types
  // differ, at most one of the two sections appears.
  const hasHighlights = type === 'end' && Boolean(condition || photosOf(inspection, 'highlights').length);
  return (
    <ScrollView style={styles.area} contentContainerStyle={styles.content}>
      <PictureView picture={Images.inspectRef} width="100%" height={180} />
      <InspectionPhotoRow photos={photosOf(inspection, 'covers', 'return')} onPress={enlarge} />
      {hasDamages && <InspectionDamagesView inspection={inspection} onPhoto={enlarge} />}
      {hasHighlights && <InspectionHighlightsView inspection={inspection} onPhoto={enlarge} />}
      <InspectionOdometerView inspection={inspection} onPhoto={enlarge} />
      <PhotoViewer
        photos={address ? [address] : []}
        start={address ? 0 : undefined}
        onClose={() => enlarge(null)}
        closeIcon={Images.leftArrowWhite}
      />
    </ScrollView>
  );
}

/**
 * The condition is tested with a ternary because `&&` would pass an empty string on as a child of
 * the view.
 */
const InspectionHighlightsView = ({ inspection, onPhoto }: InspectionSectionProps) => (
  <View style={styles.section}>
    <AppText tKey="inspection_highlight" accessibilityRole="header" bold />
    <InspectionPhotoRow photos={photosOf(inspection, 'highlights')} onPress={onPhoto} />
    {inspection.condition ? (
      <ConditionField text={inspection.condition} placeholder="no_issue_described" />
    ) : null}
  </View>
);

/**
 * Shown for both types of inspection, even without a photo or a mileage.
 */
function InspectionOdometerView({ inspection, onPhoto }: InspectionSectionProps) {
  const t = useT();
  // Only the first odometer photo is used. With none, `photo` is undefined, which disables the
  // press and leaves the picture without an address.
  const [photo] = photosOf(inspection, 'odometer');
  return (
    <View style={styles.section}>
      <AppText tKey="car_inspection_odometer_label" accessibilityRole="header" bold />
      <Tappable
        disabled={!photo}
        accessibilityLabel={t('car_inspection_odometer_label')}
        onPress={() => photo && onPhoto(photo)}
        style={styles.odometer}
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
 * The odometer frame gets its height from its width: 339 wide gives 180 high. The picture fills
 * 100% of that, so without the ratio it would have no height to fill.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { gap: Metrics.section, padding: Metrics.section, paddingBottom: Metrics.doubleSection },
  section: { gap: Metrics.section },
  odometer: {
    aspectRatio: 113 / 60,
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.lightGreyDarker,
    borderRadius: Metrics.borderRadius,
  },
});
