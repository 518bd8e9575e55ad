/*
 * Collects a claim for replacement car money: an amount and two sets of photos, from the workshop
 * and the police report. All three live in one state object, which the pickers and the slider
 * update field by field. The benefit's details are loaded anew for a current balance, and the
 * amount is held within it. Sending goes through `useClaim`, and its callback leaves insurance
 * before it opens the page that confirms the claim.
 */
import { CustomImagePicker } from 'App/domain/photo/CustomImagePicker';
import { changePhotos } from 'App/domain/photo/changePhotos';
import { UploadsNote, useUploads } from 'App/domain/photo/UploadsNote';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack, openRoute } from 'App/navigation/openRoute';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { Media } from 'App/services/records';
import type { PolicyBenefit } from 'App/services/records/insurance';
import { Button } from 'App/ui/buttons/Button';
import { FormScope } from 'App/ui/forms/FormScope';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { leaveInsurance } from './leaveInsurance';
import { CreditSlider } from './policy/CreditSlider';
import { useClaim } from './policy/useClaim';

/**
 * The casts are needed because the state's type is inferred from this object, and bare empty
 * arrays would not accept photos later.
 */
const NOTHING = { amount: 0, workshopCarPhotos: [] as Media[], policeReportPhotos: [] as Media[] };
/**
 * These are at once the fields of the request and the names of the pickers, so a new set of photos
 * has to be added here and in `NOTHING`.
 */
type PhotoSet = 'workshopCarPhotos' | 'policeReportPhotos';

/** Asks for money for another car, while the member's own is being repaired after an accident. */
export default function InsuranceRequestReplacemntCarScreen({ route }: ScreenProps<PolicyBenefit>) {
  const { params } = route;
  const { top, bottom } = useSafeAreaInsets();
  const { data } = useFreshlyLoaded(() => api.getInsuranceBenefitDetails(params.id));
  // The balance that came with the parameters is used until the fresh one arrives, so the slider
  // can be drawn at once.
  const { balance } = data ?? params;
  const [request, setRequest] = useState(NOTHING);
  const { workshopCarPhotos, policeReportPhotos } = request;
  // Worked out on each render instead of being stored, so that a fresh, lower balance takes effect
  // by itself. With 120 asked for and a balance that turns out to be 99.8, the amount becomes 99.
  // The slider, the check for completeness and the claim all use this value, not `request.amount`.
  const amount = Math.min(request.amount, Math.floor(balance));

  const { isSending, submit } = useClaim(params.id, () => {
    // Whoever comes back from the next page must not send the same request again.
    leaveInsurance();
    // The next page picks its texts by the category of this benefit, so the whole record is passed
    // on.
    openRoute('InsuranceRequestSubmittedScreen', { benefitData: params });
  });
  // Both sets go out as one list, police report first; the claim carries no mark of which photo
  // belongs to which set.
  const send = () => void submit({ amount, medias: [...policeReportPhotos, ...workshopCarPhotos] });
  const uploads = useUploads();
  // At least one photo of each kind is required. A balance below 1 is rounded down to 0, so with
  // 0.8 left the claim can't be completed.
  const isComplete = amount > 0 && policeReportPhotos.length > 0 && workshopCarPhotos.length > 0;

  // Builds a picker bound to one set. The update works from `now` rather than from `request`,
  // because uploads end at their own time: a stale copy would drop photos added to the other set,
  // or an amount changed meanwhile.
  const pickerOf = (name: PhotoSet) => (
    <CustomImagePicker
      name={name}
      items={request[name]}
      onUploading={uploads.onUploading}
      updateItems={(_, given, mode) =>
        setRequest((now) => ({ ...now, [name]: changePhotos(now[name], given, mode) }))
      }
    />
  );
  // The same `send` serves the form scope and the button. The button also waits for uploads under
  // way, since a photo still being uploaded might otherwise be left out of the claim.
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} title="replacement_title" />
      <FormScope form={{ isSubmitting: isSending, handleSubmit: send }}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.section}>
            <AppText tKey="replacement_workshop" accessibilityRole="header" bold dark />
            <AppText tKey="replacement_workshop" caption lighter />
            {pickerOf('workshopCarPhotos')}
          </View>
          <View style={styles.section}>
            <AppText tKey="replacement_police" accessibilityRole="header" bold dark />
            <AppText tKey="replacement_police_caption" caption lighter />
            {pickerOf('policeReportPhotos')}
          </View>
          <CreditSlider
            balance={balance}
            amount={amount}
            onChange={(next) => setRequest((now) => ({ ...now, amount: next }))}
            disabled={isSending}
          />
        </ScrollView>
        <View style={styles.button}>
          <UploadsNote areUnderWay={uploads.areUnderWay} />
          <SendingPlace isSending={isSending}>
            <Button
              large
              title="replacement_submit_btn"
              disabled={!isComplete || uploads.areUnderWay}
              onPress={send}
            />
          </SendingPlace>
        </View>
      </FormScope>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.doubleSection, padding: Metrics.section },
  section: { gap: Metrics.halfSection },
  button: { padding: Metrics.section },
});
