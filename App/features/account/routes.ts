/*
 * Maps the names of the account's routes to their screens and headers. Screens load lazily,
 * through an import that runs when the loader is called. Where a screen takes params, their type
 * is given to lazyScreen, so that the table carries it. The type-only imports vanish when
 * compiled, so naming a screen's params here does not load the screen.
 */
import { backHeader, titledHeader } from 'App/navigation/backHeader';
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type { EditFieldParams } from './AccountEditField';
import type { NotificationParams } from './NotificationScreen';
import type { ProfileReviewsParams } from './ProfileReviewsScreen';
import type { ReviewsParams } from './ReviewsScreen';
import type { SurveyParams } from './SurveyScreen';
import type { PhoneCodeParams } from './usePhoneChange';
import type { WebParams } from './WebScreen';

/**
 * The options have to fit the screen. With noHeader it draws its own way out, as ReviewsScreen,
 * WebScreen and SurveyScreen do, and pads for the status bar; with titledHeader or backHeader it
 * must not, or both would show. SettingsScreen relies on the title given here, as its own heading
 * names only the notifications.
 */
export const AccountRoutes = {
  AccountEditScreen: { screen: lazyScreen(() => import('./AccountEditScreen')), options: noHeader },
  AccountOtpScreen: {
    screen: lazyScreen<PhoneCodeParams>(() => import('./AccountOtpScreen')),
    options: backHeader,
  },
  AccountEditField: {
    screen: lazyScreen<EditFieldParams>(() => import('./AccountEditField')),
    options: backHeader,
  },
  NotificationScreen: {
    screen: lazyScreen<NotificationParams>(() => import('./NotificationScreen')),
    options: titledHeader('notification_title'),
  },
  SettingsScreen: {
    screen: lazyScreen(() => import('./SettingsScreen')),
    options: titledHeader('settings_header'),
  },
  LanguageSelectionScreen: {
    screen: lazyScreen(() => import('./LanguageSelectionScreen')),
    // In English in every language: so people find back who have chosen one that they can't read.
    options: titledHeader<string>('Language'),
  },
  ReferScreen: { screen: lazyScreen(() => import('./ReferScreen')), options: backHeader },
  QRScreen: { screen: lazyScreen(() => import('./QRScreen')), options: noHeader },
  HelpScreen: { screen: lazyScreen(() => import('./HelpScreen')), options: titledHeader('help_title') },
  ProfileReviewsScreen: {
    screen: lazyScreen<ProfileReviewsParams>(() => import('./ProfileReviewsScreen')),
    options: titledHeader('car_detail_reviews_title'),
  },
  ContactUsScreen: {
    screen: lazyScreen(() => import('./ContactUsScreen')),
    options: titledHeader('account_menu_contactus'),
  },
  ReviewsScreen: { screen: lazyScreen<ReviewsParams>(() => import('./ReviewsScreen')), options: noHeader },
  FaqScreen: { screen: lazyScreen(() => import('./FaqScreen')), options: noHeader },
  WebScreen: { screen: lazyScreen<WebParams>(() => import('./WebScreen')), options: noHeader },
  SurveyScreen: { screen: lazyScreen<SurveyParams>(() => import('./SurveyScreen')), options: noHeader },
} satisfies RouteTable;
