/*
 * Shows one side of the car as a section that folds: tiles to mark damaged parts and, when needed,
 * the photos that prove the damage. Marks are read from the inspection's notes and written back
 * through inspection.change, so every section works on the same list.
 */
import type { CarPart } from 'App/services/records';
import { Metrics } from 'App/ui/theme/Metrics';
import { ErrorAlert } from 'App/ui/windows/ErrorAlert';
import { WarningAlert } from 'App/ui/windows/WarningAlert';
import { StyleSheet, View } from 'react-native';
import type { Inspection } from '../wizard/useInspection';
import { CarPartTile } from './CarPartTile';
import { CollapsibleSection } from './CollapsibleSection';
import { toggled } from './damage';
import { ShotTiles } from './ShotTiles';

interface CarSideSectionProps {
  /**
   * Also the kind under which this side's photos are kept.
   */
  side: CarPart['side'];
  /** Translation key. */
  title: string;
  parts: readonly CarPart[];
  inspection: Inspection;
  haveDivider: boolean;
  /** A part is marked, and no photo shows it. */
  isUnproven: boolean;
}

export function CarSideSection(props: CarSideSectionProps) {
  const { side, title, parts, inspection, haveDivider, isUnproven } = props;
  // Holds the marked parts of all sides, so a toggle here must pass on the whole list or the other
  // sides would lose their marks.
  const { damages } = inspection.notes;
  // Opens the section and shows the photo area. After the last part is unmarked, the photo area
  // stays as long as a shot is still waiting, so the guest can reach it.
  const isDamaged = damages.some((part) => part.side === side);
  // It holds up the inspection, also when the side is unmarked again.
  const hasUnsent = inspection.shotsOf(side).some(({ state }) => state === 'waiting');
  return (
    <CollapsibleSection tKey={title} isOpen={isDamaged} wantsLook={hasUnsent} haveDivider={haveDivider}>
      <View style={styles.parts}>
        {parts.map((part) => (
          <CarPartTile
            key={part.slug}
            item={part}
            selectedItems={damages}
            selectItem={(item) => inspection.change({ damages: toggled(damages, item) })}
          />
        ))}
      </View>
      {(isDamaged || hasUnsent) && (
        <View style={styles.photos}>
          {isUnproven ? (
            <ErrorAlert section="damage_photo_wanted" />
          ) : (
            <WarningAlert section="damage_photo_only" />
          )}
          <ShotTiles kind={side} inspection={inspection} />
        </View>
      )}
    </CollapsibleSection>
  );
}

const styles = StyleSheet.create({
  parts: { flexDirection: 'row', flexWrap: 'wrap', gap: Metrics.halfSection, marginBottom: Metrics.section },
  photos: { gap: Metrics.halfSection, marginBottom: Metrics.section },
});
