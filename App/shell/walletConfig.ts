/*
 * Puts together what the wallet needs to look and act like a part of this app: colours, fonts,
 * handlers, request headers and the token. Most of it comes from the theme and the app's settings;
 * country, language and token come from the caller. The result is a snapshot, so a change of any
 * of these three needs another call.
 */
import { APP_INFO } from 'App/base/appInfo';
import { settings } from 'App/base/settings';
import { openConversations } from 'App/context/supportChat';
import type { WalletConfig } from 'App/features/wallet';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Images } from 'App/ui/theme/images';
import { showMessage } from 'App/ui/windows/flashMessage';

/**
 * Serves as both the navigator's and the screen's name in the configuration.
 */
const PAYMENT_METHODS = 'PaymentOptionsScreen';

/**
 * Without a country the `X-Country-Code` entry is still there, with the value undefined.
 */
export const buildWalletConfig = (
  country: string | undefined,
  locale: string,
  token: string,
): WalletConfig => ({
  addCardColor: Colors.primary,
  buttonPrimaryColor: Colors.primary,
  buttonSecondaryColor: Colors.highlightPrimary,
  backgroundColor: Colors.snow,
  fontFamily: { bold: Fonts.type.qsBold, regular: Fonts.type.qsRegular, semiBold: Fonts.type.rubikMedium },
  balanceContainerPrimaryColor: '#5338FF',
  balanceContainerSecondaryColor: '#9029FF',
  fontColors: {
    primary: Colors.darkGreyDark,
    secondary: Colors.lightGreyDarker,
    lighter: Colors.darkGreyLighter,
    dark: Colors.darkGrey,
    balanceContainerText: Colors.snow,
    linkColor: Colors.primary,
  },
  navigatorName: PAYMENT_METHODS,
  screenName: PAYMENT_METHODS,
  backArrowIcon: Images.leftArrow,
  onReportIssuePressed: openConversations,
  // The wallet's errors appear as the app's own flash messages, for five seconds.
  errorNotification: (message, description, type) =>
    showMessage({ message, description, type, duration: 5000 }),
  isProduction: settings.MODE !== 'STAGING',
  appHeaders: {
    'Accept-Language': locale,
    'X-App-Version': APP_INFO.VERSION,
    'X-App': 'KORVI',
    'X-Client': 'KORVI',
    'X-Country-Code': country,
    'X-Platform': APP_INFO.PLATFORM_OS,
  },
  transform: true,
  token,
});
