/*
 * Lays out the block of text and tags on a car's card: the name and place in a row with the price,
 * and the tags below, with both price and tags at the right edge.
 */
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

/**
 * `capitalize` in `carName` changes only how the name is drawn, not the string.
 */
export const CarCardContentStyles = StyleSheet.create({
  cardContainer: { padding: Metrics.section, gap: Metrics.halfSection },
  cardContent: { flexDirection: 'row', justifyContent: 'space-between', gap: Metrics.halfSection },
  cardFooter: { alignItems: 'flex-end' },
  carName: { textTransform: 'capitalize' },
  carLocation: { marginTop: 2 },
  carCost: { alignItems: 'flex-end' },
  tagContainer: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 6 },
  tagContent: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: Colors.highlightPrimary,
  },
  tagText: { marginLeft: 4 },
  tagImage: { width: 8, height: 8 },
});
