import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VideoPort, VideoProps } from './types';

/** In browsers `require` gives the film's address, on phones a number. */
const addressOf = (source: VideoProps['source']) =>
  typeof source === 'object' ? source.uri : String(source);

function Film({ source, playing, loop, fit = 'contain', label, onEnd, style }: VideoProps) {
  const film = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    const element = film.current;
    if (!element) return;
    if (playing) {
      // Browsers may refuse before the page was touched. Then the first picture stays.
      element.play().catch(() => undefined);
    } else {
      element.pause();
      element.currentTime = 0;
    }
  }, [playing]);
  return (
    <View style={style}>
      <video
        ref={film}
        src={addressOf(source)}
        loop={loop}
        muted
        playsInline
        preload="metadata"
        aria-label={label}
        onEnded={onEnd}
        style={{ ...FILL, objectFit: fit }}
      />
    </View>
  );
}

const FILL = { width: '100%', height: '100%' } as const;

const port: VideoPort = { Video: Film };

export const { Video } = port;
