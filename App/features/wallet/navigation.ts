/*
 * Ties each wallet screen to the params it is opened with, and hands that map to React Navigation
 * through one hook, so that a wrong name or param fails to compile.
 */
import type { WalletTransaction } from 'App/services/records';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { FilterChoice, HistoryParams } from './history/filters';

/** The wallet's own screens, and what each is opened with. */
export type WalletScreens = {
  walletView: undefined;
  walletTransaction: HistoryParams | undefined;
  transactionDetail: { data: WalletTransaction };
  topUp: undefined;
  filter: FilterChoice;
};

export const useWalletNavigation = () => useNavigation<NativeStackNavigationProp<WalletScreens>>();
