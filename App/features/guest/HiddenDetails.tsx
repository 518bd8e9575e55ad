/*
 * Covers the place of a car's further details with a blurred picture and a card that leads guests
 * to the landing screen. The picture is an image from the app, not the car's real details blurred,
 * so nothing about the car is needed or given away. The card comes after the picture and is
 * therefore drawn over it.
 */
import { CarDetailsStyles } from 'App/domain/car/CarDetailsStyles';
import { openRoute } from 'App/navigation/openRoute';
import { Button } from 'App/ui/buttons/Button';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/** Stands for what only members see. */
export const HiddenDetails = () => (
  <View style={CarDetailsStyles.imageBackground}>
    <PictureView picture={Images.detailsBlurred} width="100%" height="100%" style={StyleSheet.absoluteFill} />
    <Card style={styles.card}>
      <AppText tKey="guest_car_detail_hidden_title" accessibilityRole="header" bold title dark centered />
      <AppText tKey="guest_car_detail_hidden_details" centered />
      <Button
        title="guest_login_signup_btn"
        small
        onPress={() => openRoute('LandingScreen')}
        buttonStyles={styles.button}
      />
    </Card>
  </View>
);

/**
 * The scaled top margin pushes the card down, leaving a strip of the blurred picture visible above
 * it.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: Metrics.section, marginTop: scale(120), marginHorizontal: Metrics.doubleSection },
  button: { alignSelf: 'center', paddingHorizontal: Metrics.doubleSection },
});
