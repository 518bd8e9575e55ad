/*
 * Shows alerts, radio options, booking tags, cards, loading indicators and the message for a
 * failed load. Most samples are fixed; the state serves the two option lists and the retry button.
 * That button does not load anything, but restarts the animated indicator in the section above it.
 */
import { sample } from 'App/base/translations/sample';
import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import { BOOKING_STATUS } from 'App/domain/booking/bookingStatus';
import { FloatingIconButton } from 'App/ui/buttons/FloatingIconButton';
import { RadioOptions } from 'App/ui/forms/RadioOptions';
import { RadioOptionsStyles } from 'App/ui/forms/RadioOptionsStyles';
import { Card } from 'App/ui/lists/Card';
import { HintRow } from 'App/ui/lists/HintRow';
import { ShadowCard } from 'App/ui/lists/ShadowCard';
import { ErrorAlert, SuccessAlert, WarningAlert } from 'App/ui/pages/Alerts';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Named, Section } from './Section';

const pressed = () => showFlashMessage('Pressed', 'success');
/**
 * The second label is long on purpose, to show how an option wraps.
 */
const REASONS = [
  { key: 'plans', label: sample('My plans have changed') },
  { key: 'other', label: sample('Saya menemukan mobil lain yang lebih dekat dengan tempat tinggal saya') },
];
/**
 * A list with a single option, drawn with a square box so that it looks like a checkbox.
 */
const SAME_PLACE = [{ key: 'same', label: sample('Sama dengan tempat pengambilan') }];
/**
 * Joins the known statuses with three more texts that the tag is also given. The status is the
 * React key of its tag, so none of the three may also be a value of `BOOKING_STATUS`.
 */
const STATUSES = [...Object.values(BOOKING_STATUS), 'rejected', 'claimed', 'booking_promo'];

export function ListGallery() {
  // Holds the chosen option itself, not just its key; undefined means that nothing is chosen yet.
  const [reason, setReason] = useState<{ key: string }>();
  // Works as a toggle: the first press stores the option and the next one clears it, whichever
  // option was pressed. That suits a list of one, but with two options a press on the second would
  // clear the first instead of choosing the second.
  const [place, setPlace] = useState<{ key: string }>();
  // Used as the React key of the animated indicator. A retry raises it from 0 to 1, and React then
  // discards the old indicator and mounts a new one, which begins its animation afresh.
  const [attempt, setAttempt] = useState(0);
  return (
    <>
      <Section name="Alerts">
        <ErrorAlert section={sample('Your licence has expired.')}>
          <AppText caption primaryColor>
            Upload a new one
          </AppText>
        </ErrorAlert>
        <WarningAlert
          section={sample(
            'Cars are returned with the same amount of fuel as at pick-up, or the difference is charged.',
          )}
        />
        <SuccessAlert section={sample('Your documents are verified.')} />
      </Section>
      <Section name="RadioOptions">
        <RadioOptions options={REASONS} selectedOption={reason} selectOption={setReason} />
        <Named name="RadioOptions, a square box">
          <RadioOptions
            options={SAME_PLACE}
            selectedOption={place}
            selectOption={(option) => setPlace(place ? undefined : option)}
            checkBoxStyle={RadioOptionsStyles.cornerRadius}
          />
        </Named>
      </Section>
      <Section name="BookingStatusTag">
        <View style={styles.wrap}>
          {STATUSES.map((status) => (
            <BookingStatusTag key={status} status={status} />
          ))}
        </View>
      </Section>
      <Section name="Cards and hints">
        <Card style={styles.padded}>
          <AppText>Card</AppText>
        </Card>
        <ShadowCard>
          <View style={styles.padded}>
            <AppText>ShadowCard</AppText>
          </View>
        </ShadowCard>
        <Named name="HintRow">
          <HintRow title={sample('Upload insurance policy *')} icon={Images.hint} onHintPress={pressed} />
        </Named>
        <Named name="FloatingIconButton">
          <View style={styles.wrap}>
            <FloatingIconButton icon={Images.map} />
            <FloatingIconButton icon={Images.filterUnselected} count={3} />
          </View>
        </Named>
      </Section>
      <Section name="LoadingIndicator">
        <View style={styles.loading}>
          <LoadingIndicator />
          <LoadingIndicator type="small" />
          <LoadingIndicator key={attempt} animated />
        </View>
      </Section>
      <Section name="LoadFailure">
        <LoadFailure onRetry={() => setAttempt(attempt + 1)} />
      </Section>
    </>
  );
}

/**
 * The fixed height of `loading` gives the indicators a bounded space, since the scrolling page
 * around them sets no height.
 */
const styles = StyleSheet.create({
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  padded: { padding: 16 },
  loading: { flexDirection: 'row', height: 80 },
});
