/*
 * Draws the four tabs of a member and does the work that is due once they appear. On mounting it
 * asks for the badge counts, opens a car remembered from before the log-in, and starts a timer
 * that loads two more tabs ahead of need. The counts come back through the store and end up as the
 * badge on the rentals tab.
 */
import { loadOnce } from 'App/base/loadOnce';
import { carBeforeLogIn } from 'App/domain/car/visit';
import { useOpenRequests } from 'App/domain/payment/useOpenRequests';
import { useBlockedAccount } from 'App/features/account/useBlockedAccount';
import HomeScreen from 'App/features/home/HomeScreen';
import type { OverviewParams } from 'App/features/host/params';
import type { RentParams } from 'App/features/rentals/params';
import { lazyScreen } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { Tabs } from 'App/navigation/Tabs';
import { useAppDispatch, useAppSelector } from 'App/state';
import badge from 'App/state/badge';
import { tabBar } from 'App/ui/theme/images/tabBar';
import { useEffect } from 'react';

/**
 * Kept as a constant because the tab and the timer below share this loader: what the timer has
 * fetched is then there when the tab opens.
 */
const rentScreen = loadOnce(() => import('App/features/rentals/RentScreen'));
const accountScreen = loadOnce(() => import('App/features/account/AccountScreen'));

/** Milliseconds: until then, the first page gets the line to itself. */
const OTHERS_AFTER = 5000;

const tabs = {
  HomeScreen: {
    screen: HomeScreen,
    label: 'tab_explore',
    icon: tabBar.iconNavExplore,
    iconInView: tabBar.iconNavExploreActive,
  },
  RentScreen: {
    screen: lazyScreen<RentParams>(rentScreen),
    label: 'tab_bookings',
    icon: tabBar.iconNavRent,
    iconInView: tabBar.iconNavRentActive,
  },
  OverviewScreen: {
    screen: lazyScreen<OverviewParams>(() => import('App/features/host/overview/OverviewScreen')),
    label: 'tab_host',
    icon: tabBar.iconNavCars,
    iconInView: tabBar.iconNavCarsActive,
  },
  AccountScreen: {
    screen: lazyScreen(accountScreen),
    label: 'tab_account',
    icon: tabBar.iconNavProfile,
    iconInView: tabBar.iconNavProfileActive,
  },
} as const;

export type MemberTabs = typeof tabs;

export default function AppTab() {
  const dispatch = useAppDispatch();
  // Until the counts have arrived `data` is empty, which counts as no refunds.
  const waitingRefunds = useAppSelector((state) => state.badge.data?.pendingRefundCount) ?? 0;
  useEffect(() => {
    dispatch(badge.badgeRequest());
  }, [dispatch]);
  useEffect(() => {
    const car = carBeforeLogIn.get();
    // Cleared as soon as it is read, so that a later mount of the tabs doesn't open the same car
    // again.
    carBeforeLogIn.set(undefined);
    if (car) openRoute('CarDetailsScreen', car);
  }, []);
  useBlockedAccount();
  useOpenRequests();
  // In a browser, code can't be loaded without a line: beside the car and for signing out these two must work there too.
  useEffect(() => {
    // A failed load is swallowed here, since nobody has asked for these pages yet.
    const timer = setTimeout(
      () => Promise.all([rentScreen(), accountScreen()]).catch(() => undefined),
      OTHERS_AFTER,
    );
    // Leaving the tabs within the five seconds, as by signing out, cancels the loading.
    return () => clearTimeout(timer);
  }, []);

  // Made anew on each drawing because the badge varies while `tabs` is constant: 3 refunds give 3,
  // and 0 gives undefined rather than a badge that says 0.
  const RentScreen = { ...tabs.RentScreen, badge: waitingRefunds > 0 ? waitingRefunds : undefined };
  return <Tabs tabs={{ ...tabs, RentScreen }} />;
}
