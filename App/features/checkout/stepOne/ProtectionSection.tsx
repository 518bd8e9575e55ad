/*
 * Wraps ProtectionOptions with a title, an explanation behind the hint picture and the sum to pay
 * for the choice. The choice itself belongs to the caller: the props go on to ProtectionOptions
 * unchanged, and a tap there has to come back as a new selectedOption, from which the sum is
 * worked out. Only the visibility of the dialog is kept here.
 */
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { extraProtectionOf, ProtectionOptions, type ProtectionOptionsProps } from './ProtectionOptions';

/** Malaysia: the guest chooses how damage is covered. */
export function ProtectionSection(props: ProtectionOptionsProps) {
  // For 'basic' the sum is 0 whatever the quote holds; for 'super' it is the amount of the
  // extra-protection package, say 45, or 0 if the quote has none.
  const { selectedOption, price } = props;
  // The hint is a picture, so its label for screen readers has to be a translated string.
  const t = useT();
  const [isExplained, setExplained] = useState(false);
  // Serves both ways out of the dialog, as confirming changes nothing else.
  const close = () => setExplained(false);
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <AppText tKey="insurance_package_title" accessibilityRole="header" bold dark />
        <Tappable reach={12} onPress={() => setExplained(true)} accessibilityLabel={t('what_is_scdw')}>
          <PictureView picture={Images.hint} />
        </Tappable>
      </View>
      <ProtectionOptions {...props} />
      <View style={styles.charges}>
        <AppText tKey="insurance_charges" bold />
        <AppText bold color={Colors.green} style={styles.sum}>
          {formatPrice(selectedOption === 'basic' ? 0 : extraProtectionOf(price), price.currency)}
        </AppText>
      </View>
      <ConfirmDialog
        visible={isExplained}
        title="what_is_scdw"
        subtitle="scdw_details"
        onConfirmation={close}
        hideModal={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Metrics.section, paddingHorizontal: Metrics.section },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  charges: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Metrics.halfSection,
  },
  sum: {
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: Colors.greenHiglight,
  },
});
