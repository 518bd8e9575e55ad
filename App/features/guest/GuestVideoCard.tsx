/*
 * Shows one of two guest films by name and reports both the view of the surrounding screen and the
 * film's plays.
 */
import { useScreenView } from 'App/context/useScreenView';
import { logEvent, streamEvent } from 'App/services/analytics';
import { Images } from 'App/ui/theme/images';
import { scale } from 'App/ui/theme/scale';
import { FilmCard } from './FilmCard';

/**
 * Its keys define the allowed names, so adding a film here is enough for callers to use it.
 */
const films = {
  book: {
    film: require('App/Assets/Videos/book-compressed.mp4'),
    cover: Images.videoBookCover,
    label: 'guest_book_video_label',
  },
  host: {
    film: require('App/Assets/Videos/host-compressed.mp4'),
    cover: Images.videoHostCover,
    label: 'guest_host_video_label',
  },
};

interface GuestVideoCardProps {
  name: keyof typeof films;
  /** What analytics calls the film. */
  analyticsName: string;
  /** The screen that opens with this card. */
  screenViewName: string;
}

/**
 * Mounting the card reports the screen view, so a screen should hold just one. Plays go out under
 * analyticsName, which is separate from the key that picks the film.
 */
export function GuestVideoCard({ name, analyticsName, screenViewName }: GuestVideoCardProps) {
  useScreenView(screenViewName);
  const logPlay = () => {
    logEvent({ key: 'guest_video', data: { name: analyticsName } }, ['firebase']);
    streamEvent({ data: { type: 'guest_video', name: analyticsName } });
  };
  return <FilmCard {...films[name]} onPlay={logPlay} style={{ height: scale(180) }} />;
}
