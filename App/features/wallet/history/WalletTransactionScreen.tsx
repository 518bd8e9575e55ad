/*
 * Shows the wallet's transactions under the names of their months, with a button that leads to the
 * filter. The route parameters drive it: the filter page returns with new ones, useTransactionList
 * loads again when they differ, and its view decides whether placeholders, a retry or the list is
 * on the page. The filter button reads the same parameters by itself, so its count and the list
 * agree.
 */
import { useT } from 'App/base/translations/Translator';
import { PullToRefresh } from 'App/platform/pullToRefresh';
import type { WalletTransaction } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { scale } from 'App/ui/theme/scale';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { SectionList, StyleSheet, View } from 'react-native';
import { BackNavigate } from '../components/BackNavigate';
import { EmptyTransaction } from '../components/EmptyTransaction';
import { NotLoaded } from '../components/NotLoaded';
import { TransactionCardPlaceholder } from '../components/Placeholders';
import { TransactionCard } from '../components/TransactionCard';
import { WalletPage } from '../components/WalletPage';
import { WalletText } from '../components/WalletText';
import { useWallet } from '../config';
import { useWalletNavigation, type WalletScreens } from '../navigation';
import { pictures } from '../pictures';
import { palette } from '../theme';
import { useTransactionList } from './useTransactionList';

/**
 * Six placeholder rows stand in for the list during loading; the numbers serve as their keys.
 */
const PLACES = [1, 2, 3, 4, 5, 6];

export function WalletTransactionScreen() {
  const { buttonPrimaryColor } = useWallet();
  const { params } = useRoute<RouteProp<WalletScreens, 'walletTransaction'>>();
  // The parameters are undefined when the page is opened from "Show all"; the hook then takes an
  // empty filter. load serves the retry, while pull carries the refresh of a list that is already
  // shown.
  const { sections, view, load, pull } = useTransactionList(params);
  // An empty result still counts as shown, so the list is drawn with its notice and can be pulled
  // to refresh.
  return (
    <WalletPage>
      <BackNavigate text="wallet_history">
        <FilterButton />
      </BackNavigate>
      {view === 'waiting' && PLACES.map((place) => <TransactionCardPlaceholder key={place} />)}
      {view === 'failed' && <NotLoaded onRetry={load} />}
      {view === 'shown' && (
        <SectionList<WalletTransaction, { title: string }>
          sections={sections}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <TransactionCard transaction={item} />}
          renderSectionHeader={({ section }) => <Month name={section.title} />}
          stickySectionHeadersEnabled
          ListEmptyComponent={<EmptyTransaction details="wallet_history_will_appear" />}
          contentContainerStyle={styles.content}
          refreshControl={<PullToRefresh {...pull} color={buttonPrimaryColor} />}
        />
      )}
    </WalletPage>
  );
}

/**
 * The heading sticks to the top while its rows scroll beneath it, so it needs the background of
 * its style; without one, the rows would show through the name.
 */
function Month({ name }: { name: string }) {
  const { fontColors } = useWallet();
  return (
    <View style={styles.month}>
      <WalletText accessibilityRole="header" preset="body" color={fontColors.lighter}>
        {name}
      </WalletText>
    </View>
  );
}

/** Opens the filter, and says how many values it has. */
function FilterButton() {
  const { fontColors } = useWallet();
  const { navigate } = useWalletNavigation();
  const { params } = useRoute<RouteProp<WalletScreens, 'walletTransaction'>>();
  const t = useT();
  // Before the first filtering there are no parameters, so the count is 0 and the badge is left
  // out. Afterwards the count is at least 1, since historyParams counts the period as well: a type
  // and a status make 3. The filter page needs all three choices, and null stands for "All".
  const { count = 0, status = null, data = null, appName = null } = params ?? {};
  return (
    <Tappable
      reach={12}
      accessibilityLabel={count > 0 ? t('wallet_filter_count', { value: count }) : t('filter_label')}
      onPress={() => navigate('filter', { status, data, appName })}
    >
      <PictureView picture={pictures.filter} tint={fontColors.primary} />
      {count > 0 && (
        <View style={styles.badge}>
          <WalletText preset="smb" color={palette.white}>
            {count}
          </WalletText>
        </View>
      )}
    </Tappable>
  );
}

/**
 * flexGrow lets the content fill the page when the list is short, which gives the notice of an
 * empty list the whole height.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  month: {
    justifyContent: 'center',
    height: 48,
    paddingHorizontal: scale(20),
    backgroundColor: palette.band,
  },
  badge: {
    position: 'absolute',
    bottom: -4,
    left: -6,
    alignItems: 'center',
    justifyContent: 'center',
    width: 15,
    height: 15,
    borderRadius: 8,
    backgroundColor: palette.danger,
  },
});
