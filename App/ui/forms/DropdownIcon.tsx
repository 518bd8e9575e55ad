import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PictureView } from '../photos/Picture';
import { Images } from '../theme/images';

/** The small arrow at the right edge of a field that opens a list. */
export const DropdownIcon = ({ customStyles }: { customStyles?: StyleProp<ViewStyle> }) => (
  <View style={[styles.corner, customStyles]}>
    <PictureView picture={Images.dropDownIcon} size={7} />
  </View>
);

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 3, bottom: 22, zIndex: 1, elevation: 12 },
});
