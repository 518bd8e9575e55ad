import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { StyleSheet } from 'react-native';
import { PictureView } from '../photos/Picture';
import type { Picture } from '../theme/images/picture';
import { Tappable } from './Tappable';

interface ActionCardProps {
  /** Drawn 360 wide and 150 high. */
  image: Picture;
  onActionCardPressed: () => void;
  /** Translation key of what a press does, for screen readers. */
  label: TextKey;
}

/** A large picture to press, between or below the cars of a list. */
export function ActionCard({ image, onActionCardPressed, label }: ActionCardProps) {
  const t = useT();
  return (
    <Tappable accessibilityLabel={t(label)} onPress={onActionCardPressed} style={styles.card}>
      <PictureView picture={image} width="100%" height="100%" fit="cover" />
    </Tappable>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: 2.4, marginBottom: 12, borderRadius: 8, overflow: 'hidden' },
});
