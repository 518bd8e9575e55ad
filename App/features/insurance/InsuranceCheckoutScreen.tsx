/*
 * Takes the payment for a quote. The member picks a billing address and a means of payment and
 * agrees to the terms, and the button opens only when all of that fits the quote. One hook holds
 * the paying side: it sends the chosen method with the address and decides whether to leave the
 * insurance pages or to show the thanks window. The page itself keeps the address and the
 * agreement.
 */
import { settings } from 'App/base/settings';
import { useT } from 'App/base/translations/Translator';
import { useCountry, WEB_LINKS } from 'App/context/country';
import { useScreenView } from 'App/context/useScreenView';
import { PaymentChoice } from 'App/domain/payment/choice/PaymentChoice';
import { choicesIn, methodOf } from 'App/domain/payment/choice/paymentMeans';
import { usePaymentChoice } from 'App/domain/payment/choice/usePaymentChoice';
import { PAYMENT_TYPE } from 'App/domain/payment/paymentTypes';
import { keepAddressIn } from 'App/domain/place/keptAddress';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import type { Address, Id } from 'App/services/records';
import type { InsuranceQuote } from 'App/services/records/insurance';
import { useAppSelector } from 'App/state';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormScope } from 'App/ui/forms/FormScope';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { TermsRow } from 'App/ui/forms/TermsRow';
import { AppText } from 'App/ui/text/AppText';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddressBox } from './AddressBox';
import { ThanksWindow } from './FullWindow';
import { InsuranceInvoice } from './InsuranceInvoice';
import { openDocument } from './InsuranceProductCard';
import { Chip, InsurerRow } from './InsurerRow';
import { leaveInsurance } from './leaveInsurance';
import type { CheckoutParams } from './params';
import { payQuote } from './payQuote';
import { StepPage } from './StepPage';

const TERMS = [
  'insurance_agree_start',
  'insurance_terms',
  'insurance_agree_and',
  'insurance_privacy',
] as const;

/** How the member pays, and what becomes of the payment. */
function usePurchase(quote: InsuranceQuote) {
  // May be undefined while the member's record isn't there, in which case the request below
  // carries an empty string.
  const uuid = useAppSelector((state) => state.user.info?.uuid);
  // Handed to payQuote on every attempt. As a ref it lasts from one attempt to the next and
  // changes without a new render, so a retry meets the id that an earlier attempt may have left.
  const openPayment = useRef<Id>(undefined);
  const [isPaid, setPaid] = useState(false);
  // Insurances are paid in ringgit, which somebody in Indonesia has no wallet for, and never by e-wallet.
  const choices = choicesIn('MY', useCountry().code === 'ID').filter((way) => way !== PAYMENT_TYPE.E_WALLET);
  // A quote without an invoice counts as a total of 0 here, but it can't be paid, because the
  // page's isPriced check keeps the button shut.
  const paying = usePaymentChoice({
    total: quote.invoice?.netAmount ?? 0,
    choices,
    walletPaysAlone: true,
    firstChoice: () => PAYMENT_TYPE.CREDIT_CARD,
  });
  const { submit, isSending } = useSubmit({
    send: (paymentMethodId: Id, billingAddress: Address) => {
      const request = { paymentMethodId, uuid: uuid ?? '', billingAddress, paymentSource: 'app' } as const;
      return payQuote(quote.id, request, openPayment);
    },
    // When the member has already been told of the result, the insurance pages are left at once.
    // Otherwise the thanks window opens, and pressing it leaves them.
    onDone: (_, isTold) => (isTold ? leaveInsurance() : setPaid(true)),
    elsewhere: {
      done: 'insurance_paid_elsewhere',
      failed: 'insurance_unpaid_elsewhere',
      unknown: 'insurance_open_elsewhere',
    },
  });
  // Without a usable method nothing is sent, and the choice is marked as missing instead. After a
  // submit the payment means are refreshed.
  const pay = (address: Address) => {
    const method = methodOf(paying.means);
    if (method) void submit(method.id, address).then(paying.refresh);
    else paying.setMethodMissing(true);
  };
  return { paying, pay, isSending, isPaid };
}

export default function InsuranceCheckoutScreen({ route: { params } }: ScreenProps<CheckoutParams>) {
  const { quote } = params;
  const t = useT();
  useScreenView('ZG_checkout');
  const { paying, pay, isSending, isPaid } = usePurchase(quote);
  // Holds the button back only while methods are loading and none is chosen yet. If loading ends
  // without a method, the button may open, and pressing it then marks the method as missing.
  const isWaiting = paying.isLoadingMethods && !methodOf(paying.means);
  const [address, setAddress] = useState<Address>();
  const [isAgreed, setAgreed] = useState(false);
  // Compared with undefined on purpose: a net amount of 0 is a price too.
  const isPriced = quote.invoice?.netAmount !== undefined;
  // The billing postcode must be exactly the one the quote was searched with, since the comparison
  // is strict. With a quote for '50000', an address in '50100' can be picked but shows the message
  // below and keeps the button shut.
  const isRight = address !== undefined && address.postalCode === quote.search?.postCode;
  // The address list gets the setter through keepAddressIn, so the choice made there ends up in
  // this page's state. The present address goes along to be shown as selected.
  const chooseAddress = () =>
    openRoute('AddressListScreen', {
      type: 'billing',
      selectedAddress: address,
      ...keepAddressIn(setAddress),
    });
  // A quote with road tax can't be paid on this page, whatever else is filled in. FormScope lets
  // the fields inside know that a payment is being sent; its handleSubmit does nothing, as paying
  // starts from the button alone.
  return (
    <StepPage
      title="insurance_checkout_title"
      button={
        <SendingPlace isSending={isSending}>
          <FormButton
            title="insurance_pay"
            isValid={isPriced && isRight && isAgreed && !quote.withRoadtax && !isWaiting}
            onPress={() => address && pay(address)}
          />
        </SendingPlace>
      }
    >
      <FormScope form={{ isSubmitting: isSending, handleSubmit: () => undefined }}>
        <InsurerRow product={quote.product} sumInsured={quote.sumInsured} />
        <Chip>{quote.coverage?.name}</Chip>
        <View style={styles.part}>
          <AppText tKey="insurance_billing" accessibilityRole="header" caption bold />
          <AddressBox
            address={address}
            titles={['insurance_billing_select', 'insurance_billing_chosen']}
            isRight={isRight}
            onPress={chooseAddress}
          />
          {address && !isRight && (
            <AppText error caption lh={18} accessibilityLiveRegion="polite">
              {`${t('insurance_billing_differs')} (${quote.search?.postCode})`}
            </AppText>
          )}
        </View>
        <PaymentChoice paying={paying} />
        <InsuranceInvoice item={quote} writeAmount={writeAmount} />
        <TermsRow
          texts={TERMS}
          isAgreed={isAgreed}
          onAgree={setAgreed}
          onOpenTerms={() => openDocument('insurance_terms', settings.INSURANCE_PURCHASE_TERMS_URL)}
          onOpenPrivacy={() => openDocument('insurance_privacy', WEB_LINKS.PrivacyPolicy)}
        />
      </FormScope>
      <ThanksWindow visible={isPaid} texts={['insurance_policy_soon']} onPress={leaveInsurance} />
    </StepPage>
  );
}

/** The checkout shows amounts as the insurer writes them. */
const writeAmount = (amount?: number | string) => (amount === undefined ? undefined : `RM${amount}`);

const styles = StyleSheet.create({
  part: { gap: 12 },
});
