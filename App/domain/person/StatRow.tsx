import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import type { Picture } from 'App/ui/theme/images/picture';
import { StyleSheet, View } from 'react-native';

interface StatRowProps {
  image: Picture;
  /** Shown as it is, not looked up. */
  text: string;
}

export const StatRow = ({ image, text }: StatRowProps) => (
  <View style={StatRowStyles.row}>
    <PictureView picture={image} />
    <AppText shrink>{text}</AppText>
  </View>
);

export const StatRowStyles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});
