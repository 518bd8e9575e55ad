/*
 * Fills the space of an empty list with a picture, a bold title and a line of advice, all three
 * chosen by the caller through keys.
 */
import type { TextKey } from 'App/base/translations/en';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { type ImageKey, Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/** Texts are translation keys. */
export interface NoBookingsProps {
  /**
   * A key of `Images`, not the image itself, so that tables such as the tabs of a screen can name
   * it as plain text.
   */
  picture: ImageKey;
  title: TextKey;
  text: TextKey;
}

/** Takes the place of an empty list of bookings. */
export const NoBookings = ({ picture, title, text }: NoBookingsProps) => (
  <View style={styles.empty}>
    <PictureView picture={Images[picture]} size={180} />
    <AppText tKey={title} title bold dark centered />
    <AppText tKey={text} centered />
  </View>
);

/**
 * The view centres its contents in the height it is given, so the surrounding container has to
 * grow as well.
 */
const styles = StyleSheet.create({
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: Metrics.section },
});
