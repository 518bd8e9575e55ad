/*
 * Shows the highlight photos under a heading, with the written condition below if there is one.
 * Presses go straight to the caller's `onPhoto`.
 */
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { ConditionNote } from './ConditionNote';
import type { InspectionSectionProps } from './InspectionDamagesView';
import { InspectionPhotoRow } from './InspectionPhotoRow';
import { photosOf } from './photos';

/**
 * An empty or absent condition leaves out the note altogether, so its placeholder is not seen
 * here.
 */
export const InspectionHighlightsView = ({ inspection, onPhoto }: InspectionSectionProps) => (
  <View style={styles.area}>
    <AppText tKey="inspection_highlight" accessibilityRole="header" bold />
    <InspectionPhotoRow photos={photosOf(inspection, 'highlights')} onPress={onPhoto} />
    {inspection.condition ? <ConditionNote text={inspection.condition} /> : null}
  </View>
);

const styles = StyleSheet.create({ area: { gap: Metrics.section } });
