/*
 * Draws the card that the banners of the search page share: a picture, a text with a button, and a
 * cross to close it. It keeps no state, so whoever shows it decides when it goes. `animateClosing`
 * applies to the next change of layout only, which is why it is called just before the state that
 * removes the card is set.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

interface BannerCardProps {
  picture: Picture;
  /** Translation keys. */
  text: TextKey;
  button: TextKey;
  onPress: () => void;
  /**
   * The card stays until the caller stops drawing it; the animation is the caller's task too.
   */
  onClose: () => void;
}

/** Call before a banner is closed: what stands below it then slides up instead of jumping. */
export const animateClosing = () =>
  LayoutAnimation.configureNext({
    duration: 300,
    update: { type: 'easeInEaseOut' },
    create: { type: 'linear', property: 'opacity' },
  });

export function BannerCard({ picture, text, button, onPress, onClose }: BannerCardProps) {
  const t = useT();
  return (
    <Card style={styles.card}>
      <PictureView picture={picture} size={60} />
      <View style={styles.content}>
        <AppText tKey={text} caption bold dark />
        <Button xsmall primaryReversed title={button} onPress={onPress} buttonStyles={styles.button} />
      </View>
      <Tappable reach={12} onPress={onClose} accessibilityLabel={t('close_label')} style={styles.close}>
        <PictureView picture={Images.iconHeaderClose} size={20} />
      </Tappable>
    </Card>
  );
}

/**
 * `content` takes the width that the picture and the cross leave. Without `alignSelf`, the button
 * would stretch across all of it.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: scale(12),
    marginHorizontal: Metrics.section,
    marginBottom: Metrics.section,
    padding: scale(12),
  },
  content: { flex: 1, justifyContent: 'center', gap: Metrics.halfSection },
  button: { alignSelf: 'flex-start', paddingHorizontal: Metrics.section },
  close: { alignSelf: 'flex-start' },
});
