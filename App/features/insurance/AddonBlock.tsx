/*
 * Draws one insurance add-on as a card: its name, price tag and switch, and its questions once it
 * is switched on. The card keeps no state of its own. The parent passes the add-on as offered in
 * `addon` and the member's copy with answers in `chosen`, and the presence of that copy is what
 * counts as switched on. Each answer goes through `answerAddon`, and the result goes up by
 * `onChange`, so it shows only after the parent has passed it back down.
 */
import type { TextKey } from 'App/base/translations/en';
import type { InsuranceAddon } from 'App/services/records/insurance';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { Toggle } from 'App/ui/forms/Toggle';
import { Card } from 'App/ui/lists/Card';
import { GradientView } from 'App/ui/pages/GradientView';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { answerAddon, answerTo, isForced } from './addonRules';

interface AddonBlockProps {
  addon: InsuranceAddon;
  /** The add-on with the member's answers, once it is switched on. */
  chosen?: InsuranceAddon;
  /**
   * Carries no value: the parent works out from its own list whether this means on or off.
   */
  onToggle: () => void;
  /**
   * Gets the whole add-on with the new answer in it, not the answer alone.
   */
  onChange: (addon: InsuranceAddon) => void;
}

/**
 * The name, summary and price come from `addon`, so they stay the same whatever is answered. The
 * questions read `chosen`, as only that copy holds answers. A forced add-on has its switch
 * disabled.
 */
export const AddonBlock = ({ addon, chosen, onToggle, onChange }: AddonBlockProps) => (
  <Card style={styles.block}>
    <View style={styles.title}>
      <View style={styles.name}>
        <AppText tKey={addon.name} bold dark />
        <PriceTag addon={addon} />
      </View>
      <Toggle label={addon.name} value={Boolean(chosen)} disabled={isForced(addon)} onToggle={onToggle} />
    </View>
    {addon.summary ? <AppText tKey={addon.summary} caption light lh={18} /> : null}
    {chosen && <Questions addon={chosen} onChange={onChange} />}
  </Card>
);

/**
 * Counted after the other characters have been dropped: "RM 1,000.00" becomes "1000.00", which is
 * 7 characters and stays whole, while "12345678901" loses its last digit.
 */
const LONGEST_AMOUNT = 10;

/** People also write "1,000" or "RM1000.00". */
const onlyNumber = (text: string) => text.replace(/[^\d.]/g, '').slice(0, LONGEST_AMOUNT);

interface QuestionsProps {
  addon: InsuranceAddon;
  onChange: (addon: InsuranceAddon) => void;
}

/**
 * Draws a radio group for each selectable question, and one number field if the add-on asks for a
 * sum insured. Both read the present answer with `answerTo` and write with `answerAddon`, under
 * the same key.
 */
function Questions({ addon, onChange }: QuestionsProps) {
  // An add-on without `meta` or without `selectable` has no radio groups, and without `sumInsured`
  // no number field.
  const { selectable = [], sumInsured } = addon.meta ?? {};
  return (
    <>
      {selectable.map(({ key, title, values }) => (
        <RadioGroup key={key} accessibilityLabel={title}>
          <AppText caption>{title}</AppText>
          {values.map((option) => {
            // Strict comparison: the stored answer must have the same type as the option's value,
            // or no option appears chosen.
            const isChosen = answerTo(addon, key) === option.value;
            return (
              <Tappable
                key={option.value}
                accessibilityRole="radio"
                aria-checked={isChosen}
                onPress={() => onChange(answerAddon(addon, { key, title, value: option.value }))}
                style={styles.option}
              >
                <PictureView picture={isChosen ? Images.radioSelectedPrimary : Images.radioDefault} />
                <AppText bold>{option.title}</AppText>
              </Tappable>
            );
          })}
        </RadioGroup>
      ))}
      {sumInsured && (
        <FormTextInput
          label={sumInsured.title}
          placeholder={sumInsured.placeholder}
          keyboardType="numeric"
          value={String(answerTo(addon, sumInsured.key))}
          onChangeText={(text) =>
            onChange(
              answerAddon(addon, {
                key: sumInsured.key,
                title: sumInsured.title,
                value: onlyNumber(text),
              }),
            )
          }
        />
      )}
    </>
  );
}

interface Tag {
  colors: readonly [string, string];
  icon: Picture;
  /** Translation key. */
  text?: TextKey;
}

/**
 * Keyed by the add-on's rate type. Partial, because a rate type may have no entry, and then no
 * price is shown.
 */
const TAGS: Partial<Record<string, Tag>> = {
  variable: { colors: ['#14C8C8', '#109999'], icon: Images.varied, text: 'insurance_price_varies' },
  fixed: { colors: ['#E8B800', '#E87D00'], icon: Images.thumb },
  free: { colors: ['#8552F2', '#892AE2'], icon: Images.thumb, text: 'insurance_complementary' },
};

/**
 * A missing rate type becomes an empty string, which has no entry in TAGS, so the card shows no
 * tag.
 */
function PriceTag({ addon: { rateType = '', amount } }: { addon: InsuranceAddon }) {
  // The own-property check keeps a rate type such as "toString" from finding what every object
  // inherits, which has no colors or icon.
  const tag = Object.hasOwn(TAGS, rateType) ? TAGS[rateType] : undefined;
  if (!tag) return null;
  // A missing amount leaves "RM" alone instead of "RMundefined". Only the variable rate gets the
  // extra note beside its tag.
  return (
    <View style={styles.price}>
      <GradientView colors={tag.colors} style={styles.tag}>
        <PictureView picture={tag.icon} size={12} />
        <AppText tKey={tag.text} small bold white>{`RM${amount ?? ''}`}</AppText>
      </GradientView>
      {rateType === 'variable' && <AppText tKey="insurance_per_value" small color={Colors.green} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, padding: Metrics.section },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, gap: 6 },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
  },
  option: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection, minHeight: 40 },
});
