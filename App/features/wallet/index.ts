export { type NoticeType, useWallet, type WalletConfig, WalletProvider } from './config';
