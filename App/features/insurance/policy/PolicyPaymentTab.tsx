import type { InsurancePolicy } from 'App/services/records/insurance';
import { formatPrice } from 'App/ui/text/formatPrice';
import { InsuranceInvoice } from '../InsuranceInvoice';

/** What the member has paid for the policy. */
export const PolicyPaymentTab = ({ policy }: { policy: InsurancePolicy }) => (
  <InsuranceInvoice item={policy} writeAmount={(amount) => formatPrice(amount, 'myr')} />
);
