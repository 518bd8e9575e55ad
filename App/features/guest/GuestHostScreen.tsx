/*
 * Presents hosting to guests inside the shared GuestPitch page: four key features, a sideways row
 * of testimonials and a button to the landing screen. The visitor's country picks the testimonials
 * and the wording of one feature. GuestPitch draws the heading, the film and the page's scrolling,
 * and what is written here follows below the film.
 */
import type { TextKey } from 'App/base/translations/en';
import { useCountry } from 'App/context/country';
import { openRoute } from 'App/navigation/openRoute';
import { Button } from 'App/ui/buttons/Button';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { chooseSumText } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics } from 'App/ui/theme/Metrics';
import { scale } from 'App/ui/theme/scale';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GuestPitch } from './GuestPitch';
import { type HostTestimonial, hostTestimonials } from './hostTestimonials';

/**
 * A function and not a constant, because the shield's details depend on the country through
 * chooseSumText. The country may be undefined, and that is passed on as it is. Names double as
 * React keys in the grid, so they must differ.
 */
const features = (country: string | undefined): { name: TextKey; details: TextKey; icon: Picture }[] => [
  {
    name: 'guest_host_korvi_track',
    details: 'guest_host_korvi_track_details',
    icon: Images.guestTrackerIcon,
  },
  {
    name: 'guest_host_korvi_shield',
    details: chooseSumText('guest_host_korvi_shield_details', country),
    icon: Images.guestShieldIcon,
  },
  { name: 'guest_host_pick_guest', details: 'guest_host_pick_guest_details', icon: Images.guestRenterIcon },
  {
    name: 'guest_host_customer_support',
    details: 'guest_host_customer_support_details',
    icon: Images.guestSupportIcon,
  },
];

/**
 * The video prop chooses the film and also names the page for analytics, since GuestPitch's video
 * card reports the screen view. Testimonials are keyed by title, so two with the same title for
 * one country would clash.
 */
export default function GuestHostScreen() {
  const { code } = useCountry();
  return (
    <GuestPitch
      title="guest_host_title"
      promise="guest_host_fast_and_secure"
      details="guest_host_let_your_car"
      video={{ name: 'host', analyticsName: 'host', screenViewName: 'GuestHost' }}
    >
      <AppText tKey="guest_host_key_features" accessibilityRole="header" bold title dark />
      <View style={styles.features}>
        {features(code).map(({ name, details, icon }) => (
          <Card key={name} style={styles.feature}>
            <PictureView picture={icon} size={56} />
            <AppText tKey={name} bold dark centered />
            <AppText tKey={details} caption centered />
          </Card>
        ))}
      </View>
      <AppText tKey="guest_host_reviews_title" accessibilityRole="header" bold title dark />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={styles.testimonials}
      >
        {hostTestimonials(code).map((testimonial) => (
          <HostTestimonialCard key={testimonial.title} {...testimonial} />
        ))}
      </ScrollView>
      <Button
        title="guest_host_share_car_btn"
        secondary
        onPress={() => openRoute('LandingScreen', { logEvent: { screen: 'GuesHost' } })}
      />
    </GuestPitch>
  );
}

/**
 * The photo is laid out absolutely and comes first, so the title is drawn on top of it, at the
 * bottom edge. The quotation marks are texts of their own around the description, which therefore
 * should come without them.
 */
function HostTestimonialCard({ title, description, img }: HostTestimonial) {
  return (
    <Card style={styles.card}>
      <View style={styles.photo}>
        <PictureView picture={img} width="100%" height="100%" fit="cover" style={StyleSheet.absoluteFill} />
        <AppText white bold title centered>
          {title}
        </AppText>
      </View>
      <View style={styles.story}>
        <AppText bold mega primaryColor lh={32} style={styles.mark}>
          “
        </AppText>
        <AppText caption centered>
          {description}
        </AppText>
        <AppText bold mega primaryColor lh={32} style={[styles.mark, styles.closing]}>
          ”
        </AppText>
      </View>
    </Card>
  );
}

/**
 * Two features of 47.5% fill 95% of a row and space-between turns the other 5% into the gap; a
 * third doesn't fit, so four features make two rows. The scroller's negative margin cancels the
 * side padding of GuestPitch, letting cards slide to the screen's edges, and the same padding
 * inside lines the first card up with the text. Marks are 20 high with a line height of 32, so
 * they take up less room than their glyphs' line.
 */
const styles = StyleSheet.create({
  features: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: Metrics.section,
  },
  feature: { width: '47.5%', alignItems: 'center', gap: 8, padding: 12 },
  scroller: { marginHorizontal: -Metrics.section, flexGrow: 0 },
  testimonials: { gap: 12, paddingHorizontal: Metrics.section, paddingBottom: 8 },
  card: { width: scale(260), overflow: 'hidden', backgroundColor: Colors.background },
  photo: { height: scale(160), padding: 12, justifyContent: 'flex-end' },
  story: { padding: 16 },
  mark: { height: 20 },
  closing: { alignSelf: 'flex-end' },
});
