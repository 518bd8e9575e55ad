/*
 * Shows a host the parts of a car listing that were turned down, each with the remark made on it,
 * collects new files and details for them and sends these off. The screen draws the form once it
 * has the listing; one hook holds the form's state, checks and sending, and the view draws a
 * section for each rejected part that it knows. New files go through `changeFiles` into the form,
 * a press on the button runs the checks, and values without errors reach `handInListing`. Success
 * leads on to the host's list of cars.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { countryOf } from 'App/domain/car/countryOf';
import { handInListing } from 'App/domain/car/handInListing';
import { InsuranceFields } from 'App/domain/car/InsuranceFields';
import { PaperField } from 'App/domain/car/PaperField';
import { PhotoUploads } from 'App/domain/car/PhotoUploads';
import { changePhotos } from 'App/domain/photo/changePhotos';
import { UploadsNote, useUploads } from 'App/domain/photo/UploadsNote';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import type { CountryCode, HostListing, Media } from 'App/services/records';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics } from 'App/ui/theme/Metrics';
import { showFlashMessage, tellNextScreen } from 'App/ui/windows/flashMessage';
import { useFormik } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { OwnListingParams } from '../params';
import { useOwnListing } from '../useOwnListing';
import { errorsOf, type Files, mendedListing, NOTHING_MENDED, PAPERS } from './resubmission';

/** Lets the host mend what the operator has turned down, and hands the listing in again. */
export default function CarRejectedSubmissionScreen({ route: { params } }: ScreenProps<OwnListingParams>) {
  // Until there is a listing, no form is drawn. `useMending` counts on this: it picks out the
  // rejected parts once, on its first render, so it has to start with the real listing.
  const car = useOwnListing(params.uuid);
  const { top } = useSafeAreaInsets();
  // Where this gives nothing, the header gets no arrow either.
  const goBack = useGoBack();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar leftIcon={goBack && Images.leftArrow} leftAction={goBack} />
      {car && <Mending car={car} />}
    </View>
  );
}

/**
 * Holds the form for the rejected parts and the way to send it. The country decides how a typed
 * amount is read and whether a least sum applies, so the checks and the payload must be given the
 * same one.
 */
function useMending({ uuid, listingApprovalFieldsStatus }: HostListing, country: CountryCode) {
  const t = useT();
  // Once the listing is handed in again, its list of rejected parts is empty: the page keeps those that it opened with.
  const [rejected] = useState(() =>
    listingApprovalFieldsStatus.filter(({ status }) => status === 'rejected'),
  );
  // The slugs decide both which sections are drawn and which checks run, so a check speaks only of
  // a section that is on the page.
  const slugs = rejected.map(({ slug }) => slug);
  // The values become a payload at the moment of sending. After a success the message is left for
  // the next screen before the route changes, unless `isTold` is set.
  const { submit } = useSubmit({
    send: (values: typeof NOTHING_MENDED) => handInListing(uuid, mendedListing(values, country)),
    onDone: (_, isTold) => {
      if (!isTold) tellNextScreen(t('submitted_successfully'), 'success');
      openRoute('HostCarsScreen');
    },
    // A refusal brings a message of its own, which is passed on beside the general words; other
    // failures have the general words alone.
    onRefused: ({ message }, say) => say(t('something_went_wrong'), message),
    onFailed: (_, say) => say(t('something_went_wrong')),
    elsewhere: { done: 'submitted_successfully', failed: 'something_went_wrong' },
  });
  // Formik runs `validate` before `onSubmit` and sends nothing while there are errors. As neither
  // a change nor a blur runs the checks, an error on the page stays as it is until the next press
  // on the button.
  const form = useFormik({
    initialValues: NOTHING_MENDED,
    // Whoever fills in one part isn't told yet that the others are missing.
    validateOnChange: false,
    validateOnBlur: false,
    // Errors arrive as translation keys, by part. With 'road-tax' and 'listing-media' both
    // missing, both get their text on the page, but just the first one, in the order of the
    // rejected parts, is flashed.
    validate: (values) => {
      const errors = Object.entries(errorsOf(slugs, values, country));
      const [first] = errors;
      // On a small phone the part that is missing may stand out of view.
      if (first?.[1]) showFlashMessage(t(first[1]), 'danger');
      // Formik takes a key in this object as an error and holds the form back, so a part that is
      // in order must not appear here at all. `errorsOf` leaves such parts out.
      return Object.fromEntries(errors.map(([part, key]) => [part, key && t(key)]));
    },
    onSubmit: submit,
  });
  // Serves all the lists of files: `name` picks the list inside `files`, and `changePhotos` works
  // out the new one from what is held at that moment.
  const changeFiles = (name: keyof Files, files: Media[], mode?: 'remove') =>
    // Changes this list only: photos of another one may arrive in the same moment, and `setValues` would drop them.
    void form.setFieldValue(`files.${name}`, (held: Media[]) => changePhotos(held, files, mode));
  // Undefined for a part without a remark, and `Comment` then draws nothing.
  const commentOn = (part: string) => rejected.find(({ slug }) => slug === part)?.comment;
  return { slugs, form, changeFiles, commentOn };
}

/**
 * Keyed by `PAPERS`, so a paper added there won't compile until it has a title and a sample here.
 */
const PAPER_TEXTS: Record<
  keyof typeof PAPERS,
  { title: TextKey; sample: { title: TextKey; picture: Picture } }
> = {
  'car-grant': { title: 'upload_car_grant', sample: { title: 'car_grant_sample', picture: Images.carGrant } },
  'road-tax': { title: 'upload_road_tax', sample: { title: 'roadtax_sample', picture: Images.taxSample } },
  'registration-number-certificate': {
    title: 'form_label_registration_cert',
    sample: { title: 'form_label_registration_cert', picture: Images.indoRoadtaxSample },
  },
  'ownership-book': {
    title: 'form_label_ownership_book',
    sample: { title: 'ownership_book_sample', picture: Images.ownershipBook },
  },
};

/**
 * `Object.keys` is typed as plain strings, hence the cast. The order of `PAPERS` is the order of
 * the papers on the page, whatever order the rejected parts come in.
 */
const PAPER_SLUGS = Object.keys(PAPERS) as (keyof typeof PAPERS)[];

/**
 * The papers share one loop, while photos, number plate and insurance have sections of their own.
 * All fields for files report to the same `onUploading`, and as long as uploads are under way the
 * button is given `isValid` as false.
 */
function Mending({ car }: { car: HostListing }) {
  const country = countryOf(car.pricing ?? {});
  const { slugs, form, changeFiles, commentOn } = useMending(car, country);
  const { files } = form.values;
  const { areUnderWay, onUploading } = useUploads();
  // Formik types its errors after the fields of the values, but papers and photos are filed under
  // slugs such as 'road-tax', which are no fields. The number plate's error does use the field
  // name, `registrationNo`, as that is the key its input is given.
  const errors = form.errors as Partial<Record<string, string>>;
  return (
    <FormPage
      form={form}
      button={
        <>
          <UploadsNote areUnderWay={areUnderWay} />
          <SubmitButton form={form} title="submit_btn" isValid={!areUnderWay} />
        </>
      }
    >
      {PAPER_SLUGS.filter((slug) => slugs.includes(slug)).map((slug) => (
        <View key={slug}>
          <Comment text={commentOn(slug)} />
          <PaperField
            {...PAPER_TEXTS[slug]}
            papers={files[PAPERS[slug]]}
            onChange={(papers, mode) => changeFiles(PAPERS[slug], papers, mode)}
            onUploading={onUploading}
            onlyPhotos
          />
          <Fault text={errors[slug]} />
        </View>
      ))}
      {slugs.includes('listing-media') && (
        <View style={styles.part}>
          <AppText tKey="upload_photos" bold />
          <Comment text={commentOn('listing-media')} />
          <Fault text={errors['listing-media']} />
          <PhotoUploads
            photos={files}
            onChange={(kind, photos, mode) => changeFiles(kind, photos as Media[], mode)}
            onUploading={onUploading}
          />
        </View>
      )}
      {slugs.includes('registration-no') && (
        <View style={styles.part}>
          <Comment text={commentOn('registration-no')} />
          <FormTextInput
            formikProps={form}
            formikKey="registrationNo"
            label="form_label_number_plate"
            placeholder={country === 'ID' ? 'BP1478HD' : 'WRR7146'}
            autoCapitalize="characters"
          />
          <AppText tKey="form_number_plate_sub" caption lighter />
        </View>
      )}
      {slugs.includes('listing-insurance') && (
        <View style={styles.part}>
          <Comment text={commentOn('listing-insurance')} />
          <PaperField
            title="upload_insurance_policy"
            papers={files.insurance}
            onChange={(papers, mode) => changeFiles('insurance', papers, mode)}
            onUploading={onUploading}
            onlyPhotos
            sample={{ title: 'sample', picture: Images.docsSample }}
          />
          <Fault text={errors.insurance} />
          <InsuranceFields form={form} country={country} />
        </View>
      )}
    </FormPage>
  );
}

/** What the operator has said of this part. */
const Comment = ({ text }: { text?: string }) =>
  text ? (
    <AppText caption light lh={18} style={styles.comment}>
      {text}
    </AppText>
  ) : null;

/**
 * Draws no empty line when there is no error, so its margins take up no room either.
 */
const Fault = ({ text }: { text?: string }) =>
  text ? (
    <AppText error caption accessibilityRole="alert" style={styles.fault}>
      {text}
    </AppText>
  ) : null;

/**
 * `fault` is pulled up by one section towards what stands above it, and leaves the same space
 * below.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  part: { marginBottom: Metrics.doubleSection },
  comment: { marginBottom: Metrics.halfSection },
  fault: { marginTop: -Metrics.section, marginBottom: Metrics.section },
});
