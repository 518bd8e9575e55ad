/*
 * Draws the four tabs of a visitor, with the same labels and icons as the member's tabs but other
 * screens behind them. The home screen is imported directly, so it can be drawn at once, while the
 * other three load their code lazily.
 */
import GuestHomeScreen from 'App/features/guest/GuestHomeScreen';
import type { LandingParams } from 'App/features/signup/LandingScreen';
import { lazyScreen } from 'App/navigation/lazyScreen';
import { Tabs } from 'App/navigation/Tabs';
import { tabBar } from 'App/ui/theme/images/tabBar';

/**
 * `routeGuestPage` opens the first three by these keys, so a key that is renamed here has to
 * change there as well.
 */
const tabs = {
  GuestHomeScreen: {
    screen: GuestHomeScreen,
    label: 'tab_explore',
    icon: tabBar.iconNavExplore,
    iconInView: tabBar.iconNavExploreActive,
  },
  GuestBookingScreen: {
    screen: lazyScreen(() => import('App/features/guest/GuestBookScreen')),
    label: 'tab_bookings',
    icon: tabBar.iconNavRent,
    iconInView: tabBar.iconNavRentActive,
  },
  GuestHostScreen: {
    screen: lazyScreen(() => import('App/features/guest/GuestHostScreen')),
    label: 'tab_host',
    icon: tabBar.iconNavCars,
    iconInView: tabBar.iconNavCarsActive,
  },
  LandingScreen: {
    screen: lazyScreen<LandingParams>(() => import('App/features/signup/LandingScreen')),
    label: 'tab_account',
    icon: tabBar.iconNavProfile,
    iconInView: tabBar.iconNavProfileActive,
  },
} as const;

export type GuestTabs = typeof tabs;

export default function GuestTab() {
  return <Tabs tabs={tabs} />;
}
