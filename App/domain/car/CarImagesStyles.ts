import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { scale } from 'App/ui/theme/scale';
import { StyleSheet } from 'react-native';

/** Of all photo galleries. */
export const CarImagesStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: Colors.snow },
  title: {
    marginVertical: Metrics.section,
    fontFamily: Fonts.type.bold,
    fontSize: 18,
    color: Colors.text,
    backgroundColor: Colors.snow,
  },
  imageContainer: { marginVertical: 4 },
  imageStyle: {
    width: '100%',
    height: scale(200),
    borderRadius: 12,
    backgroundColor: Colors.lightGreyLight,
  },
});
