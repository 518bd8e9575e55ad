import type { TextKey } from 'App/base/translations/en';
import type { Draft } from 'App/requests/drafts';
import { Tappable } from 'App/ui/buttons/Tappable';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { scale } from 'App/ui/theme/Metrics';
import { Shadows } from 'App/ui/theme/shadows';
import { StyleSheet } from 'react-native';

/** `key` is the translation key of the chip; `reason` is sent whatever the language. */
export const INSPECTION_REJECT_REASONS = [
  { key: 'fuel_indicator', reason: 'Fuel indicator' },
  { key: 'partial_losses', reason: 'Partial losses' },
  { key: 'car_damage', reason: 'Car damage' },
  { key: 'image_not_clear', reason: 'Image not clear' },
] as const satisfies { key: TextKey; reason: string }[];

/** What the guest is told: the reason that was chosen, or what the host has typed. */
export const refusalOf = ({ choice, words }: Draft): string =>
  INSPECTION_REJECT_REASONS.find(({ key }) => key === choice)?.reason ?? words;

interface RejectReasonChipProps {
  label: TextKey;
  isChosen: boolean;
  onPress: () => void;
}

/** A second press takes the choice back. */
export const RejectReasonChip = ({ label, isChosen, onPress }: RejectReasonChipProps) => (
  <Tappable
    accessibilityRole="checkbox"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.chip, isChosen && styles.chosen]}
  >
    <AppText tKey={label} color={isChosen ? Colors.snow : Colors.darkGreyDark} />
  </Tappable>
);

const styles = StyleSheet.create({
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    borderRadius: scale(12),
    backgroundColor: Colors.snow,
    boxShadow: Shadows.box,
  },
  chosen: { borderColor: Colors.primary, backgroundColor: Colors.primary, boxShadow: Shadows.none },
});
