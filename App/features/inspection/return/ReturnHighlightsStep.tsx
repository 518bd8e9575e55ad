/*
 * One step of the return inspection: it takes highlight photos and remarks into the shared
 * inspection object, then moves on through onSubmit.
 */
import { FormButton } from 'App/ui/forms/FormButton';
import { AppText } from 'App/ui/text/AppText';
import { ConditionField } from '../steps/ConditionField';
import { ShotTiles } from '../steps/ShotTiles';
import { StepPage } from '../steps/StepPage';
import type { Inspection } from '../wizard/useInspection';

interface ReturnHighlightsStepProps {
  inspection: Inspection;
  onSubmit: () => void;
}

/**
 * The step keeps no state; the button calls onSubmit without a check of its own, so any condition
 * belongs to the caller.
 */
export const ReturnHighlightsStep = ({ inspection, onSubmit }: ReturnHighlightsStepProps) => (
  <StepPage button={<FormButton title="next_btn" onPress={onSubmit} />}>
    <AppText tKey="car_inspection_return_highlight" />
    <ShotTiles kind="highlights" inspection={inspection} />
    <ConditionField inspection={inspection} placeholder="additional_remarks_placeholder" />
  </StepPage>
);
