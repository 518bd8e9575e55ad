import type { Picture } from 'App/ui/theme/images/picture';
import { createContext, useContext } from 'react';

export type NoticeType = 'danger' | 'success';

/** What the wallet takes from the app around it. */
export interface WalletConfig {
  addCardColor: string;
  buttonPrimaryColor: string;
  buttonSecondaryColor: string;
  backgroundColor: string;
  fontFamily: Record<'bold' | 'regular' | 'semiBold', string>;
  balanceContainerPrimaryColor: string;
  balanceContainerSecondaryColor: string;
  fontColors: Record<
    'primary' | 'secondary' | 'lighter' | 'dark' | 'balanceContainerText' | 'linkColor',
    string
  >;
  /** The app's route for payment methods, and the screen that it is told to show. */
  navigatorName: string;
  screenName: string;
  backArrowIcon: Picture;
  onReportIssuePressed?: () => void;
  errorNotification: (message: string, description: string, type: NoticeType) => void;
  /** Chooses between the production and the development hosts. */
  isProduction: boolean;
  appHeaders: Record<string, string | undefined>;
  /**
   * Given, whatever its value, the wallet takes the look of the app around it: headers spread out, buttons in capitals, and
   * cards managed by the app. True also adds a help button to the first header.
   */
  transform?: boolean;
  token: string;
}

const WalletContext = createContext<WalletConfig | null>(null);

export const WalletProvider = WalletContext.Provider;

export function useWallet(): WalletConfig {
  const config = useContext(WalletContext);
  if (!config) throw new Error('The wallet works below WalletProvider only');
  return config;
}

/** See `transform`. */
export const useHasHostLook = (): boolean => useWallet().transform !== undefined;
