import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

/** For the lists of the member's own promos and of the public ones. */
export const PromoStyles = StyleSheet.create({
  page: { flex: 1, minHeight: 0 },
  emptyPromo: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: Metrics.section },
  addPromoButtonWrapper: { margin: Metrics.section, flexDirection: 'row', minHeight: 52 },
  active: { borderWidth: 1, borderColor: Colors.primary },
  list: { paddingHorizontal: Metrics.section, paddingBottom: Metrics.section },
  circle: {
    width: 36,
    height: 36,
    marginRight: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 18,
  },
  checkedCircle: { backgroundColor: Colors.primary, borderColor: Colors.primary },
  uncheckedCircle: { backgroundColor: Colors.snow, borderColor: '#DADADA' },
  promoItem: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: Metrics.section,
    padding: Metrics.section,
  },
  promoDetails: { flex: 1, gap: 6 },
  nameRow: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 8 },
  noneItem: { minHeight: 60 },
  dimmed: { opacity: 0.4 },
  proceedButtonWrapper: { margin: Metrics.section, marginTop: Metrics.halfSection },
  mftTagContainer: {
    width: '40%',
    minWidth: 150,
    borderRadius: 8,
    backgroundColor: Colors.highlightPositive,
  },
  mftTagText: { paddingVertical: 4, paddingHorizontal: 8, color: Colors.greenDark },
});
