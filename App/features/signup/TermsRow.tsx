/*
 * Draws the row in which a person agrees to the terms and the privacy policy, with a link to each.
 * The tick belongs to the parent: `checked` comes in, and a press on the circle or on the area
 * around it goes out as `onToggle`. The country code picks the pair of addresses that the two
 * `PageLink`s open.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { useCountry, WEB_LINKS } from 'App/context/country';
import { openAddress } from 'App/platform/address';
import { PressArea } from 'App/ui/buttons/PressArea';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';
import { SignUpStyles } from './styles';

export function TermsRow({ checked, onToggle }: { checked: boolean; onToggle: () => void }) {
  const t = useT();
  const { code } = useCountry();
  // Both addresses are chosen together, so the links cannot lead to documents of different
  // countries. Only ID has a pair of its own here; MY and other codes share the general one.
  const pages =
    code === 'ID'
      ? { terms: WEB_LINKS.TermsID, privacy: WEB_LINKS.PrivacyPolicyID }
      : { terms: WEB_LINKS.Terms, privacy: WEB_LINKS.PrivacyPolicy };

  // The checkbox's label joins the same texts as the visible sentence, because the circle has no
  // words of its own to read out.
  return (
    <PressArea onPress={onToggle} style={styles.row}>
      <Tappable
        accessibilityRole="checkbox"
        accessibilityLabel={`${t('signup_i_agree_to_the')} ${t('signup_terms')} & ${t('signup_privacy_policy')}`}
        aria-checked={checked}
        onPress={onToggle}
        reach={8}
        style={[SignUpStyles.circle, checked ? SignUpStyles.checkedCircle : SignUpStyles.uncheckedCircle]}
      >
        {checked && <PictureView picture={Images.checked} size={16} />}
      </Tappable>
      <AppText style={[SignUpStyles.termsText, styles.text]}>
        {`${t('signup_i_agree_to_the')} `}
        <PageLink tKey="signup_terms" address={pages.terms} />
        {' & '}
        <PageLink tKey="signup_privacy_policy" address={pages.privacy} />
      </AppText>
    </PressArea>
  );
}

/**
 * Stands inside the sentence's text, so that the link runs on with the words around it.
 */
function PageLink({ tKey, address }: { tKey: TextKey; address: string }) {
  return (
    <AppText
      tKey={tKey}
      accessibilityRole="link"
      onPress={() => void openAddress(address)}
      style={SignUpStyles.links}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: Metrics.section },
  text: { flex: 1 },
});
