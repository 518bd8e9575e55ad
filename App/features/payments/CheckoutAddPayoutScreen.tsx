/*
 * Collects a bank account, asks for confirmation and then sends it to the service. Submitting the
 * form only opens the dialog; the request leaves when the member confirms there. The same page
 * serves the checkout, where it offers Indonesian banks and goes back afterwards, and the payout
 * settings, where it uses the member's country and opens the payout page. An answer that lists
 * errors is turned into a refusal before the submit hook sees it.
 */
import { type Translate, useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import type { PayoutFormParams } from 'App/domain/payment/params';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack, openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { CountryCode, PayoutAccount } from 'App/services/records';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { SelectField } from 'App/ui/forms/SelectField';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { useFormik } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Bank, BankTable } from './banks/BankTable';

/**
 * These words are sent to the service and also form the translation keys, so a new type needs a
 * text as well: "savings" needs "savings_account".
 */
const ACCOUNT_TYPES = ['savings', 'current'] as const;

/**
 * Builds the options in the current language, for example type "savings" with the name found under
 * "savings_account". The name is for display; `payoutAccount` sends only the type.
 */
const accountTypes = (t: Translate) => ACCOUNT_TYPES.map((type) => ({ type, name: t(`${type}_account`) }));

interface PayoutForm {
  bank: Bank | undefined;
  accountType: ReturnType<typeof accountTypes>[number] | undefined;
  accountNumber: string;
  name: string;
}

/**
 * The first bank of the country and the savings type are chosen from the start, so the member can
 * submit after typing the account number alone. The bank is undefined if the country's list is
 * empty.
 */
const emptyPayoutForm = (country: CountryCode, t: Translate): PayoutForm => ({
  bank: BankTable[country][0],
  accountType: accountTypes(t)[0],
  accountNumber: '',
  name: '',
});

/**
 * Reduces the chosen options to what the service takes. Hyphens are dropped from the number as
 * well as blanks, so "1234 5678-90" is sent as "1234567890". The name goes out as typed.
 */
const payoutAccount = ({ bank, accountType, accountNumber, name }: PayoutForm): PayoutAccount => ({
  bank: bank?.name ?? '',
  bankCode: bank?.code ?? '',
  accountType: accountType?.type,
  // People copy the number as their bank card shows it, with blanks between the groups.
  accountNumber: accountNumber.replace(/[\s-]/g, ''),
  name,
});

/** The service refuses some accounts with status 200 and a list of errors. */
function hasErrors(body: unknown): boolean {
  // The body may be missing or have no errors field; both count as no errors. Counting keys works
  // for a list and for an object alike: an empty list gives false, and an object with one field
  // gives true.
  const { errors } = (body ?? {}) as { errors?: object | null };
  return Object.keys(errors ?? {}).length > 0;
}

async function addPayout(account: PayoutAccount) {
  const answer = await api.addPayout(account);
  // Without this step a status of 200 with errors would pass for an added account. The refusal
  // carries no details; answers that are not ok go on unchanged.
  return answer.ok && hasErrors(answer.data) ? { kind: 'refused' as const, refusal: {} } : answer;
}

/**
 * Keeps the form, the confirmation dialog and the request together. The order is submit, validate,
 * ask, confirm, send.
 */
function usePayoutForm(isCheckout: boolean) {
  const t = useT();
  const { code = 'MY' } = useCountry();
  // Only cars in Indonesia are paid by bank transfer, and refunded in the same way.
  const country = isCheckout ? 'ID' : code;
  const [isAsking, setAsking] = useState(false);
  const { submit, isSending } = useSubmit({
    send: addPayout,
    // The message is handed over before the page changes, since it is meant for the page that
    // comes next.
    onDone: () => {
      tellNextScreen(t('payout_account_added'), 'success');
      if (isCheckout) goBack();
      else openRoute('PayoutScreen');
    },
    onFailed: (_, say) => say(t('something_went_wrong')),
  });
  const form = useFormik({
    initialValues: emptyPayoutForm(country, t),
    // Only the account number is required. A number made up of blanks counts as missing, and then
    // the dialog does not open.
    validate: ({ accountNumber }) =>
      accountNumber.trim() ? {} : { accountNumber: t('account_number_required') },
    // Nothing is sent yet. Formik ends its own submitting state as soon as this promise resolves,
    // which is while the dialog is still open.
    onSubmit: async () => setAsking(true),
  });
  // Closes the dialog before sending, and reads the form's values at this moment rather than when
  // the dialog was opened.
  const confirm = () => {
    setAsking(false);
    void submit(payoutAccount(form.values));
  };
  // Formik's submitting flag covers only the opening of the dialog, so it is replaced by the state
  // of the real request. The form's fields and button thus see the sending.
  return {
    form: { ...form, isSubmitting: isSending },
    banks: BankTable[country],
    isAsking,
    setAsking,
    confirm,
  };
}

/** The form for the bank account that refunds and a host's earnings go to. */
export default function CheckoutAddPayoutScreen({ route }: ScreenProps<PayoutFormParams>) {
  // The page can be opened without parameters: it then works as the payout settings form, and its
  // title uses the general word for a payout.
  const { checkout = false, type } = route.params ?? {};
  const t = useT();
  const { form, banks, isAsking, setAsking, confirm } = usePayoutForm(checkout);
  return (
    <>
      <FormPage
        form={form}
        button={
          <SubmitButton form={form} title="add_account" isValid={form.values.accountNumber.trim() !== ''} />
        }
      >
        <View style={styles.titles}>
          <AppText
            tKey="add_type_account"
            value={{ value: type ?? t('payout_word') }}
            accessibilityRole="header"
            title
            bold
            dark
          />
          <AppText tKey="add_bank_account_description" />
        </View>
        <View>
          <SelectField
            formikProps={form}
            formikKey="bank"
            label="select_bank"
            icon={Images.bank}
            options={banks}
          />
          <SelectField
            formikProps={form}
            formikKey="accountType"
            label="account_type"
            options={accountTypes(t)}
          />
          <FormTextInput
            formikProps={form}
            formikKey="accountNumber"
            label="account_number"
            placeholder="123456789"
            keyboardType="number-pad"
          />
          <FormTextInput
            formikProps={form}
            formikKey="name"
            label="name_per_ic"
            placeholder={t('your_name')}
          />
        </View>
      </FormPage>
      <ConfirmDialog
        visible={isAsking}
        title="ask_submission_process"
        noBtn
        noBtnText="cancel_btn"
        btnText="yes_btn"
        btnStyle={styles.yes}
        btnTextStyle={styles.yesText}
        onConfirmation={confirm}
        hideModal={() => setAsking(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  titles: { gap: Metrics.halfSection, marginBottom: Metrics.section },
  yes: { backgroundColor: Colors.error, borderColor: Colors.error },
  yesText: { color: Colors.snow },
});
