/*
 * Lays out a page that pitches a feature to guests: title, promise and details, then a film, then
 * whatever the caller adds as children. The caller describes the film by name, and the card looks
 * up its file, cover and label in one table. That card also reports the page view and the film's
 * plays, so a page built on this needs no analytics of its own for them.
 */
import type { TextKey } from 'App/base/translations/en';
import { useScreenView } from 'App/context/useScreenView';
import { logEvent, streamEvent } from 'App/services/analytics';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { scale } from 'App/ui/theme/scale';
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FilmCard } from './FilmCard';

interface GuestPitchProps {
  /** Translation keys. */
  title: TextKey;
  promise: TextKey;
  details: TextKey;
  /**
   * Derived from the card itself, so a new prop there is asked of callers here as well.
   */
  video: ComponentProps<typeof GuestVideoCard>;
  children: ReactNode;
}

/** The page of a tab that shows guests what they could do with an account. */
export function GuestPitch({ title, promise, details, video, children }: GuestPitchProps) {
  // The inset is added in a second style because a later paddingTop overrides the top of the
  // general padding.
  const { top } = useSafeAreaInsets();
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: top + Metrics.section }]}
    >
      <View style={styles.texts}>
        <AppText tKey={title} accessibilityRole="header" bold headline primaryColor />
        <AppText tKey={promise} bold title dark />
        <AppText tKey={details} />
      </View>
      <GuestVideoCard {...video} />
      {children}
    </ScrollView>
  );
}

/**
 * The keys are the names that callers may use, so a new entry widens the type of name by itself.
 * With "as const" the labels keep their literal types instead of becoming plain strings.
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
} as const;

interface GuestVideoCardProps {
  name: keyof typeof films;
  /** The film's name in analytics events. */
  analyticsName: string;
  /** The name of the page around the card in analytics events. */
  screenViewName: string;
}

function GuestVideoCard({ name, analyticsName, screenViewName }: GuestVideoCardProps) {
  // Counts as a view of the page around the card, so the page shouldn't report the same view
  // again.
  useScreenView(screenViewName);
  const logPlay = () => {
    logEvent({ key: 'guest_video', data: { name: analyticsName } }, ['firebase']);
    streamEvent({ data: { type: 'guest_video', name: analyticsName } });
  };
  return <FilmCard {...films[name]} onPlay={logPlay} style={{ height: scale(180) }} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.section, paddingBottom: Metrics.doubleSection },
  texts: { gap: Metrics.halfSection },
});
