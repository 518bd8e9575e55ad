/*
 * Plays a film through a player from `expo-video` that lives as long as the view does. The
 * `playing` prop alone starts and stops it, and `onEnd` hears when it has run to its end.
 */
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import type { VideoPort, VideoProps } from './types';

function Film({
  source,
  playing,
  loop = false,
  controls = false,
  fit = 'contain',
  label,
  onEnd,
  style,
}: VideoProps) {
  const player = useVideoPlayer(source, (created) => {
    created.loop = loop;
    // Films are silent; unmuted, they would still stop the listener's music.
    created.muted = true;
  });
  useEffect(() => {
    if (playing) {
      player.play();
    } else {
      // Stopping also rewinds, so the next start shows the film from its beginning.
      player.pause();
      player.currentTime = 0;
    }
  }, [player, playing]);
  // Subscribes anew when `onEnd` changes, so the end calls the current function.
  useEffect(() => {
    const subscription = player.addListener('playToEnd', () => onEnd?.());
    return () => subscription.remove();
  }, [player, onEnd]);
  return (
    <VideoView
      player={player}
      nativeControls={controls && Platform.OS === 'ios'}
      contentFit={fit}
      accessible
      accessibilityLabel={label}
      style={style}
    />
  );
}

const port: VideoPort = { Video: Film };

export const { Video } = port;
