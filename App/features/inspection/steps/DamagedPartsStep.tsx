/*
 * Lets the guest mark damaged parts side by side of the car and add photos to each side concerned.
 * Marks and photos live in the inspection that the parent passes in; this step keeps just the
 * sides that failed the last check. Pressing the button runs that check: with no side left over it
 * hands control to `onSubmit`, otherwise it names the sides in an alert and their sections show an
 * error. Each side is a collapsible section that reads the shared notes and writes changes back
 * through `inspection.change`.
 */
import { useT } from 'App/base/translations/Translator';
import { showAlert } from 'App/platform/alert';
import type { CarPart } from 'App/services/records';
import { FormButton } from 'App/ui/forms/FormButton';
import { Divider } from 'App/ui/lists/Divider';
import { ErrorAlert, WarningAlert } from 'App/ui/pages/Alerts';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConditionField } from '../ConditionField';
import { CAR_SIDES, toggled, unprovenSides } from '../carParts';
import type { Inspection } from '../wizard/useInspection';
import { CarPartTile } from './CarPartTile';
import { CollapsibleSection } from './CollapsibleSection';
import { PhotoTiles } from './PhotoTiles';
import { StepPage } from './StepPage';

interface DamagedPartsStepProps {
  inspection: Inspection;
  onSubmit: () => void;
}

/** The guest need not mark any part as damaged, but each side with a marked part needs a photo. */
export function DamagedPartsStep({ inspection, onSubmit }: DamagedPartsStepProps) {
  const t = useT();
  // The sides that lacked a photo at the last press of the button. It is empty until then, so
  // nobody sees an error before trying to go on.
  const [unproven, setUnproven] = useState<ReadonlySet<CarPart['side']>>(new Set());

  const submit = () => {
    // Checked afresh on each press, from the current marks and photo counts. A side that has been
    // put right since the last press drops out of the set.
    const sides = unprovenSides(inspection.notes.damages, inspection.countPhotos);
    setUnproven(sides);
    if (sides.size === 0) return onSubmit();
    // Gives an empty string for a side that is in order, so that the fixed list below can name the
    // sides in the same order whatever order the parts were marked in. With just `left` missing,
    // the alert ends in the text of `damage_left` between spaces.
    const name = (side: CarPart['side']) => (sides.has(side) ? t(`damage_${side}`) : '');
    const names = `${name('front')} ${name('left')}  ${name('right')} ${name('back')}`;
    showAlert(t('error_title'), t('damage_photos_missing') + names, [{ text: t('Cancel') }], {
      dismissible: false,
    });
  };

  return (
    <StepPage button={<FormButton title="next_btn" onPress={submit} />}>
      <WarningAlert section="car_inspection_highlight_damage_notes" />
      <AppText tKey="car_inspection_damages" bold dark />
      <View>
        {CAR_SIDES.map((row, index) => (
          <CarSideSection
            key={row.side}
            {...row}
            inspection={inspection}
            haveDivider={index > 0}
            isUnproven={unproven.has(row.side) && inspection.countPhotos(row.side) === 0}
          />
        ))}
        <Divider />
      </View>
      <ConditionField
        text={inspection.notes.condition}
        placeholder="describe_issue"
        onChangeText={(condition) => inspection.change({ condition })}
      />
    </StepPage>
  );
}

/**
 * One row of `CAR_SIDES`, spread into the props, plus what the step knows about that side.
 */
type CarSideSectionProps = (typeof CAR_SIDES)[number] & {
  inspection: Inspection;
  haveDivider: boolean;
  /** A part is marked, and no photo shows it. */
  isUnproven: boolean;
};

/**
 * The photo area stays while a part is marked or a photo is stuck. Unmarking the last part
 * therefore doesn't hide a photo that the guest still has to send or remove.
 */
function CarSideSection(props: CarSideSectionProps) {
  const { side, title, parts, inspection, haveDivider, isUnproven } = props;
  const { damages } = inspection.notes;
  // Also decides whether the section starts open, so a guest who comes back to this step finds the
  // marked sides unfolded. Unmarking the last part later doesn't fold it.
  const isDamaged = damages.some((part) => part.side === side);
  // A photo that can't be sent holds up the inspection, also when no part of its side is marked any more.
  const hasUnsent = inspection.photos.ofKind(side).some(({ media, sending }) => !media && !sending);
  return (
    <CollapsibleSection tKey={title} isOpen={isDamaged} opensItself={hasUnsent} haveDivider={haveDivider}>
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
          <PhotoTiles kind={side} inspection={inspection} />
        </View>
      )}
    </CollapsibleSection>
  );
}

const styles = StyleSheet.create({
  parts: { flexDirection: 'row', flexWrap: 'wrap', gap: Metrics.halfSection, marginBottom: Metrics.section },
  photos: { gap: Metrics.halfSection, marginBottom: Metrics.section },
});
