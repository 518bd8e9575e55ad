import { lazyScreen } from 'App/navigation/lazyScreen';
import type { ComponentType } from 'react';
import type { WalletStackProps } from './WalletStack';

export { useWallet, type WalletConfig, WalletProvider } from './config';

/** The wallet's screens, to be placed as one route without a header. */
export const WalletStack: ComponentType<WalletStackProps> = lazyScreen(() => import('./WalletStack'));
