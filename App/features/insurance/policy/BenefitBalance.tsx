import type { PolicyBenefit } from 'App/services/records/insurance';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/** A cash rebate is paid in one sum, and the custodian helps with each claim of the year: neither can be counted down. */
const UNCOUNTED = ['cash-rebate', 'custodian-service'];

export const hasBalance = ({ benefit }: PolicyBenefit) => !UNCOUNTED.includes(benefit.category);

interface BenefitBalanceProps {
  item: PolicyBenefit;
  /** Places the number behind the text. */
  isReversed?: boolean;
}

/** How much of a benefit is left. */
export const BenefitBalance = ({ item: { balance, completedAt }, isReversed }: BenefitBalanceProps) => (
  <View style={[styles.row, isReversed && styles.reversed]}>
    <View style={[styles.square, completedAt ? styles.redeemed : null]}>
      {completedAt ? (
        <PictureView picture={Images.checked} tint={Colors.green} size={16} />
      ) : (
        <AppText bold primaryColor>
          {Math.floor(balance)}
        </AppText>
      )}
    </View>
    <AppText tKey={completedAt ? 'benefit_redeemed' : 'benefit_balance'} caption shrink />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection },
  reversed: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
  square: {
    minWidth: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: Colors.highlightPrimary,
  },
  redeemed: { backgroundColor: Colors.highlightPositive },
});
