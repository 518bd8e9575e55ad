/*
 * Shows guests a still picture of a map with a card over it that invites them to sign up. No map
 * is loaded and no data is read. The cross and the card's text button both go back, while the
 * other button opens the landing screen and names this page for its log event.
 */
import { useT } from 'App/base/translations/Translator';
import { goBack, openRoute } from 'App/navigation/openRoute';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * The background picture has to stay the first child: later siblings are drawn over it. The close
 * button is positioned absolutely, so the page's padding doesn't move it and the safe area is
 * added by hand. With an inset of 47 and a section of 16, say, it would sit 63 from the top.
 */
export default function GuestMapScreen() {
  const t = useT();
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <PictureView
        picture={Images.guestMapBackground}
        width="100%"
        height="100%"
        fit="cover"
        style={StyleSheet.absoluteFill}
      />
      <Tappable
        reach={40}
        accessibilityLabel={t('close_label')}
        onPress={goBack}
        style={[styles.close, { top: top + Metrics.section }]}
      >
        <PictureView picture={Images.iconHeaderClose} />
      </Tappable>
      <Card style={styles.card}>
        <AppText tKey="guest_map_popup_title" accessibilityRole="header" display bold primaryColor centered />
        <AppText tKey="guest_map_popup_details" centered />
        <View style={styles.buttons}>
          <Tappable reach={10} onPress={goBack} style={styles.half}>
            <AppText tKey="guest_map_popup_back_btn" bold lighter centered />
          </Tappable>
          <Button
            title="guest_login_signup_btn"
            small
            onPress={() => openRoute('LandingScreen', { logEvent: { screen: 'GuestMapView' } })}
            buttonStyles={styles.half}
          />
        </View>
      </Card>
    </View>
  );
}

/**
 * Both choices use half, so they share the row equally whatever the length of their translated
 * labels.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: Metrics.section },
  close: { position: 'absolute', left: Metrics.section },
  card: { gap: Metrics.section, padding: Metrics.section },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: Metrics.section },
  half: { flex: 1 },
});
