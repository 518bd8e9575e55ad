/*
 * Draws a row that names the chosen brands and opens a window to change them. The row owns only
 * whether the window is open; the chosen slugs belong to the caller and pass through to the
 * window. Each tap there reports a complete new list at once, so the names in the row change while
 * the window is still open, and closing it neither confirms nor undoes anything.
 */
import { toggled } from 'App/base/toggled';
import { useAppSelector } from 'App/state';
import { SettingSelectors } from 'App/state/setting';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CheckMark } from './FilterRows';
import { nameFromSlug } from './filterModel';

interface BrandsRowProps {
  /** Slugs of the chosen brands. */
  chosen: readonly string[];
  onChange: (brands: readonly string[]) => void;
}

/**
 * The row knows only slugs, so it makes the names from them and needs no look into the settings.
 * With nothing chosen, the second text is left out.
 */
export function BrandsRow({ chosen, onChange }: BrandsRowProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Tappable onPress={() => setOpen(true)} style={styles.row}>
        <View style={styles.texts}>
          <AppText tKey="filter_brands_title" bold />
          {chosen.length > 0 && <AppText primaryColor>{chosen.map(nameFromSlug).join(', ')}</AppText>}
        </View>
        <PictureView picture={Images.rightAngle} />
      </Tappable>
      <BrandSheet visible={isOpen} chosen={chosen} onChange={onChange} onClose={() => setOpen(false)} />
    </>
  );
}

interface BrandSheetProps {
  visible: boolean;
  /** Slugs of the chosen brands. */
  chosen: readonly string[];
  /**
   * Called at each tap with the full list that replaces the old one, or with an empty one to clear
   * it.
   */
  onChange: (brands: readonly string[]) => void;
  onClose: () => void;
}

/**
 * Keeps no copy of the choice: a box is checked if its slug is in the list from the caller. If the
 * caller ignored a change, the mark would not move.
 */
function BrandSheet({ visible, chosen, onChange, onClose }: BrandSheetProps) {
  // Read from the store at each render, so the brands follow the settings while the window is
  // open.
  const brands = SettingSelectors.getFeaturedBrands(useAppSelector(({ setting }) => setting));
  return (
    <BottomModal visible={visible} hideModal={onClose} height="90%">
      <HeaderBar
        leftIcon={Images.leftArrow}
        leftAction={onClose}
        title="filter_brands_title"
        rightText="clear_btn"
        rightAction={() => onChange([])}
      />
      <ScrollView contentContainerStyle={styles.brands}>
        {brands.map(({ slug, name }) => (
          <Tappable
            key={slug}
            accessibilityRole="checkbox"
            aria-checked={chosen.includes(slug)}
            onPress={() => onChange(toggled(chosen, slug))}
            style={styles.brand}
          >
            <CheckMark isOn={chosen.includes(slug)} />
            <AppText shrink>{nameFromSlug(name)}</AppText>
          </Tappable>
        ))}
      </ScrollView>
      <View style={styles.done}>
        <FormButton title="filter_done_btn" onPress={onClose} />
      </View>
    </BottomModal>
  );
}

/**
 * The texts take all the width that the arrow leaves, which keeps it at the right edge. Brands are
 * half a row wide, with a gap between rows only, because one between columns would break the
 * pairs.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  texts: { flex: 1, gap: 2 },
  brands: { flexDirection: 'row', flexWrap: 'wrap', padding: Metrics.section, rowGap: Metrics.section },
  brand: { width: '50%', flexDirection: 'row', alignItems: 'center' },
  done: { padding: Metrics.section },
});
