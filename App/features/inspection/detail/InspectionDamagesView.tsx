import type { BookingInspection, InspectionMediaEntry } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { CAR_SIDES } from '../carParts';
import { ConditionNote } from './ConditionNote';
import { InspectionPartTile } from './InspectionPartTile';
import { InspectionPhotoRow } from './InspectionPhotoRow';
import { photosOf } from './photos';

export interface InspectionSectionProps {
  inspection: BookingInspection;
  /** A photo was pressed. */
  onPhoto: (photo: InspectionMediaEntry) => void;
}

export function InspectionDamagesView({ inspection, onPhoto }: InspectionSectionProps) {
  const { damages, condition } = inspection;
  // Each mark is proven by a photo: without one there is nothing to show of a side.
  const sides = damages.length ? CAR_SIDES.filter(({ side }) => photosOf(inspection, side).length) : [];
  return (
    <View style={styles.area}>
      {sides.length > 0 && <AppText tKey="car_inspection_damages" accessibilityRole="header" bold />}
      {sides.map((row) => (
        <Fragment key={row.side}>
          <InspectionSideDamages {...row} inspection={inspection} onPhoto={onPhoto} />
          <Divider />
        </Fragment>
      ))}
      {condition ? <ConditionNote text={condition} /> : null}
    </View>
  );
}

function InspectionSideDamages({
  side,
  title,
  parts,
  inspection,
  onPhoto,
}: InspectionSectionProps & (typeof CAR_SIDES)[number]) {
  return (
    <View style={styles.area}>
      <AppText tKey={title} bold />
      <View style={styles.parts}>
        {parts.map((part) => (
          <InspectionPartTile
            key={part.slug}
            part={part}
            isDamaged={inspection.damages.some(({ slug }) => slug === part.slug)}
          />
        ))}
      </View>
      <InspectionPhotoRow photos={photosOf(inspection, side)} onPress={onPhoto} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: Metrics.section },
  parts: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});
