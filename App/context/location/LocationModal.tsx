/*
 * Draws the window that gives the reasons for sharing the position, with a button to allow it.
 * `useLocationPrompt` supplies the button's action, or null while there is nothing to ask for, and
 * the window's visibility follows from that, the platform, the app's state and a required update.
 * The hooks run while the window is hidden too, so the component has to stay mounted.
 */
import { useT } from 'App/base/translations/Translator';
import { platformKind } from 'App/platform/device';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Modal } from 'App/ui/windows/Modal';
import { ScrollView, StyleSheet, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { useUpdateRequired } from '../useUpdateRequired';
import { useLocationPrompt } from './useLocationPrompt';

/**
 * Read once, when the module loads; later changes of the insets don't reach the styles below.
 * Without metrics they count as 0.
 */
const insets = initialWindowMetrics?.insets;

/**
 * Translation keys, shown in this order. Each is also the React key of its line, so none may occur
 * twice.
 */
const REASONS = [
  'location_popup_show_curated_list',
  'location_popup_booking_made_out',
  'location_popup_inspection',
  'location_popup_identify_asset',
] as const;

/** Follows the member's position. While the app may not know it, this window asks for it and covers the app. */
export function LocationModal() {
  const enable = useLocationPrompt();
  const isUpdateRequired = useUpdateRequired();
  const isForced = useAppSelector(({ setting }) => setting.locationModal.forceShow);
  const label = useT()('location_popup_title');

  // On iPhones the window only opens when a screen can't go on without a position.
  const isWanted = platformKind === 'android' || isForced;
  // If there is no action, `?.` skips the whole chain, `catch` included. Pressing does not close
  // the window: it goes when the hook returns null or another condition below changes.
  const press = () => {
    enable?.().catch((error) => console.log('The location settings did not open:', error));
  };

  // With an action waiting and no screen insisting, the window opens on Android but stays shut on
  // an iPhone. A required update hides it on both.
  return (
    <Modal visible={enable !== null && isWanted && !isUpdateRequired} label={label} panelStyle={styles.panel}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.picture}>
          <PictureView picture={Images.locationAccess} width="100%" height="100%" />
        </View>
        <AppText tKey="location_popup_title" accessibilityRole="header" bold headline primaryColor />
        <AppText tKey="location_popup_subtitle" lh={20} />
        {REASONS.map((reason) => (
          <AppText key={reason} tKey={reason} lh={20} />
        ))}
      </ScrollView>
      <View style={styles.bottom}>
        <Button title="ENABLE LOCATION ACCESS" onPress={press} />
      </View>
    </Modal>
  );
}

/**
 * The page grows to the height of the window, so short content is centred and long content
 * scrolls. The picture takes the spare room, from 130 up to 320 high.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: Colors.snow },
  page: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 12,
    paddingTop: (insets?.top ?? 0) + Metrics.section,
    paddingHorizontal: Metrics.section,
  },
  picture: { flexGrow: 1, flexBasis: 130, maxHeight: 320 },
  bottom: { padding: Metrics.section, paddingBottom: (insets?.bottom ?? 0) + Metrics.section },
});
