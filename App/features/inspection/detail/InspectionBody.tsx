import type { BookingInspection, InspectionMediaEntry } from 'App/services/records';
import { PhotoViewer } from 'App/ui/photos/PhotoViewer';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { InspectionDamagesView } from './InspectionDamagesView';
import { InspectionHighlightsView } from './InspectionHighlightsView';
import { InspectionOdometerView } from './InspectionOdometerView';
import { InspectionPhotoRow } from './InspectionPhotoRow';
import { addressOf, photosOf } from './photos';

/** All that was photographed and written at pick-up or at return. */
export function InspectionBody({ inspection }: { inspection: BookingInspection }) {
  const [enlarged, enlarge] = useState<InspectionMediaEntry | null>(null);
  const address = enlarged && addressOf(enlarged);
  const { type, damages, condition } = inspection;
  const hasDamages = type === 'start' && Boolean(damages.length || condition);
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

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { gap: Metrics.section, padding: Metrics.section, paddingBottom: Metrics.doubleSection },
});
