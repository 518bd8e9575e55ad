import { backHeader, titledHeader } from 'App/navigation/backHeader';
import { emptyHeader, lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type { EditFieldParams } from './AccountEditField';
import type { ProfileReviewsParams } from './ProfileReviewsScreen';
import type { ReviewsParams } from './ReviewsScreen';
import type { SurveyParams } from './SurveyScreen';
import type { PhoneCodeParams } from './usePhoneChange';
import type { WebParams } from './WebScreen';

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
  NotificationScreen: { screen: lazyScreen(() => import('./NotificationScreen')), options: emptyHeader },
  SettingsScreen: { screen: lazyScreen(() => import('./SettingsScreen')), options: emptyHeader },
  LanguageSelectionScreen: {
    screen: lazyScreen(() => import('./LanguageSelectionScreen')),
    options: emptyHeader,
  },
  ReferScreen: { screen: lazyScreen(() => import('./ReferScreen')), options: emptyHeader },
  QRScreen: { screen: lazyScreen(() => import('./QRScreen')), options: noHeader },
  HelpScreen: { screen: lazyScreen(() => import('./HelpScreen')), options: emptyHeader },
  ProfileReviewsScreen: {
    screen: lazyScreen<ProfileReviewsParams>(() => import('./ProfileReviewsScreen')),
    options: titledHeader('car_detail_reviews_title'),
  },
  wallet: { screen: lazyScreen(() => import('./WalletScreen')), options: noHeader },
  ContactUsScreen: { screen: lazyScreen(() => import('./ContactUsScreen')), options: emptyHeader },
  ReviewsScreen: { screen: lazyScreen<ReviewsParams>(() => import('./ReviewsScreen')), options: noHeader },
  FaqScreen: { screen: lazyScreen(() => import('./FaqScreen')), options: noHeader },
  BookmarkScreen: { screen: lazyScreen(() => import('./BookmarkScreen')), options: noHeader },
  WebScreen: { screen: lazyScreen<WebParams>(() => import('./WebScreen')), options: noHeader },
  SurveyScreen: { screen: lazyScreen<SurveyParams>(() => import('./SurveyScreen')), options: noHeader },
} satisfies RouteTable;
