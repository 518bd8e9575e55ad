/*
 * Shows what was marked as damaged, side by side of the car, followed by the written condition.
 * The fixed list of sides sets the order and supplies the parts, while the inspection tells which
 * parts are marked and which photos belong to a side. Presses on photos are passed up to the owner
 * of the viewer.
 */
import { useT } from 'App/base/translations/Translator';
import type { BookingInspection, CarPart, InspectionMediaEntry } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConditionField } from '../ConditionField';
import { CAR_SIDES, isMarked, partKey, partPicture } from '../carParts';
import { InspectionPhotoRow, photosOf } from './InspectionPhotoRow';

/**
 * Shared by the sections of the inspection page, which all draw from the same inspection and
 * report presses the same way.
 */
export interface InspectionSectionProps {
  inspection: BookingInspection;
  /** A photo was pressed. */
  onPhoto: (photo: InspectionMediaEntry) => void;
}

export function InspectionDamagesView({ inspection, onPhoto }: InspectionSectionProps) {
  const { damages, condition } = inspection;
  // Each side with a damaged part has a photo that shows it: without a photo there is nothing to tell of a side.
  const sides = damages.length ? CAR_SIDES.filter(({ side }) => photosOf(inspection, side).length) : [];
  // With a condition but no damages, `sides` is empty: the heading goes too and only the note
  // remains.
  return (
    <View style={styles.area}>
      {sides.length > 0 && <AppText tKey="car_inspection_damages" accessibilityRole="header" bold />}
      {sides.map((row) => (
        <Fragment key={row.side}>
          <InspectionSideDamages {...row} inspection={inspection} onPhoto={onPhoto} />
          <Divider />
        </Fragment>
      ))}
      {condition ? <ConditionField text={condition} placeholder="no_issue_described" /> : null}
    </View>
  );
}

/**
 * The row of `CAR_SIDES` is spread into the props, so side, title and parts come from one entry
 * and can't be mixed up.
 */
function InspectionSideDamages({
  side,
  title,
  parts,
  inspection,
  onPhoto,
}: InspectionSectionProps & (typeof CAR_SIDES)[number]) {
  // Lists all parts of the side, not just the damaged ones, so the marked tiles stand out among
  // the rest.
  return (
    <View style={styles.area}>
      <AppText tKey={title} bold />
      <View style={styles.parts}>
        {parts.map((part) => (
          <InspectionPartTile key={part.slug} part={part} isDamaged={isMarked(inspection.damages, part)} />
        ))}
      </View>
      <InspectionPhotoRow photos={photosOf(inspection, side)} onPress={onPhoto} />
    </View>
  );
}

function InspectionPartTile({ part, isDamaged }: { part: CarPart; isDamaged: boolean }) {
  const t = useT();
  // The slug gives the key, `left-rim-front` becoming `left_rim_front`, and the part's own label
  // is handed over as the third argument.
  const label = t(partKey(part.slug), {}, part.label);
  // The line break is there for the narrow tile. The spoken name has a space instead:
  // "Rim\n(front)" becomes "Rim (front)".
  const name = label.replace('\n', ' ');
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={isDamaged ? t('damaged_part_label', { value: name }) : name}
      style={[styles.tile, isDamaged && styles.damaged]}
    >
      <PictureView picture={partPicture(part.slug)} size={44} />
      <AppText caption centered>
        {label}
      </AppText>
    </View>
  );
}

/**
 * At 300 wide, three tiles of 90 and two gaps of 10 take 290, so a fourth wraps. The maximum stops
 * the tiles of a shorter last row at 96, where growth would otherwise stretch them.
 */
const styles = StyleSheet.create({
  area: { gap: Metrics.section },
  parts: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tile: {
    // Three in a row, whatever the width.
    flexBasis: '30%',
    flexGrow: 1,
    maxWidth: '32%',
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    backgroundColor: Colors.lightGreyLighter,
  },
  damaged: { borderColor: Colors.statusWarning, backgroundColor: Colors.highlightWarning },
});
