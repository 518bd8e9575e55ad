/*
 * Draws the title of the additional services with a hint icon that opens the page given in `help`.
 */
import { useT } from 'App/base/translations/Translator';
import { openAddress } from 'App/platform/address';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/** `help` is the address of the page that explains these services. */
export function ServicesHeading({ help }: { help: string }) {
  const t = useT();
  // Opening the page is not awaited. If it fails, the error is only logged as a warning: the guest
  // sees no message, and the `catch` prevents an unhandled rejection.
  return (
    <View style={styles.heading}>
      <AppText tKey="additional_services" accessibilityRole="header" bold dark />
      <Tappable
        reach={12}
        accessibilityRole="link"
        accessibilityLabel={t('more_information_label')}
        onPress={() => void openAddress(help).catch(console.warn)}
      >
        <PictureView picture={Images.hint} />
      </Tappable>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection },
});
