/*
 * Puts the account tab together: header, profile card, menu and sign-out dialog. The member's
 * record comes from the store, and the requests that refill it are sent from here. A pressed menu
 * row comes back to this screen, which either opens a route or shows the dialog.
 */
import { useCountry } from 'App/context/country';
import { useScreenView } from 'App/context/useScreenView';
import { openRoute } from 'App/navigation/openRoute';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useAppDispatch, useAppSelector } from 'App/state';
import KycActions from 'App/state/kyc';
import UserActions from 'App/state/user';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AccountHeader } from './AccountHeader';
import { AccountMenu } from './AccountMenu';
import { type AccountMenuRow, getKycWallet, MenuItems, MenuItemsID } from './accountMenuRows';
import { ProfileCard } from './ProfileCard';
import { SignOutDialog } from './SignOutDialog';

/**
 * Requests the user and the KYC record side by side, neither waiting for the other. The result is
 * read from the store, so the page redraws when the user state changes, not when `load` ends.
 */
function useMemberRecords() {
  const dispatch = useAppDispatch();
  const load = () => Promise.all([dispatch(UserActions.userRequest()), dispatch(KycActions.kycGetRequest())]);
  useKeepFresh(load, { onVisit: load });
  return useAppSelector((state) => state.user);
}

export default function AccountScreen() {
  const { info, fetching } = useMemberRecords();
  const { code } = useCountry();
  const { top } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const [logoutModal, setLogoutModal] = useState(false);
  useScreenView('AccountScreen');

  // A reload with a record at hand keeps the page in view instead of flashing the indicator. This
  // return has to stay below the hooks, since React needs them to run in the same order on every
  // render.
  if (fetching && !info) return <LoadingIndicator />;

  // The KYC status shapes the menu outside Indonesia; the Indonesian rows do not depend on it.
  const rows = code === 'ID' ? MenuItemsID() : MenuItems(getKycWallet(info?.kycStatus));
  // `signout` is no route but a marker in the row's data, so it must be caught before `openRoute`.
  const onPressMenu = ({ goTo, params }: AccountMenuRow) =>
    goTo === 'signout' ? setLogoutModal(true) : openRoute(goTo, params);
  return (
    <View style={styles.page}>
      {isFocused && <StatusBar style="light" />}
      {/* Does not scroll: the clock and the icons on it are white. */}
      <View style={[styles.statusBar, { height: top }]} />
      <ScrollView contentContainerStyle={styles.content} bounces={false}>
        <View>
          <AccountHeader user={info} />
          <ProfileCard />
        </View>
        <AccountMenu rows={rows} onPressMenu={onPressMenu} />
      </ScrollView>
      <SignOutDialog visible={logoutModal} hide={() => setLogoutModal(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  statusBar: { backgroundColor: Colors.primary },
  content: { gap: Metrics.section, paddingBottom: Metrics.doubleSection },
});
