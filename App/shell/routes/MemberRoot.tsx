import { useAuthContext } from 'App/shell/auth';
import { useCountry } from 'App/shell/country';
import { buildWalletConfig } from 'App/shell/walletConfig';
import { WalletProvider } from 'packages/wallet';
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
