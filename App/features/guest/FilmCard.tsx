/*
 * Shows a film as a card that is a cover with a play button at first and a video player after a
 * tap. One flag decides between the two, so the player is mounted only while the film plays. The
 * end of the film and the loss of focus both reset the flag, which brings the cover back.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { Video } from 'App/platform/video';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images/firstPage';
import type { Picture } from 'App/ui/theme/images/picture';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface FilmCardProps {
  /**
   * A number is a film bundled with the app, as `require` gives it in React Native.
   */
  film: number | { uri: string };
  cover: Picture;
  /** Translation key of what the film shows. */
  label: TextKey;
  /**
   * Called at each start, so also when the film is played again after its end.
   */
  onPlay: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Shows a cover until the film is played, and loads the film only then. Leaving the screen stops it. */
export function FilmCard({ film, cover, label, onPlay, style }: FilmCardProps) {
  const t = useT();
  const [playing, setPlaying] = useState(false);
  const stop = useCallback(() => setPlaying(false), []);
  // The effect does nothing on focus and returns `stop` as its clean-up, which runs on blur. Both
  // callbacks have to keep their identity: a new one on each render would trigger the clean-up
  // right after `play` and stop the film at once.
  useFocusEffect(useCallback(() => stop, [stop]));
  const play = () => {
    setPlaying(true);
    onPlay();
  };
  if (playing) {
    return (
      <Video
        source={film}
        playing
        controls
        fit="cover"
        label={t(label)}
        onEnd={stop}
        style={[styles.card, style]}
      />
    );
  }
  return (
    <Tappable
      accessibilityLabel={`${t('play_label')}: ${t(label)}`}
      onPress={play}
      style={[styles.card, style]}
    >
      <PictureView picture={cover} width="100%" height="100%" fit="cover" style={StyleSheet.absoluteFill} />
      <PictureView picture={Images.videoPlayButton} size={64} />
    </Tappable>
  );
}

/**
 * `card` sets no height. The cover is laid out absolutely and adds none, so the caller's `style`
 * has to give one, or the card is as low as the play button.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.primary,
  },
});
