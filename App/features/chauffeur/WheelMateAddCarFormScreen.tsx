/*
 * Collects the details of a car, sends them as a new car and then moves on to the list of cars.
 * Formik holds the values; on submit they are reshaped for the service, and success first tells
 * the caller and then leaves the screen. The way out depends on whether the list already lies
 * beneath this form. The choices for brand and transmission come from the settings in the store.
 */
import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack, navigationRef } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { NewServiceCar } from 'App/services/records/chauffeur';
import { useAppSelector } from 'App/state';
import { SettingSelectors } from 'App/state/setting';
import { FormHeader } from 'App/ui/forms/FormHeader';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { FormSelectField } from 'App/ui/forms/SelectField';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { StackActions } from '@react-navigation/native';
import { useFormik } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AddCarParams } from './params';

/**
 * The values while they are being filled in. The two picked from lists are null until chosen,
 * which keeps "nothing chosen" apart from any real option.
 */
interface CarForm {
  registrationNo: string;
  brand: NewServiceCar['model']['brand'] | null;
  model: string;
  transmission: { name: string } | null;
}

const EMPTY: CarForm = { registrationNo: '', brand: null, model: '', transmission: null };

/**
 * Evens out what was typed: "ab12cd" is sent as "AB12CD", and a transmission named "Manual" as
 * "manual". The model's own name is sent as typed. The empty strings stand in for a null brand or
 * transmission, which the types allow but the button's validity check below holds back.
 */
const newCar = ({ registrationNo, brand, model, transmission }: CarForm): NewServiceCar => ({
  registrationNo: registrationNo.toUpperCase(),
  transmission: transmission?.name.toLowerCase() ?? '',
  model: {
    name: model,
    brand: { id: brand?.id ?? '', name: brand?.name ?? '', slug: brand?.slug ?? '', type: 'car' },
  },
});

/** Adds a car that a driver can drive. */
export default function WheelMateAddCarFormScreen({ route: { params } }: ScreenProps<AddCarParams>) {
  // What is left in trip is exactly what the list screen gets later, so a new parameter meant for
  // this form alone must be taken out here as well.
  const { callback, isAboveList, ...trip } = params;
  const t = useT();
  const { top } = useSafeAreaInsets();
  const back = useGoBack();
  const setting = useAppSelector((state) => state.setting);
  const { submit } = useSubmit({
    // The callback runs only when the service accepted the car, so the caller does not react to
    // one that was not stored. The answer is returned in either case, for useSubmit to deal with.
    send: async (values: CarForm) => {
      const answer = await api.postWMCar(newCar(values));
      if (answer.ok) callback();
      return answer;
    },
    // With the list beneath, going back is enough to reach it. Otherwise the list takes this
    // form's place in the stack, so that going back from the list does not return to a form
    // already sent.
    onDone: () => {
      if (isAboveList) goBack();
      else navigationRef.dispatch(StackActions.replace('WheelMateSelectCarScreen', trip));
    },
  });
  const form = useFormik({ initialValues: EMPTY, onSubmit: submit });
  const { registrationNo, brand, model, transmission } = form.values;
  // The button counts as valid only when all four values are filled: an empty text and an unchosen
  // null both fail the test.
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={back} />
      <FormPage
        form={form}
        button={
          <SubmitButton
            form={form}
            title="wm_save_car_btn"
            isValid={Boolean(registrationNo && model && brand && transmission)}
          />
        }
      >
        <FormHeader title="wm_add_your_car" subtitle="wm_add_your_car_text" />
        <FormTextInput
          formikProps={form}
          formikKey="registrationNo"
          label="wm_plate"
          placeholder={t('wm_plate_hint')}
          autoCapitalize="characters"
        />
        <View>
          <FormSelectField
            formikProps={form}
            formikKey="brand"
            label="form_label_brand"
            placeholder={t('wm_select_brand')}
            options={SettingSelectors.getBrands(setting)}
          />
        </View>
        <FormTextInput
          formikProps={form}
          formikKey="model"
          label="form_label_model"
          placeholder={t('wm_model_hint')}
          autoCapitalize="words"
        />
        <View>
          <FormSelectField
            formikProps={form}
            formikKey="transmission"
            label="form_label_transmission"
            placeholder={t('wm_select_transmission')}
            options={SettingSelectors.getFeature(setting, 'transmission')}
          />
        </View>
      </FormPage>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.background } });
