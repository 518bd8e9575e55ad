/*
 * Draws the scrolling list of cars on a guest's first page, with a banner and title above it and a
 * sign-up card below. Rows come from the list it is given; one of them also carries a promotional
 * film. While loading, an indicator takes the place of the footer. A press on a car opens its
 * details, and the banner and footer lead to the landing screen.
 */
import { CarCardLayout } from 'App/domain/car/CarCardLayout';
import { openRoute } from 'App/navigation/openRoute';
import { LongList } from 'App/platform/longList';
import { logEvent, streamEvent } from 'App/services/analytics';
import type { Listing } from 'App/services/records';
import { ActionCard } from 'App/ui/buttons/ActionCard';
import { Button } from 'App/ui/buttons/Button';
import { GradientView } from 'App/ui/pages/GradientView';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images/firstPage';
import { Metrics } from 'App/ui/theme/Metrics';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilmCard } from './FilmCard';

/**
 * Sends the listing along with the uuid, so the details screen has something to draw before its
 * own load ends. The press handler is made inside, which leaves item as the sole prop: memo can
 * skip a row as long as its listing is the same object.
 */
const GuestCarCard = memo(({ item }: { item: Listing }) => (
  <CarCardLayout
    car={item}
    onPress={() => openRoute('GuestCarDetailsScreen', { uuid: item.uuid, data: item })}
  />
));

/** The film stands above the seventh car. */
const CARS_BEFORE_FILM = 6;

const Header = () => (
  <View style={styles.header}>
    <GuestModeBanner />
    <AppText tKey="guest_home_carlist_title" accessibilityRole="header" bold title dark />
  </View>
);

const Footer = () => (
  <View>
    <ActionCard
      image={Images.loginSignup}
      label="guest_login_signup_btn"
      onActionCardPressed={() => openRoute('LandingScreen')}
    />
    <AppText tKey="guest_home_footer_text" centered lighter />
  </View>
);

/**
 * Keys rows by uuid, so a row keeps its identity when the list changes; two listings with the same
 * uuid would clash.
 */
const carId = ({ uuid }: Listing) => uuid;

/**
 * Positions count from 0, so position 6 is the seventh car. A list of six ends at position 5 and
 * shows no film. The film belongs to that car's row and isn't an item of its own, so data and keys
 * hold nothing but cars.
 */
const drawCar = (car: Listing, position: number) => (
  <>
    {position === CARS_BEFORE_FILM && <GuestStoryVideoCard />}
    <GuestCarCard item={car} />
  </>
);

/**
 * Leaving isLoading out means the list is complete, so the sign-up footer shows.
 */
interface GuestExploreListProps {
  list: Listing[];
  isLoading?: boolean;
}

export const GuestExploreList = ({ list, isLoading }: GuestExploreListProps) => (
  <LongList
    data={list}
    keyOf={carId}
    renderRow={drawCar}
    header={<Header />}
    footer={isLoading ? <LoadingIndicator /> : <Footer />}
    contentStyle={styles.content}
  />
);

/**
 * The three texts are nested in one so that they wrap as a single sentence. JSX drops line breaks
 * between elements, hence the explicit spaces.
 */
function GuestModeBanner() {
  return (
    <GradientView colors={['#8075FF', '#892AE2']} style={styles.banner}>
      <PictureView picture={Images.landingImage} size={60} />
      <View style={styles.side}>
        <AppText white>
          <AppText tKey="guest_home_banner_you_are_in" white />{' '}
          <AppText tKey="guest_home_banner_guest_mode" semiBold color={Colors.secondary} />{' '}
          <AppText tKey="guest_home_banner_sign_up_to" white />
        </AppText>
        <Button
          title="guest_login_signup_btn"
          xsmall
          transparent
          whiteText
          onPress={() => openRoute('LandingScreen')}
          buttonStyles={styles.button}
        />
      </View>
    </GradientView>
  );
}

const film = require('App/Assets/Videos/story-compressed.mp4');

/**
 * Reports one play twice: to the three named analytics services and to the event stream.
 */
function logPlay() {
  logEvent({ key: 'guest_video', data: { name: 'explore' } }, ['leanplum', 'firebase', 'appsflyer']);
  streamEvent({ data: { type: 'guest_video', name: 'explore' } });
}

const GuestStoryVideoCard = () => (
  <FilmCard
    film={film}
    cover={Images.videoStoryCover}
    label="guest_story_video_label"
    onPlay={logPlay}
    style={styles.story}
  />
);

/**
 * The bottom padding lets the footer scroll further up, away from the map button that
 * GuestHomeScreen floats over the list. The story's ratio is width to height: 300 wide gives 400
 * high.
 */
const styles = StyleSheet.create({
  content: { padding: Metrics.section, paddingBottom: 80 },
  header: { gap: Metrics.section, marginBottom: Metrics.section },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.section,
    padding: Metrics.section,
    borderRadius: 8,
  },
  side: { flex: 1, alignItems: 'flex-start', gap: Metrics.halfSection },
  button: { height: 28, paddingHorizontal: 12, borderWidth: 1, borderColor: Colors.snow },
  story: { aspectRatio: 3 / 4, marginBottom: 16 },
});
