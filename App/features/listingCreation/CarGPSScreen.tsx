import { openRoute } from 'App/navigation/openRoute';
import { useAppDispatch, useAppSelector } from 'App/state';
import CarActions from 'App/state/car';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormPage } from 'App/ui/forms/FormPage';
import { RadioOptions } from 'App/ui/forms/RadioOptions';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { StepTitles } from './StepTitles';
import { AboutTrackers } from './TrackerBanner';

const ANSWERS = [
  { key: 'yes', label: 'i_want_to_protect' },
  { key: 'no', label: 'i_dont_want_to_track' },
] as const;

/** Asks hosts in Malaysia whether they want a tracker in the car. */
export default function CarGPSScreen() {
  const dispatch = useAppDispatch();
  const wasWanted = useAppSelector(({ car }) => car.activeData?.trackingDevice === true);
  // A host who has declined a tracker before has to answer again.
  const [answer, setAnswer] = useState<(typeof ANSWERS)[number] | undefined>(
    wasWanted ? ANSWERS[0] : undefined,
  );
  const goOn = () => {
    dispatch(CarActions.carSet({ trackingDevice: answer?.key === 'yes' }));
    openRoute('MoreDetailsScreen');
  };
  return (
    <FormPage button={<FormButton title="next_btn" isValid={answer !== undefined} onPress={goOn} />}>
      <StepTitles title="safeguard_your_car" />
      <PictureView picture={Images.carGPS} width="100%" height={160} style={styles.picture} />
      <AboutTrackers />
      <RadioOptions options={ANSWERS} selectedOption={answer} selectOption={setAnswer} />
      {answer?.key === 'no' && <WarningAlert section="we_strongly_advice" customStyles={styles.warning} />}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  picture: { marginBottom: 28 },
  warning: { marginVertical: Metrics.section, marginLeft: 30 },
});
