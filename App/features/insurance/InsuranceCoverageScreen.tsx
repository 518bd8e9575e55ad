/*
 * Lets the member choose one of the coverages that the selected product offers, then takes it to
 * the add-ons. The car's age is worked out from the search and held against the chosen coverage.
 * If the car is too old for it, the reason appears below the list and the button stays shut, but
 * another coverage can still be picked.
 */
import type { TextKey } from 'App/base/translations/en';
import { useScreenView } from 'App/context/useScreenView';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import type { InsuranceCoverage } from 'App/services/records/insurance';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { carAge, isTooOld } from './addonRules';
import { CannotProceed } from './CannotProceed';
import { Markdown } from './Markdown';
import type { CoverageParams } from './params';
import { StepPage } from './StepPage';

/**
 * A hint on the car's age for two coverage codes. Other codes find nothing here, and their rows
 * get no hint text.
 */
const AGES: Partial<Record<string, TextKey>> = { CP: 'insurance_age_new', TPFT: 'insurance_age_old' };

export default function InsuranceCoverageScreen({ route: { params } }: ScreenProps<CoverageParams>) {
  useScreenView('ZG_coverage');
  const [chosen, setChosen] = useState<InsuranceCoverage>();
  const age = carAge(params.search);
  // Judged only after a choice, so no refusal shows on a fresh page. It is worked out on each
  // render, not stored, so it can't lag behind the choice. The check for undefined also lets
  // chosen.name be read safely in the message below.
  const isRefused = chosen !== undefined && isTooOld(age, chosen);
  // Adds the coverage to everything the earlier steps gathered, so the add-on step receives one
  // full set of parameters.
  const goOn = () => {
    if (chosen) openRoute('InsuranceAddonScreen', { ...params, selectedCoverage: chosen });
  };
  // Rows are compared by id, so exactly the row with the chosen id is marked. Pressing it again
  // keeps it chosen; there is no way back to no choice.
  return (
    <StepPage
      title="insurance_coverage_title"
      button={<FormButton title="next_btn" isValid={Boolean(chosen) && !isRefused} onPress={goOn} />}
    >
      <RadioGroup style={styles.list}>
        {params.selectedProduct.coverages.map((coverage) => (
          <CoverageRow
            key={coverage.id}
            coverage={coverage}
            isChosen={coverage.id === chosen?.id}
            onChoose={() => setChosen(coverage)}
          />
        ))}
      </RadioGroup>
      {isRefused && (
        <CannotProceed text="insurance_too_old" value={{ age: String(age), coverage: chosen.name }} />
      )}
    </StepPage>
  );
}

interface CoverageRowProps {
  coverage: InsuranceCoverage;
  isChosen: boolean;
  onChoose: () => void;
}

/**
 * The whole row is the radio button, and its label for screen readers is just the coverage's name,
 * without the features. Each feature may hold Markdown, and its text also serves as the key, so
 * the features of one coverage need to differ from each other.
 */
const CoverageRow = ({ coverage, isChosen, onChoose }: CoverageRowProps) => (
  <Tappable
    accessibilityRole="radio"
    accessibilityLabel={coverage.name}
    aria-checked={isChosen}
    onPress={onChoose}
    style={[styles.row, isChosen && styles.chosen]}
  >
    <View style={styles.title}>
      <SelectionCircle isChosen={isChosen} />
      <AppText bold dark style={styles.name}>
        {coverage.name}
      </AppText>
      <AppText tKey={AGES[coverage.refCode]} small light alignRight />
    </View>
    {coverage.keyFeatures.map((feature) => (
      <View key={feature} style={styles.feature}>
        <AppText fs={11}>•</AppText>
        <Markdown fs={11} shrink>
          {feature}
        </Markdown>
      </View>
    ))}
  </Tappable>
);

const styles = StyleSheet.create({
  list: { gap: Metrics.section },
  row: {
    gap: Metrics.halfSection,
    padding: Metrics.section,
    borderWidth: 1,
    borderColor: Colors.lightGreyDark,
    borderRadius: 12,
  },
  chosen: { borderColor: Colors.primary },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  feature: { flexDirection: 'row', gap: 6, opacity: 0.8 },
});
