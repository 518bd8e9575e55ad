/*
 * Draws one insurance product as a card, whose optional parts depend on which props are given.
 * With `onSelectItem` it works as a radio choice, with `quote` it adds add-ons and the price
 * block, and with `coverNote` it gains a button that opens the PDF. The card doesn't hold the
 * choice itself: the parent keeps it and passes the chosen id back in `selectedItem`. The one
 * piece of state is in the feature list, which remembers whether it has been unfolded.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import type { Id } from 'App/services/records';
import type { InsuranceCoverage, InsuranceProduct, InsuranceQuote } from 'App/services/records/insurance';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QuotePrice } from './InsuranceQuoteList';
import { Chip, InsurerLogo } from './InsurerRow';
import { Markdown } from './Markdown';

interface InsuranceProductCardProps {
  /**
   * Its `id` is compared with `selectedItem` by `===`, so both have to be of the same type for the
   * circle to fill.
   */
  item: InsuranceProduct;
  /** The `id` of the chosen product. */
  selectedItem?: Id;
  /** With it, the product can be chosen. */
  onSelectItem?: (product: InsuranceProduct) => void;
  /** Shown in place of all the product's coverages. */
  selectedCoverage?: InsuranceCoverage;
  sumInsured?: number;
  /** With it, the card shows add-ons and price. */
  quote?: InsuranceQuote;
  /** Address of a PDF. */
  coverNote?: string;
}

/**
 * The radio reports the whole product, not its id, and a second tap on a chosen card reports it
 * again instead of clearing it. The circle and `aria-checked` use the same comparison, so what is
 * seen and what a screen reader says stay in step.
 */
export function InsuranceProductCard(props: InsuranceProductCardProps) {
  const { item, selectedItem, onSelectItem, selectedCoverage, quote, coverNote } = props;
  // The prop wins over the quote's own sum, and `??` lets a 0 count as given: with a prop of 0 and
  // a quote of 50000 the result is 0, and the line is hidden. The ternary below yields null in
  // that case, because a bare 0 outside a text element is an error in React Native.
  const sumInsured = props.sumInsured ?? quote?.sumInsured;
  // A chosen coverage becomes a list of one, so the chips below are drawn by the same code in both
  // cases.
  const coverages = selectedCoverage ? [selectedCoverage] : item.coverages;
  return (
    <Card style={styles.card}>
      <View style={styles.header}>
        <InsurerLogo product={item} size={40} />
        <AppText bold dark subheader centered>
          {item.name}
        </AppText>
        {sumInsured ? (
          <AppText
            tKey="insurance_sum_insured_bold"
            value={{ value: String(sumInsured) }}
            bold
            color={Colors.green}
          />
        ) : null}
        <View style={styles.chips}>
          {coverages.map(({ id, name }) => (
            <Chip key={id}>{name}</Chip>
          ))}
        </View>
      </View>
      <KeyFeatures features={item.keyFeatures} />
      {quote && quote.addons.length > 0 && (
        <View style={styles.addons}>
          <AppText tKey="insurance_quote_addons" caption bold />
          {quote.addons.map(({ addon }) => (
            <AppText key={addon.name} caption>{`- ${addon.name}`}</AppText>
          ))}
        </View>
      )}
      {coverNote && (
        <Button
          small
          secondary
          title="insurance_view_cover_note"
          onPress={() => openDocument('insurance_cover_note', coverNote, 'pdf')}
        />
      )}
      {onSelectItem && (
        <Tappable
          accessibilityRole="radio"
          accessibilityLabel={item.name}
          aria-checked={selectedItem === item.id}
          onPress={() => onSelectItem(item)}
          style={styles.choice}
        >
          <AppText tKey="insurance_get_quote" bold />
          <SelectionCircle isChosen={selectedItem === item.id} />
        </Tappable>
      )}
      {quote && <QuotePrice quote={quote} />}
    </Card>
  );
}

/**
 * Opens the in-app web view. Plain web pages can leave `type` out, while a PDF has to be named as
 * such, as the cover note button does.
 */
export const openDocument = (title: TextKey, url: string, type: 'url' | 'pdf' = 'url') =>
  openRoute('InsuranceWebViewScreen', { type, title, url });

/**
 * Serves both as the length of the folded list and as the limit above which the arrow appears.
 * With 5 features, 3 are shown with an arrow; with exactly 3, all are shown and there is no arrow.
 */
const FIRST_FEATURES = 3;

/**
 * Unfolding goes one way: the arrow disappears once pressed, and the list stays open for as long
 * as the card is mounted. The feature texts are also the React keys, so they need to differ within
 * one product.
 */
function KeyFeatures({ features }: { features: readonly string[] }) {
  const t = useT();
  const [isExpanded, setExpanded] = useState(false);
  // Comes after both hooks, since React needs the same hooks to run on each render, even if the
  // features become empty later.
  if (features.length === 0) return null;
  return (
    <View style={styles.features}>
      <AppText tKey="insurance_key_features" caption bold />
      {features.slice(0, isExpanded ? undefined : FIRST_FEATURES).map((feature) => (
        <View key={feature} style={styles.feature}>
          <PictureView picture={Images.tickbox} size={16} />
          <Markdown fs={11} style={styles.featureText}>
            {feature}
          </Markdown>
        </View>
      ))}
      {!isExpanded && features.length > FIRST_FEATURES && (
        <Tappable
          reach={10}
          accessibilityLabel={t('insurance_show_all')}
          onPress={() => setExpanded(true)}
          style={styles.more}
        >
          <PictureView picture={Images.downAngleGrey} />
        </Tappable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Metrics.section, padding: Metrics.section },
  header: { alignItems: 'center', gap: Metrics.halfSection },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6 },
  features: { gap: 6 },
  feature: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  featureText: { flex: 1 },
  more: { alignItems: 'center' },
  addons: { gap: 4, padding: 12, borderRadius: 8, backgroundColor: Colors.lightGreyLighter },
  choice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
