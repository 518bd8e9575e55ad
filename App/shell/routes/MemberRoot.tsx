import { useAuthContext } from 'App/context/auth';
import { useCountry } from 'App/context/country';
import { WalletProvider } from 'App/features/wallet';
import { buildWalletConfig } from 'App/shell/walletConfig';
import { useMemo } from 'react';
import { MemberStackNavigator } from './MemberStackNavigator';

export default function MemberRoot() {
  const { userToken } = useAuthContext().authState;
  const { code } = useCountry();
  const wallet = useMemo(() => buildWalletConfig(code, userToken ?? ''), [code, userToken]);
  return (
    <WalletProvider value={wallet}>
      <MemberStackNavigator />
    </WalletProvider>
  );
}
