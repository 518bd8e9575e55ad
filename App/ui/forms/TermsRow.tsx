/*
 * Shows a sentence with two links beside a round checkbox. It keeps no state: a press on the
 * circle or on the plain words asks the owner for the opposite of `isAgreed`, and the circle
 * changes once the owner passes the new value.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { StyleSheet } from 'react-native';
import { PressArea } from '../buttons/PressArea';
import { Tappable } from '../buttons/Tappable';
import { AppText } from '../text/AppText';
import { SelectionCircle } from './SelectionCircle';

interface TermsRowProps {
  /** "I agree to", the terms, "and" and the privacy policy. */
  texts: readonly [start: TextKey, terms: TextKey, and: TextKey, privacy: TextKey];
  isAgreed: boolean;
  onAgree: (isAgreed: boolean) => void;
  /**
   * The links have press handlers of their own, so opening a page leaves the agreement as it is.
   */
  onOpenTerms: () => void;
  onOpenPrivacy: () => void;
}

export function TermsRow({ texts, isAgreed, onAgree, onOpenTerms, onOpenPrivacy }: TermsRowProps) {
  const t = useT();
  // The order of the keys is the order in the sentence. Spaces and the full stop are added below,
  // for the eye and for the label alike.
  const [start, terms, and, privacy] = texts.map((key) => t(key));
  const toggle = () => onAgree(!isAgreed);
  return (
    <PressArea onPress={toggle} style={styles.row}>
      <Tappable
        reach={8}
        accessibilityRole="checkbox"
        accessibilityLabel={`${start} ${terms} ${and} ${privacy}.`}
        aria-checked={isAgreed}
        onPress={toggle}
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
    </PressArea>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
