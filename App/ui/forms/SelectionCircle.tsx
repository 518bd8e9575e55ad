/*
 * Draws an outlined circle that is filled and ticked when its row is chosen; it takes no presses,
 * so the row around it must.
 */
import { StyleSheet, View } from 'react-native';
import { PictureView } from '../photos/Picture';
import { Colors } from '../theme/Colors';
import { Images } from '../theme/images';

/** Shows whether a row is the chosen one. */
export function SelectionCircle({ isChosen }: { isChosen: boolean }) {
  return (
    <View style={[styles.circle, isChosen && styles.chosen]}>
      {isChosen && <PictureView picture={Images.checked} size={18} />}
    </View>
  );
}

/**
 * `chosen` is applied after `circle`, so it removes the border and changes the fill, while the
 * size stays 36.
 */
const styles = StyleSheet.create({
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: '#DADADA',
    borderRadius: 18,
    backgroundColor: Colors.snow,
  },
  chosen: { borderWidth: 0, backgroundColor: Colors.primary },
});
