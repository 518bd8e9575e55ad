/*
 * Shows benefits as a strip of cards that scrolls sideways, under an optional heading. Each card
 * takes its picture from the benefit's category and its texts from the item itself.
 */
import type { TextKey } from 'App/base/translations/en';
import type { BenefitHighlight } from 'App/services/records/insurance';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';

/**
 * A category without an entry here gets the `wheelMate` picture, so a new one needs no change for
 * its card to appear.
 */
const PICTURES: Partial<Record<string, Picture>> = {
  'cash-rebate': Images.cashRebate,
  'custodian-service': Images.custodianService,
  'replacement-car': Images.replacementCar,
};

interface InsuranceBenefitHighlightsProps {
  /**
   * Names serve as React keys, so they must differ within one list. They and the summaries are
   * shown as they come, not looked up as translation keys.
   */
  items: readonly BenefitHighlight[];
  /** Translation key. */
  title?: TextKey;
}

/** What members get besides the cover itself. */
export const InsuranceBenefitHighlights = ({ items, title }: InsuranceBenefitHighlightsProps) => (
  <View style={styles.part}>
    {title && <AppText tKey={title} accessibilityRole="header" bold title dark />}
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {items.map(({ category, name, summary }) => (
        <Card key={name} style={styles.card}>
          <PictureView picture={PICTURES[category] ?? Images.wheelMate} size={64} />
          <AppText bold dark>
            {name}
          </AppText>
          <AppText small lh={16}>
            {summary}
          </AppText>
        </Card>
      ))}
    </ScrollView>
  </View>
);

/**
 * The negative margin of `strip` and the equal padding of `row` cancel out for the first card: at
 * rest it lines up with the heading, and only scrolled cards reach the edges.
 */
const styles = StyleSheet.create({
  part: { gap: Metrics.halfSection },
  // Reaches the edges of the screen, as the cards go on beyond them.
  strip: { marginHorizontal: -Metrics.section },
  row: { gap: 12, paddingHorizontal: Metrics.section, paddingVertical: 4 },
  card: { width: 180, gap: 6, padding: 12 },
});
