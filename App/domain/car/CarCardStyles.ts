import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

/** Of the cards that show one car each, in lists and on the map. */
export const CarCardStyles = StyleSheet.create({
  cardContainer: { marginBottom: Metrics.section },
  cardContentWrapper: { borderRadius: 8, overflow: 'hidden' },
  header: {
    width: '100%',
    height: 180,
    justifyContent: 'space-between',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    overflow: 'hidden',
  },
  opacityLayer: { backgroundColor: 'rgba(0,0,0,0.20)' },
  bookmarkContainer: { position: 'absolute', top: 0, right: 0 },
  newCarCont: {
    alignSelf: 'flex-start',
    margin: Metrics.halfSection,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: Colors.secondary,
  },
  newCarText: { textTransform: 'uppercase', fontFamily: Fonts.type.bold, fontSize: 10 },
});
