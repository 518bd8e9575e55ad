/*
 * Holds small layout and text styles for shared use, each setting one or two properties, so that
 * they can be combined in a style array, where later entries win.
 */
import { StyleSheet } from 'react-native';

export const ApplicationStyles = StyleSheet.create({
  container: { flex: 1 },
  row: { flexDirection: 'row' },
  bottomButton: { flex: 1, justifyContent: 'flex-end' },
  alignCenter: { alignItems: 'center' },
  center: { alignItems: 'center', justifyContent: 'center' },
  justifyBetween: { justifyContent: 'space-between' },
  textCenter: { textAlign: 'center' },
  textCapitalize: { textTransform: 'capitalize' },
  textUppercase: { textTransform: 'uppercase' },
});
