/*
 * Shows the form fields, bound for the most part to one shared Formik form, followed by shared
 * pieces, a photo picker and a price breakdown. A field finds its value through `formikKey`, which
 * names a key of the starting values. Validation runs as soon as the form is mounted, so errors
 * exist before anything is typed. Photos and the price window keep their state apart from the
 * form.
 */
import { sample } from 'App/base/translations/sample';
import { PriceBreakdown } from 'App/domain/booking/PriceBreakdown';
import { CustomImagePicker } from 'App/domain/photo/CustomImagePicker';
import type { Media } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { DateOfBirthInput } from 'App/ui/dates/DateOfBirthInput';
import { FormikCheckboxGroup } from 'App/ui/forms/FormikCheckboxGroup';
import { FormikRadioGroup } from 'App/ui/forms/FormikRadioGroup';
import { FormikSwitchRow } from 'App/ui/forms/FormikSwitchRow';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { PasswordInput } from 'App/ui/forms/PasswordInput';
import { PhoneNumberInput } from 'App/ui/forms/PhoneNumberInput';
import { FormSelectField, SelectField } from 'App/ui/forms/SelectField';
import { SwitchRow } from 'App/ui/forms/SwitchRow';
import { Images } from 'App/ui/theme/images';
import { useFormik } from 'formik';
import { useState } from 'react';
import { View } from 'react-native';
import { Named, Section } from './Section';
import { SharedPieces } from './SharedPieces';

/**
 * The form starts with the first of these very objects, so the chosen bank is also one of the
 * options.
 */
const BANKS = [{ name: 'Bank Simpanan Nasional' }, { name: 'Maybank' }];
/**
 * The checkbox group is told by `checkBoxKey` and `checkBoxText` which fields hold the value and
 * the label. One entry has extra info and the other a subtitle, so both additions can be seen.
 */
const REASONS = [
  { slug: 'plans', text: 'My plans have changed', extraInfo: 'Free' },
  { slug: 'other', text: 'Another reason', subtitle: 'Tell us more on the next page.' },
];
/**
 * The radio group stores the `key`, so the starting answer 'yes' selects the first entry.
 */
const ANSWERS = [
  { key: 'yes', text: 'Yes' },
  { key: 'no', text: 'No' },
];
/**
 * The keys must match the `formikKey` of the fields below. Two fields use `bank` and two use
 * `delivery`: a change in one shows in its twin as well. The casts on `phone` and `born` widen the
 * type, as an empty start alone would not allow a number or a date text later.
 */
const START = {
  name: '',
  password: '',
  phone: '' as number | '',
  born: null as string | null,
  bank: BANKS[0],
  account: '',
  year: '2024',
  reason: null,
  reasons: 'plans',
  answer: 'yes',
  delivery: true,
};
/**
 * Amounts are positive even for the discount: it is the line's meaning, not its sign, that lowers
 * the total.
 */
const FEES = [
  { slug: 'rental-fee', name: 'Rental', amount: 450 },
  { slug: 'basic-protection', name: 'Basic protection', amount: 36.5 },
  { slug: 'car-drop-off-fee', name: 'Delivery', amount: 20 },
  { slug: 'car-drop-off-discount-fee', name: 'Delivery, less', amount: 10 },
];
/**
 * The figures agree with each other, and should still do so after a change. Three days at 150 make
 * the rental of 450; 450 + 36.5 + 20 - 10 gives 496.5, and the promotion of 45 brings that to the
 * net amount of 451.5.
 */
const PRICE = {
  currency: 'myr',
  perDayAmount: 150,
  days: 3,
  netAmount: 451.5,
  bookingLines: FEES,
  insurancePackages: [],
  bookingPromo: { code: 'RAYA', name: 'Raya', description: 'On every car until Sunday', discountAmount: 45 },
};

/**
 * Formik takes a form as valid when the result has no keys, so a correct field must be left out
 * instead of being set to an empty text. Spreading `false` adds nothing, which does just that. The
 * name 'A' with the password '12345678' and the account 'Savings' returns only the error for the
 * name. At the start all three fields fail.
 */
function validate({ name, password, account }: typeof START) {
  return {
    ...(name.length < 2 && { name: 'Please enter your name.' }),
    ...(password.length < 8 && { password: 'Use at least 8 characters.' }),
    ...(!account && { account: 'Please choose an account type.' }),
  };
}

export function FormGallery() {
  const form = useFormik({
    initialValues: START,
    validate,
    validateOnMount: true,
    // Formik requires a handler, but this page has nothing to send.
    onSubmit: () => undefined,
  });
  return (
    <>
      <Section name="Text fields">
        <Named name="FormTextInput">
          <FormTextInput formikProps={form} formikKey="name" label="form_label_name" placeholder="Aina" />
        </Named>
        <Named name="PasswordInput">
          <PasswordInput
            formikProps={form}
            formikKey="password"
            label="form_label_password"
            placeholder="****"
          />
        </Named>
        <Named name="PhoneNumberInput">
          <PhoneNumberInput
            formikProps={form}
            formikKey="phone"
            label="form_label_phone"
            setPhoneCode={() => undefined}
          />
        </Named>
        <Named name="DateOfBirthInput">
          <DateOfBirthInput formikProps={form} formikKey="born" label="form_label_dob" />
        </Named>
        <Named name="FormTextInput">
          <FormTextInput label={sample('Read only')} value="VBA 1234" disabled />
        </Named>
      </Section>
      <Section name="Choices">
        <Named name="SelectField">
          <SelectField
            formikProps={form}
            formikKey="bank"
            label={sample('Bank')}
            options={BANKS}
            icon={Images.map}
          />
        </Named>
        <Named name="SelectField">
          <SelectField
            formikProps={form}
            formikKey="account"
            label={sample('Account type')}
            options={['Savings', 'Current']}
          />
        </Named>
        <Named name="SelectField, side by side">
          <View style={{ flexDirection: 'row', gap: 16 }}>
            <SelectField
              formikProps={form}
              formikKey="year"
              label={sample('Tahun')}
              options={['2024', '2025']}
            />
            <SelectField
              formikProps={form}
              formikKey="bank"
              label={sample('Rekening tujuan')}
              options={BANKS}
            />
          </View>
        </Named>
        <Named name="FormSelectField">
          <FormSelectField
            formikProps={form}
            formikKey="reason"
            placeholder="Choose a bank"
            options={BANKS}
          />
        </Named>
        <Named name="FormikCheckboxGroup">
          <FormikCheckboxGroup
            formikProps={form}
            formikKey="reasons"
            label={sample('Several')}
            options={REASONS}
            checkBoxKey="slug"
            checkBoxText="text"
            isMulti
          />
        </Named>
        <Named name="FormikRadioGroup">
          <FormikRadioGroup formikProps={form} formikKey="answer" label={sample('One')} options={ANSWERS} />
        </Named>
        <Named name="SwitchRow">
          <SwitchRow
            title={sample('Instant booking')}
            subtitle={sample('Guests book without asking.')}
            onSwitch={() => undefined}
          />
        </Named>
        <Named name="FormikSwitchRow">
          <FormikSwitchRow
            formikProps={form}
            formikKey="delivery"
            title={sample('Delivery')}
            icon={Images.hint}
          />
        </Named>
        <Named name="FormikSwitchRow">
          <FormikSwitchRow
            formikProps={form}
            formikKey="delivery"
            title={sample('Delivery, not now')}
            disabled
          />
        </Named>
      </Section>
      <SharedPieces />
      <PhotosAndPrice />
    </>
  );
}

/**
 * Keeps the photos in plain state, without a form, to show what the picker expects of its owner.
 * With a mode, the items it passes replace the whole list; without one they are added at the end:
 * [a, b] and a new [c] become [a, b, c]. Making c the cover moves it to the front, [c, a, b]. That
 * compares by identity, so the picker has to hand back the same object that it was given.
 */
function PhotosAndPrice() {
  // Changed through updater functions, which start from the latest list, so that two changes in
  // quick succession are both kept.
  const [photos, setPhotos] = useState<Media[]>([]);
  const [isOpen, setOpen] = useState(false);
  return (
    <Section name="Photos and prices">
      <Named name="CustomImagePicker, with documents and a cover photo">
        <CustomImagePicker
          items={photos}
          updateItems={(_, items, mode) => setPhotos((held) => (mode ? items : [...held, ...items]))}
          showDocumentPicker
          coverPhoto
          makeFeaturedImage={(item) => setPhotos((held) => [item, ...held.filter((other) => other !== item)])}
        />
      </Named>
      <Named name="PriceBreakdown">
        <Button small title={sample('Price breakdown')} onPress={() => setOpen(true)} />
      </Named>
      <PriceBreakdown showPriceModal={isOpen} onPress={() => setOpen(false)} price={PRICE} />
    </Section>
  );
}
