/*
 * Lists the questions for the current country and opens the answer to a pressed one in the app's
 * web screen. The country code picks one of two fixed lists, and `FaqMenuList` turns it into rows
 * with dividers between them.
 */
import type { TextKey } from 'App/base/translations/en';
import { useCountry, WEB_LINKS } from 'App/context/country';
import { goBack, openRoute } from 'App/navigation/openRoute';
import { Divider } from 'App/ui/lists/Divider';
import { MenuRow } from 'App/ui/lists/MenuRow';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface FaqMenuItem {
  /** Translation key. */
  label: TextKey;
  /**
   * Handed to `WebScreen` as it stands, so it has to be a complete address.
   */
  link: string;
}

/**
 * Shown for any country code but `ID`, so it is also the fallback. Two rows may share a link, as
 * the cancellation and the fees rows do here.
 */
const MALAYSIAN: readonly FaqMenuItem[] = [
  { label: 'faq_trust_safety', link: WEB_LINKS.TrustSafetyLink },
  { label: 'faq_accidents', link: WEB_LINKS.AccidentsLink },
  { label: 'faq_cancellation_policy', link: WEB_LINKS.CancellationLink },
  { label: 'faq_fees_fines', link: WEB_LINKS.CancellationLink },
  { label: 'faq_korvi_shield', link: WEB_LINKS.FaqInsurance },
];

/**
 * One row shorter than the other list: it has no counterpart to `faq_korvi_shield`.
 */
const INDONESIAN: readonly FaqMenuItem[] = [
  { label: 'faq_trust_safety', link: WEB_LINKS.TrustSafetyLinkID },
  { label: 'faq_accidents', link: WEB_LINKS.AccidentsLinkID },
  { label: 'faq_cancellation_policy', link: WEB_LINKS.CancellationLinkID },
  { label: 'faq_fees_fines', link: WEB_LINKS.CancellationLinkID },
];

/** What people ask while they book a car. The answers are pages of the operator's help centre. */
export default function FaqScreen() {
  // The screen draws its own header bar, so it has to keep clear of the status bar itself.
  const { top } = useSafeAreaInsets();
  const { code } = useCountry();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} title="car_detail_faq_menu" />
      <ScrollView contentContainerStyle={styles.menu}>
        <FaqMenuList items={code === 'ID' ? INDONESIAN : MALAYSIAN} />
      </ScrollView>
    </View>
  );
}

/**
 * The label is the key because links repeat within a list, so labels must stay unique. The divider
 * goes before a row and skips index 0: four rows get three dividers, with none at the top or the
 * bottom.
 */
const FaqMenuList = ({ items }: { items: readonly FaqMenuItem[] }) =>
  items.map(({ label, link }, index) => (
    <Fragment key={label}>
      {index > 0 && <Divider />}
      <MenuRow
        title={label}
        icon={Images.arrowRight}
        onPress={() => openRoute('WebScreen', { link })}
        containerStyle={styles.row}
      />
    </Fragment>
  ));

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  menu: { paddingHorizontal: Metrics.section },
  row: { minHeight: 60, paddingLeft: 12 },
});
