import type { TextKey } from 'App/base/translations/en';
import { PullToRefresh } from 'App/platform/pullToRefresh';
import type { WalletTransaction } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { scale } from 'App/ui/theme/scale';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatMoment, signedAmount } from './amounts';
import { usePull } from './api/usePull';
import { useRead } from './api/useRead';
import { BackNavigate } from './components/BackNavigate';
import { WalletPage } from './components/WalletPage';
import { WalletText } from './components/WalletText';
import { useWallet } from './config';
import { entityIdLabel, transactionTitle } from './labels';
import type { WalletScreens } from './navigation';
import { pictures } from './pictures';
import { palette } from './theme';

export function TransactionDetailScreen() {
  const { buttonPrimaryColor } = useWallet();
  const { data: opened } = useRoute<RouteProp<WalletScreens, 'transactionDetail'>>().params;
  const { data: newest, load, reload } = useRead((api) => api.getRefreshTransaction(opened.id));
  const pull = usePull(reload);
  useEffect(() => void load(), []);
  return (
    <WalletPage>
      <BackNavigate />
      <ScrollView refreshControl={<PullToRefresh {...pull} color={buttonPrimaryColor} />}>
        <ResponseCard status={(newest ?? opened).status} />
        <ResponseSection transaction={opened} />
        <ReportCard />
      </ScrollView>
    </WalletPage>
  );
}

const STATES = {
  completed: { picture: pictures.success, caption: 'wallet_transaction_completed' },
  failed: { picture: pictures.failed, caption: 'wallet_transaction_failed' },
  pending: { picture: pictures.pending, caption: 'wallet_transaction_pending' },
} as const;

/** What has become of the transaction. Nothing is claimed of a status that the app doesn't know. */
function ResponseCard({ status }: Pick<WalletTransaction, 'status'>) {
  const { fontColors } = useWallet();
  const state = Object.hasOwn(STATES, status) ? STATES[status] : undefined;
  return (
    <View style={styles.response}>
      {state && (
        <>
          <PictureView picture={state.picture} size={64} />
          <WalletText
            tKey={state.caption}
            accessibilityRole="header"
            preset="body1"
            color={fontColors.primary}
          />
        </>
      )}
    </View>
  );
}

/** The record as it was when the page was opened. */
function ResponseSection({ transaction }: { transaction: WalletTransaction }) {
  const { status, currency, entityId, app } = transaction;
  const { fontColors } = useWallet();
  return (
    <View style={styles.fields}>
      <View style={[styles.field, styles.amount]}>
        <Label tKey="wallet_amount" />
        <WalletText preset="title4" color={fontColors.primary} style={status === 'failed' && styles.failed}>
          {`${signedAmount(transaction)} ${currency?.symbol ?? ''}`}
        </WalletText>
      </View>
      <Field label="wallet_transaction_type" tKey={transactionTitle(transaction)} />
      <Field label="wallet_id_transaction" value={`${transaction.id} ...`} isLong />
      {entityId !== undefined && entityId !== '' && (
        <Field
          label={entityIdLabel(transaction)}
          value={`${entityId}...`}
          isLong={String(entityId).length > 4}
        />
      )}
      {app?.name && <Field label="wallet_app" value={app.name} />}
      <Field label="wallet_date" value={formatMoment(transaction.updatedAt)} />
    </View>
  );
}

const Label = ({ tKey }: { tKey: TextKey }) => (
  <WalletText tKey={tKey} preset="SBbody1" color={useWallet().fontColors.lighter} style={styles.label} />
);

interface FieldProps {
  label: TextKey;
  /** In place of `value`, its text key. */
  tKey?: TextKey;
  value?: string;
  /** Shares the row with its label, and is cut where it does not fit. */
  isLong?: boolean;
}

function Field({ label, tKey, value, isLong }: FieldProps) {
  const { fontColors } = useWallet();
  return (
    <View style={styles.field}>
      <Label tKey={label} />
      <WalletText
        tKey={tKey}
        numberOfLines={isLong ? 1 : undefined}
        preset="SBbody1"
        color={fontColors.primary}
        style={isLong && styles.long}
      >
        {value}
      </WalletText>
    </View>
  );
}

function ReportCard() {
  const { fontColors, onReportIssuePressed } = useWallet();
  return (
    <Tappable onPress={onReportIssuePressed} style={styles.report}>
      <WalletText tKey="wallet_report_issue" preset="SBbody1" color={fontColors.dark} />
      <PictureView picture={pictures.arrow} />
    </Tappable>
  );
}

const styles = StyleSheet.create({
  response: { alignItems: 'center', gap: scale(8), marginHorizontal: scale(20), marginBottom: scale(40) },
  fields: { marginHorizontal: scale(20), marginBottom: scale(20) },
  field: { flexDirection: 'row', gap: scale(12), marginBottom: scale(8) },
  amount: {
    alignItems: 'center',
    marginBottom: scale(16),
    paddingBottom: scale(8),
    borderBottomWidth: 1,
    borderBottomColor: palette.border,
  },
  failed: { textDecorationLine: 'line-through' },
  label: { flex: 1 },
  long: { flex: 1, textAlign: 'right' },
  report: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: scale(18.5),
    paddingHorizontal: scale(20),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
});
