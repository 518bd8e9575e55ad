/*
 * Shows the account that a host is paid to, or a button for adding one. `LoadedPart` is given the
 * loading state and picks what appears; once an account is known, `Account` draws it with a link
 * to support beside the heading.
 */
import { useCountry } from 'App/context/country';
import { writeToSupport } from 'App/context/supportMail';
import { openRoute } from 'App/navigation/openRoute';
import type { PayoutAccount } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { type Loadable, LoadedPart } from '../LoadedPart';

/**
 * `undefined` is a valid loaded value here and means that the host has no account yet. That is why
 * the child checks `known` before it renders `Account`, which needs a real one.
 */
export const PayoutAccountPart = ({ account }: { account: Loadable<PayoutAccount | undefined> }) => (
  <LoadedPart
    of={account}
    none={
      <FormButton
        type="secondary"
        title="add_payout_account"
        onPress={() => openRoute('CheckoutAddPayoutScreen')}
      />
    }
  >
    {(known) => known && <Account account={known} />}
  </LoadedPart>
);

/**
 * Being a component of its own, it reads the country only when there is an account to show. The
 * code goes to `writeToSupport`. The account number appears just as the record holds it, without
 * grouping.
 */
function Account({ account }: { account: PayoutAccount }) {
  const { code } = useCountry();
  return (
    <View style={styles.part}>
      <View style={styles.row}>
        <AppText tKey="your_payout_account_title" bold dark shrink />
        <Tappable reach={8} onPress={() => void writeToSupport(code)}>
          <AppText tKey="having_issues" caption primaryColor alignRight />
          <AppText tKey="contact_us" caption primaryColor alignRight />
        </Tappable>
      </View>
      <View style={styles.box}>
        <AppText bold dark>
          {account.bank}
        </AppText>
        <View style={styles.row}>
          <AppText>{account.accountNumber}</AppText>
          <AppText shrink alignRight>
            {account.name}
          </AppText>
        </View>
      </View>
    </View>
  );
}

/**
 * `row` serves both the heading with its support link and the number with the holder's name. In
 * each, one text may shrink, so a long name wraps instead of pushing the number aside.
 */
const styles = StyleSheet.create({
  part: { gap: Metrics.section },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Metrics.section },
  box: {
    gap: Metrics.halfSection,
    padding: Metrics.section,
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    borderRadius: Metrics.borderRadius,
  },
});
