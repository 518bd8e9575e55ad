/*
 * Lets the member switch add-ons on and answer their questions, then passes the chosen ones to the
 * next screen. `offered` holds the add-ons as the product gives them, and `chosen` the copies with
 * answers. Each `AddonBlock` gets both and reports back through `toggle` and `change`, which are
 * the only places where `chosen` is altered. Featured add-ons come first, and the rest stand under
 * a heading that can be folded.
 */
import { useT } from 'App/base/translations/Translator';
import { useScreenView } from 'App/context/useScreenView';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import type { InsuranceAddon } from 'App/services/records/insurance';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { useLater } from 'App/ui/pages/useLater';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { AddonBlock } from './AddonBlock';
import { carAge, isAnswered, isForced, offeredAddons } from './addonRules';
import type { AddonParams } from './params';
import { StepPage } from './StepPage';

export default function InsuranceAddonScreen({ route: { params } }: ScreenProps<AddonParams>) {
  const { search, selectedProduct, selectedCoverage } = params;
  useScreenView('ZG_addons');
  const t = useT();
  const page = useRef<ScrollView>(null);
  const later = useLater();
  // Worked out once, when the screen opens. The objects therefore stay the same between renders,
  // which the comparison with the last one in `toggle` relies on.
  const [offered] = useState(() =>
    offeredAddons(selectedProduct.underwriter.addons, selectedCoverage, carAge(search)),
  );
  // Forced add-ons are chosen from the start, as their switch is disabled and the member couldn't
  // add them.
  const [chosen, setChosen] = useState(() => offered.filter(isForced));
  const [isExpanded, setExpanded] = useState(true);

  const toggle = (addon: InsuranceAddon) => {
    const others = chosen.filter(({ id }) => id !== addon.id);
    // A shorter list means the add-on was in it. With A and B chosen, B leaves only A, while C
    // leaves both and is added at the end. Switching off drops the answers: switched on again, the
    // add-on comes fresh from `offered`.
    setChosen(others.length < chosen.length ? others : [...chosen, addon]);
    // Its questions open below the edge of the screen. They are drawn a moment later.
    if (addon === offered.at(-1)) later(50, () => page.current?.scrollToEnd({ animated: true }));
  };
  // Replaces the copy with the same id and keeps the order. An add-on that isn't chosen is not
  // added by this.
  const change = (changed: InsuranceAddon) =>
    setChosen(chosen.map((addon) => (addon.id === changed.id ? changed : addon)));
  // The comparison is strict, so `isFeatured` must be a boolean for an add-on to land in one of
  // the two groups.
  const blocksOf = (isFeatured: boolean) =>
    offered
      .filter((addon) => addon.isFeatured === isFeatured)
      .map((addon) => (
        <AddonBlock
          key={addon.id}
          addon={addon}
          chosen={chosen.find(({ id }) => id === addon.id)}
          onToggle={() => toggle(addon)}
          onChange={change}
        />
      ));

  // Built even while folded, because its length decides whether the heading is shown.
  const others = blocksOf(false);
  // With nothing chosen, `every` is true, so members can go on without add-ons. Folding hides the
  // blocks but leaves `chosen` alone: an unanswered add-on in the folded part still holds back the
  // button.
  return (
    <StepPage
      title="insurance_addons_title"
      scrollRef={page}
      button={
        <FormButton
          title="next_btn"
          isValid={chosen.every(isAnswered)}
          onPress={() => openRoute('InsuranceAdditionalInfoScreen', { ...params, selectedAddons: chosen })}
        />
      }
    >
      {blocksOf(true)}
      {others.length > 0 && (
        <Tappable
          accessibilityLabel={t('insurance_others')}
          aria-expanded={isExpanded}
          onPress={() => setExpanded(!isExpanded)}
          style={styles.others}
        >
          <AppText tKey="insurance_others" bold title dark />
          <PictureView picture={Images.downAngleGrey} style={[styles.arrow, isExpanded && styles.expanded]} />
        </Tappable>
      )}
      {isExpanded && others}
    </StepPage>
  );
}

const styles = StyleSheet.create({
  others: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  arrow: { opacity: 0.5 },
  expanded: { transform: [{ rotate: '180deg' }] },
});
