/*
 * Fills the guest's version of the booking page: a pitch with a video, a few reviews by other
 * guests, and a button that leads to the landing page. `GuestPitch` gets the texts and the video
 * as props and the rest as its children. The reviews are picked from a fixed list when the screen
 * is mounted.
 */
import { openRoute } from 'App/navigation/openRoute';
import { Button } from 'App/ui/buttons/Button';
import { Divider } from 'App/ui/lists/Divider';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GuestPitch } from './GuestPitch';
import { type GuestTestimonial, guestTestimonials, pickSome } from './guestTestimonials';

export default function GuestBookScreen() {
  // Picked in the initializer of the state, so the same reviews stay for as long as the screen is
  // mounted. A plain call would pick again on each render. The names serve as keys below, so they
  // have to differ within the list.
  const [shown] = useState(() => pickSome(guestTestimonials, 4));
  return (
    <GuestPitch
      title="guest_book_title"
      promise="guest_book_get_a_car"
      details="guest_book_hassle_free"
      video={{ name: 'book', analyticsName: 'booking', screenViewName: 'GuestBooking' }}
    >
      <AppText tKey="guest_book_reviews_title" accessibilityRole="header" bold title dark />
      {shown.map((testimonial, position) => (
        <View key={testimonial.name} style={styles.list}>
          {position > 0 && <Divider />}
          <Testimonial {...testimonial} />
        </View>
      ))}
      <Button
        title="guest_book_create_acc_btn"
        onPress={() => openRoute('LandingScreen', { logEvent: { screen: 'GuestBook' } })}
      />
    </GuestPitch>
  );
}

/**
 * Takes the fields of a testimonial as its props, which is why the list above can spread one into
 * it.
 */
function Testimonial({ picture, name, time, review }: GuestTestimonial) {
  return (
    <View style={styles.testimonial}>
      <View style={styles.author}>
        <PictureView picture={picture} size={40} fit="cover" style={styles.portrait} />
        <View>
          <AppText bold dark>
            {name}
          </AppText>
          <AppText caption lighter>
            {time}
          </AppText>
        </View>
      </View>
      <AppText>{review}</AppText>
    </View>
  );
}

/**
 * The radius of `portrait` is half the picture's size of 40, which makes it round; change both
 * together.
 */
const styles = StyleSheet.create({
  list: { gap: 16 },
  testimonial: { gap: 8 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  portrait: { borderRadius: 20 },
});
