import { useT } from 'App/base/translations/Translator';
import { WEB_LINKS } from 'App/context/country/webLinks';
import { openRoute } from 'App/navigation/openRoute';
import { PullToRefresh } from 'App/platform/pullToRefresh';
import { POLL_INTERVAL, useKeepFresh } from 'App/requests/useKeepFresh';
import type { WalletTransactions } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { scale } from 'App/ui/theme/scale';
import { ScrollView, StyleSheet, View } from 'react-native';
import { usePull } from './api/usePull';
import { useRead } from './api/useRead';
import { BackNavigate } from './components/BackNavigate';
import { BalanceCard } from './components/BalanceCard';
import { EmptyTransaction } from './components/EmptyTransaction';
import { NotLoaded } from './components/NotLoaded';
import { BalanceCardPlaceholder, TransactionCardPlaceholder } from './components/Placeholders';
import { TransactionCard } from './components/TransactionCard';
import { TransactionHeader } from './components/TransactionHeader';
import { WalletPage } from './components/WalletPage';
import { useWallet } from './config';
import { pictures } from './pictures';

/** One for each of the latest transactions. */
const PLACES = [1, 2, 3];

export function WalletLandingScreen() {
  const { buttonPrimaryColor, transform } = useWallet();
  const balance = useRead((api) => api.getBalance());
  const latest = useRead((api) => api.getTransactions(1, PLACES.length));
  const pull = usePull(() => Promise.race([balance.reload(), latest.reload()]));
  useKeepFresh(() => Promise.all([balance.refresh(), latest.refresh()]), {
    onVisit: () => Promise.all([balance.load(), latest.load()]),
    // A bank's charge may come long after the top-up was sent.
    every: POLL_INTERVAL,
  });

  return (
    <WalletPage>
      <BackNavigate text="wallet_title">{transform === true && <HelpButton />}</BackNavigate>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh {...pull} color={buttonPrimaryColor} />}
      >
        <View style={styles.balance}>
          {balance.view === 'waiting' && <BalanceCardPlaceholder />}
          {balance.view === 'failed' && <NotLoaded onRetry={balance.load} />}
          {balance.view === 'shown' && (
            <BalanceCard balance={balance.data?.walletBalance} currency={balance.data?.currency?.symbol} />
          )}
        </View>
        <TransactionHeader />
        <LatestTransactions latest={latest} />
      </ScrollView>
    </WalletPage>
  );
}

function HelpButton() {
  const { buttonPrimaryColor } = useWallet();
  const label = useT()('wallet_help_label');
  return (
    <Tappable
      reach={12}
      accessibilityLabel={label}
      onPress={() => openRoute('WebScreen', { link: WEB_LINKS.FaqWallet })}
    >
      <PictureView picture={pictures.question} tint={buttonPrimaryColor} />
    </Tappable>
  );
}

interface LatestTransactionsProps {
  latest: ReturnType<typeof useRead<WalletTransactions>>;
}

function LatestTransactions({ latest: { data, view, load } }: LatestTransactionsProps) {
  if (view === 'failed') return <NotLoaded onRetry={load} />;
  const rows = data?.data ?? [];
  // As many as there are, so that nothing below moves.
  if (view === 'waiting')
    return (rows.length > 0 ? rows.map(({ id }) => id) : PLACES).map((place) => (
      <TransactionCardPlaceholder key={place} />
    ));
  if (data?.total === 0) {
    return <EmptyTransaction details="wallet_recent_will_appear" style={styles.empty} />;
  }
  return rows.map((row) => <TransactionCard key={row.id} transaction={row} />);
}

const styles = StyleSheet.create({ balance: { marginBottom: scale(24) }, empty: { height: 250 } });
