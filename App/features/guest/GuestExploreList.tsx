import { openRoute } from 'App/navigation/openRoute';
import { LongList } from 'App/platform/longList';
import type { Listing } from 'App/services/records';
import { ActionCard } from 'App/ui/buttons/ActionCard';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { GuestCarCard } from './GuestCarCard';
import { GuestModeBanner } from './GuestModeBanner';
import { GuestStoryVideoCard } from './GuestStoryVideoCard';

const STORY_BEFORE = 6;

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

const carId = ({ uuid }: Listing) => uuid;

const drawCar = (car: Listing, position: number) => (
  <>
    {position === STORY_BEFORE && <GuestStoryVideoCard />}
    <GuestCarCard item={car} />
  </>
);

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

const styles = StyleSheet.create({
  content: { padding: Metrics.section, paddingBottom: 80 },
  header: { gap: Metrics.section, marginBottom: Metrics.section },
});
