import { StyleSheet } from 'react-native';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { Metrics, scale } from '../theme/Metrics';

/** Shared by the lists of radio buttons and check boxes. */
export const RadioOptionsStyles = StyleSheet.create({
  container: { flex: 1 },
  circle: {
    width: 36,
    height: 36,
    marginRight: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#DADADA',
    borderRadius: 18,
  },
  checkedCircle: { backgroundColor: Colors.primary, borderColor: Colors.primary },
  uncheckedCircle: { backgroundColor: Colors.snow, borderWidth: 2, borderColor: '#DADADA' },
  cornerRadius: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scale(20),
    height: scale(20),
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    borderRadius: scale(4),
  },
  label: Fonts.style.normal,
  subtitle: {
    ...Fonts.style.normal,
    marginTop: 4,
    fontSize: 12,
    color: '#999999',
  },
  extraInfo: { ...Fonts.style.normal, marginRight: 5, fontSize: 11 },
  inputStyle: {
    position: 'absolute',
    top: 30,
    width: '66%',
    height: 80,
    paddingLeft: 20,
    paddingTop: 10,
  },
  checkBoxWrapper: {
    width: scale(36),
    height: scale(36),
    marginRight: Metrics.baseMargin,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    borderRadius: scale(18),
  },
  checkBoxInner: {
    width: scale(18),
    height: scale(18),
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    borderRadius: scale(9),
  },
  selectedWrapper: { borderColor: Colors.primary },
  selectedInner: { backgroundColor: Colors.primary, borderWidth: 0 },
});
