/*
 * Defines the four tabs a guest moves between and hands them to the shared Tabs component.
 */
import type { LandingParams } from 'App/features/signup/LandingScreen';
import { lazyScreen } from 'App/shell/navigation/lazyScreen';
import { Tabs } from 'App/shell/navigation/Tabs';
import { tabBar } from 'App/ui/theme/images/tabBar';
import GuestHomeScreen from './GuestHomeScreen';

/**
 * The home screen is imported directly, as it is needed first; the others load through lazyScreen.
 * Keys are the route names, which can differ from the file: GuestBookingScreen loads
 * GuestBookScreen.
 */
const tabs = {
  GuestHomeScreen: {
    screen: GuestHomeScreen,
    label: 'tab_explore',
    icon: tabBar.iconNavExplore,
    iconInView: tabBar.iconNavExploreActive,
  },
  GuestBookingScreen: {
    screen: lazyScreen(() => import('./GuestBookScreen')),
    label: 'tab_bookings',
    icon: tabBar.iconNavRent,
    iconInView: tabBar.iconNavRentActive,
  },
  GuestHostScreen: {
    screen: lazyScreen(() => import('./GuestHostScreen')),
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
};

/**
 * Taken from the table, so route names and their screens can't drift from it.
 */
export type GuestTabs = typeof tabs;

export default function GuestTab() {
  return <Tabs tabs={tabs} />;
}
