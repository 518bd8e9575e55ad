/*
 * Provides the two panels that can stand below the trip map, one for choosing the places and one
 * for adding notes and confirming. Both leave the trip's data with the caller: places and notes
 * come in as props, and presses and typing go out through callbacks. The only state held here is
 * whether the notes box has the focus.
 */
import { useT } from 'App/base/translations/Translator';
import type { Prediction } from 'App/services/records';
import type { WheelMateAddress } from 'App/services/records/chauffeur';
import { Tappable } from 'App/ui/buttons/Tappable';
import { BoxInput } from 'App/ui/forms/BoxInput';
import { FormButton } from 'App/ui/forms/FormButton';
import { InputBoxStyles } from 'App/ui/forms/InputBoxStyles';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TripEnd } from './params';
import { RecentPlaces } from './RecentPlaces';

interface ChoosingPanelProps {
  /**
   * Either end may be missing while this panel is shown; without a pickup its row shows a prompt
   * instead of a name.
   */
  pickup?: WheelMateAddress;
  dropoff?: WheelMateAddress;
  recent: readonly Prediction[];
  /**
   * The pickup row passes 'pickup', while the drop-off row passes nothing, so the callee must cope
   * with no focus being named.
   */
  onSearch: (focus?: TripEnd) => void;
  /**
   * Passed on to the recent places. If it answers with a promise, the pressed row shows a spinner
   * until that settles.
   */
  onChoose: (place: Prediction) => unknown;
}

/** Below the map until both places are chosen. */
export function ChoosingPanel({ pickup, dropoff, recent, onSearch, onChoose }: ChoosingPanelProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.panel, { paddingBottom: bottom + Metrics.section }]}>
      <View>
        <Tappable onPress={() => onSearch('pickup')} style={styles.row}>
          <PictureView picture={Images.current_location_green} />
          {pickup ? (
            <AppText numberOfLines={1} style={styles.name}>
              {pickup.name}
            </AppText>
          ) : (
            <AppText tKey="wm_enter_pickup" lighter style={styles.name} />
          )}
        </Tappable>
        <View style={styles.dots} />
        <Tappable onPress={() => onSearch()} style={styles.row}>
          <PictureView picture={Images.pickup_purple} />
          <AppText tKey="wm_enter_dropoff" lighter={!dropoff} style={styles.name} />
        </Tappable>
      </View>
      <RecentPlaces places={recent} onChoose={onChoose} />
    </View>
  );
}

interface ConfirmingPanelProps {
  /** What the driver should know. */
  notes: string;
  /**
   * Receives the whole text at each change, not just the added part. The box shows only what comes
   * back through notes, so the caller must store it for typing to appear.
   */
  onNotes: (notes: string) => void;
  onConfirm: () => void;
}

/** Below the map once both places are chosen. */
export function ConfirmingPanel({ notes, onNotes, onConfirm }: ConfirmingPanelProps) {
  const t = useT();
  // The inset is added to the normal padding, so the panel's colour reaches the screen's edge
  // while its content stays above the system bar. An inset of 0 leaves just the normal padding.
  const { bottom } = useSafeAreaInsets();
  // Serves only the border colour. The focused style stands last in the list below, so it wins
  // over the border colour of the shared wrapper.
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={[styles.panel, { paddingBottom: bottom + Metrics.section }]}>
      <View style={[InputBoxStyles.wrapper, styles.notes, isFocused && styles.focused]}>
        <PictureView picture={Images.pencil} size={20} />
        <BoxInput
          accessibilityLabel={t('wm_notes')}
          placeholder={t('wm_notes_hint')}
          value={notes}
          onChangeText={onNotes}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
        />
      </View>
      <FormButton title="wm_confirm_location_btn" onPress={onConfirm} />
    </View>
  );
}

/**
 * The dots entry styles an empty view: its dotted left border, 12 high, is the line joining the
 * two rows.
 */
const styles = StyleSheet.create({
  panel: { gap: Metrics.section, padding: Metrics.section, backgroundColor: Colors.background },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  name: { flex: 1 },
  dots: {
    height: 12,
    marginLeft: 11,
    borderLeftWidth: 2,
    borderStyle: 'dotted',
    borderColor: Colors.lightGreyDarker,
  },
  notes: { flexDirection: 'row', alignItems: 'center', paddingLeft: 10 },
  focused: { borderColor: Colors.primary },
});
