/*
 * Shows the featured brands from the settings in a bottom window, as check boxes in two columns.
 * The choice lives with the caller: each tap hands over the complete new list, and the marks
 * follow once it comes back as a prop. There is no way to cancel, since the arrow and the button
 * at the end both just close the window and leave the changes in place.
 */
import { useAppSelector } from 'App/state';
import { SettingSelectors } from 'App/state/setting';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CheckMark } from './CheckRow';
import { spelledOut, toggled } from './filterModel';

interface BrandSheetProps {
  visible: boolean;
  /** Slugs. */
  chosen: readonly string[];
  /**
   * Gets the whole list, not the brand that was tapped. Clearing passes an empty one.
   */
  onChange: (brands: readonly string[]) => void;
  onClose: () => void;
}

export function BrandSheet({ visible, chosen, onChange, onClose }: BrandSheetProps) {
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
            <AppText shrink>{spelledOut(name)}</AppText>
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
 * Two halves fill a row exactly. A gap between the columns would push the second brand onto a line
 * of its own, so only the rows have one.
 */
const styles = StyleSheet.create({
  brands: { flexDirection: 'row', flexWrap: 'wrap', padding: Metrics.section, rowGap: Metrics.section },
  brand: { width: '50%', flexDirection: 'row', alignItems: 'center' },
  done: { padding: Metrics.section },
});
