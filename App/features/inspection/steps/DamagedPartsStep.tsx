import { useT } from 'App/base/translations/Translator';
import { showAlert } from 'App/platform/alert';
import type { CarPart } from 'App/services/records';
import { FormButton } from 'App/ui/forms/FormButton';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { WarningAlert } from 'App/ui/windows/WarningAlert';
import { useState } from 'react';
import { View } from 'react-native';
import { CAR_SIDES } from '../carParts';
import type { Inspection } from '../wizard/useInspection';
import { CarSideSection } from './CarSideSection';
import { ConditionField } from './ConditionField';
import { unprovenSides } from './damage';
import { StepPage } from './StepPage';

interface DamagedPartsStepProps {
  inspection: Inspection;
  onSubmit: () => void;
}

/** Nothing need be marked; what is marked needs a photo. */
export function DamagedPartsStep({ inspection, onSubmit }: DamagedPartsStepProps) {
  const t = useT();
  const [unproven, setUnproven] = useState<ReadonlySet<CarPart['side']>>(new Set());

  const submit = () => {
    const sides = unprovenSides(inspection.notes.damages, inspection.countOf);
    setUnproven(sides);
    if (sides.size === 0) return onSubmit();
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
        {CAR_SIDES.map(({ side, title, parts }, index) => (
          <CarSideSection
            key={side}
            side={side}
            title={title}
            parts={parts}
            inspection={inspection}
            haveDivider={index > 0}
            isUnproven={unproven.has(side) && inspection.countOf(side) === 0}
          />
        ))}
        <Divider />
      </View>
      <ConditionField inspection={inspection} placeholder="describe_issue" />
    </StepPage>
  );
}
