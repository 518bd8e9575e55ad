/*
 * Lays out a booking's number in one grey row of fixed height, with the translated title at one
 * end and the number, just as it was given, at the other.
 */
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

export const BookingIdRow = ({ refNo }: { refNo: string }) => (
  <View style={styles.row}>
    <AppText tKey="booking_id_title" bold />
    <AppText>{refNo}</AppText>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    paddingHorizontal: Metrics.section,
    backgroundColor: Colors.lightGreyLighter,
  },
});
