/*
 * Holds the content of the partner pages as plain data, keyed by the same names as the routes in
 * partnerRoutes.ts. Each page has a view for a welcome and one for an expired link, both built
 * from translation keys and a picture, and names the sign-in that belongs to it.
 */
import type { TextKey } from 'App/base/translations/en';
import type { RouteName } from 'App/navigation/openRoute';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';

interface PartnerView {
  picture: Picture;
  title: TextKey;
  text: TextKey;
  points?: readonly TextKey[];
  note?: TextKey;
  button: TextKey;
}

export interface PartnerPage {
  /** Of the background, from top to bottom; the app's own when missing. */
  colors?: readonly [string, string];
  textColor: string;
  welcome: PartnerView;
  /**
   * An expired link's view also names a route, such as `ForgetPasswordScreen` on the insurance
   * page.
   */
  expired: PartnerView & { route: RouteName };
  /**
   * A closed set: a page with another sign-in does not compile until its name is added here.
   */
  signIn: 'dodiLogin' | 'insuranceLogin';
}

/**
 * `satisfies` checks each page but keeps the exact keys and values as types; an annotation would
 * widen the keys to plain strings. The price is that an optional field left out, such as `colors`
 * on the first page, is unknown to that entry's type unless it is read as a `PartnerPage`.
 */
export const partnerPages = {
  DodiHomeScreen: {
    textColor: Colors.snow,
    signIn: 'dodiLogin',
    welcome: {
      picture: Images.dodiLandingImage,
      title: 'partner_dodi_welcome',
      text: 'partner_dodi_steps',
      points: ['partner_dodi_verify', 'partner_dodi_wait', 'partner_dodi_ready'],
      button: 'okay_btn',
    },
    expired: {
      picture: Images.fbError,
      title: 'partner_dodi_expired',
      text: 'partner_either',
      points: ['partner_dodi_book_again', 'partner_dodi_continue'],
      note: 'partner_dodi_refund',
      button: 'partner_insurance_btn',
      route: 'GuestTab',
    },
  },
  InsuranceWelcomeScreen: {
    colors: [Colors.snow, Colors.snow],
    textColor: Colors.darkGreyDark,
    signIn: 'insuranceLogin',
    welcome: {
      picture: Images.protectScreen,
      title: 'partner_insurance_welcome',
      text: 'partner_insurance_reason',
      note: 'partner_insurance_hint',
      button: 'partner_insurance_btn',
    },
    expired: {
      picture: Images.fbError,
      title: 'partner_insurance_expired',
      text: 'partner_either',
      points: ['partner_insurance_reset', 'partner_insurance_login'],
      note: 'partner_insurance_email',
      button: 'okay_btn',
      route: 'ForgetPasswordScreen',
    },
  },
} as const satisfies Record<string, PartnerPage>;
