/*
 * Shows a checkbox beside a sentence that holds two links. It keeps no state of its own: a tap on
 * the circle reports the opposite of isAgreed, and the parent must pass the new value back before
 * the tick changes.
 */
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { AppText } from 'App/ui/text/AppText';
import { StyleSheet, View } from 'react-native';

interface TermsRowProps {
  isAgreed: boolean;
  onAgree: (isAgreed: boolean) => void;
  onOpenTerms: () => void;
  onOpenPrivacy: () => void;
}

export function TermsRow({ isAgreed, onAgree, onOpenTerms, onOpenPrivacy }: TermsRowProps) {
  const t = useT();
  // The sentence comes in four translations so that the two links in it can be pressed separately.
  // Names and keys are matched by position, so both lists must keep the same order. The checkbox
  // label joins the same parts into one sentence.
  const [start, terms, and, privacy] = [
    'insurance_agree_start',
    'insurance_terms',
    'insurance_agree_and',
    'insurance_privacy',
  ].map((key) => t(key));
  return (
    <View style={styles.row}>
      <Tappable
        reach={8}
        accessibilityRole="checkbox"
        accessibilityLabel={`${start} ${terms} ${and} ${privacy}.`}
        aria-checked={isAgreed}
        onPress={() => onAgree(!isAgreed)}
      >
        <SelectionCircle isChosen={isAgreed} />
      </Tappable>
      <AppText caption lh={20} shrink>
        {`${start} `}
        <AppText caption underline primaryColor accessibilityRole="link" onPress={onOpenTerms}>
          {terms}
        </AppText>
        {` ${and} `}
        <AppText caption underline primaryColor accessibilityRole="link" onPress={onOpenPrivacy}>
          {privacy}
        </AppText>
        .
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
