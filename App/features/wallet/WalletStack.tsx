import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useMemo } from 'react';
import { ApiProvider } from './api/context';
import { WalletApi } from './api/WalletApi';
import { useAuthModule } from './auth/useAuthModule';
import { useWallet } from './config';
import { FilterModal } from './history/FilterModal';
import { WalletTransactionScreen } from './history/WalletTransactionScreen';
import type { WalletScreens } from './navigation';
import { TransactionDetailScreen } from './TransactionDetailScreen';
import { TopUpScreen } from './topUp/TopUpScreen';
import { WalletLandingScreen } from './WalletLandingScreen';

const Stack = createNativeStackNavigator<WalletScreens>();

/** Each screen draws its own header. */
const screenOptions = { headerShown: false, animation: 'ios_from_right' } as const;

export interface WalletStackProps {
  /** The first screen, "walletView" unless told otherwise. */
  initialRouteName?: keyof WalletScreens;
  /** The app's own route, on which the wallet stands. */
  route?: object;
}

/** A sign-in module around the wallet comes first. Null while nobody is signed in there: then nothing is asked for. */
function authorizationOf(auth: ReturnType<typeof useAuthModule>, token: string): string | null {
  if (!auth) return `Bearer ${token}`;
  const own = auth.state.token;
  return own && `${own.tokenType} ${own.accessToken}`;
}

export default function WalletStack({ initialRouteName = 'walletView' }: WalletStackProps) {
  const { token, isProduction, appHeaders } = useWallet();
  const authorization = authorizationOf(useAuthModule(), token);
  // Another country or language reaches the requests when the wallet is opened anew.
  const api = useMemo(
    () => (authorization ? new WalletApi(authorization, isProduction, appHeaders) : null),
    [authorization],
  );
  return (
    <ApiProvider value={api}>
      <Stack.Navigator initialRouteName={initialRouteName} screenOptions={screenOptions}>
        <Stack.Screen name="walletView" component={WalletLandingScreen} />
        <Stack.Screen name="walletTransaction" component={WalletTransactionScreen} />
        <Stack.Screen name="transactionDetail" component={TransactionDetailScreen} />
        <Stack.Screen name="topUp" component={TopUpScreen} />
        <Stack.Screen name="filter" component={FilterModal} />
      </Stack.Navigator>
    </ApiProvider>
  );
}
