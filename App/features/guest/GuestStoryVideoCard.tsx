/*
 * Shows the story film as a card on the guest's explore page and reports its plays to three
 * analytics services and the event stream.
 */
import { logEvent, streamEvent } from 'App/services/analytics';
import { Images } from 'App/ui/theme/images';
import { StyleSheet } from 'react-native';
import { FilmCard } from './FilmCard';

const film = require('App/Assets/Videos/story-compressed.mp4');

function logPlay() {
  logEvent({ key: 'guest_video', data: { name: 'explore' } }, ['leanplum', 'firebase', 'appsflyer']);
  streamEvent({ data: { type: 'guest_video', name: 'explore' } });
}

export const GuestStoryVideoCard = () => (
  <FilmCard
    film={film}
    cover={Images.videoStoryCover}
    label="guest_story_video_label"
    onPlay={logPlay}
    style={styles.card}
  />
);

/**
 * The ratio sets the height from the width: 300 wide gives 400 high.
 */
const styles = StyleSheet.create({ card: { aspectRatio: 3 / 4, marginBottom: 16 } });
