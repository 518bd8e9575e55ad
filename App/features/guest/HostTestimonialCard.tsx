/*
 * Draws one host's testimonial as a card of fixed width: a photo with the title over it, then the
 * quotation.
 */
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { scale } from 'App/ui/theme/scale';
import { StyleSheet, View } from 'react-native';
import type { HostTestimonial } from './hostTestimonials';

/**
 * The photo fills its box absolutely, so it takes no part in the layout and the title can sit at
 * the bottom. The quotation marks are added here, so descriptions should come without them.
 */
export function HostTestimonialCard({ title, description, img }: HostTestimonial) {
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
 * Hiding the overflow clips the photo at the card's edge.
 */
const styles = StyleSheet.create({
  card: { width: scale(260), overflow: 'hidden', backgroundColor: Colors.background },
  photo: { height: scale(160), padding: 12, justifyContent: 'flex-end' },
  story: { padding: 16 },
  mark: { height: 20 },
  closing: { alignSelf: 'flex-end' },
});
