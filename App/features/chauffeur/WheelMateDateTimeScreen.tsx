/*
 * Lets the member pick a day, a start time and a number of hours, and shows a price for them. The
 * state lives in useHours, where dragging a slider changes only what is shown and letting go asks
 * for a price. The rules for which starts are allowed come from startRules, which is given the
 * current time whenever a start is settled. Going on first checks that the start has not passed,
 * then sends both times to the map screen as ISO strings.
 */
import { local } from 'App/base/time';
import { useT } from 'App/base/translations/Translator';
import { TimeSliderStyles } from 'App/domain/period/TimeSliderStyles';
import { openRoute } from 'App/navigation/openRoute';
import { logEvent } from 'App/services/analytics';
import { useAppSelector } from 'App/state';
import { FormButton } from 'App/ui/forms/FormButton';
import { ListField } from 'App/ui/forms/ListField';
import { Slider } from 'App/ui/forms/Slider';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { MarkedText } from 'App/ui/text/MarkedText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { showMessage } from 'App/ui/windows/flashMessage';
import type { Dayjs } from 'dayjs';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DayPickerModal } from './DayPickerModal';
import { earliestStart, LAST_STEP, moveToDay, releaseStart, startAtStep, stepOfStart } from './startRules';
import { ringgit } from './tripRules';
import { useDriverPrice } from './useDriverPrice';

/**
 * Upper end of the hours slider, which begins at 1. As a booking lasts at most 12 hours, it ends
 * on the same day or the next, and the summary needs no third wording.
 */
const MOST_HOURS = 12;

/** When the driver comes, and for how long. */
function useHours() {
  const t = useT();
  const { price, askPrice } = useDriverPrice();
  // The function form works out the earliest start on the first render only, so the start does not
  // creep forward as the page redraws.
  const [start, setStart] = useState(() => earliestStart(local()));
  const [step, setStep] = useState(() => stepOfStart(start));
  const [hours, setHours] = useState(1);
  // The hours the latest price request was made for, compared with the hours on the slider to tell
  // whether the price still fits.
  const [askedHours, setAskedHours] = useState(hours);

  // Callers pass the new start and hours in, because the state values in their closure are still
  // the old ones right after a set. A start of 14:00 with a count of 3 asks for 14:00 to 17:00.
  const ask = (from: Dayjs, count: number) => {
    setAskedHours(count);
    return askPrice({
      bookingStartAt: from.toISOString(),
      bookingEndAt: from.add(count, 'hour').toISOString(),
    });
  };
  // Asks for the first price once, on mount. Later requests come from the handlers, which pass
  // their own values.
  useEffect(() => {
    void ask(start, hours);
  }, []);

  // Sets the start and puts the slider thumb where that start belongs. Use it when the start may
  // not match the step the thumb is on.
  const moveTo = (next: Dayjs) => {
    setStart(next);
    setStep(stepOfStart(next));
  };
  // The price is hidden while the hours differ from those last asked for. With a price for 2
  // hours, dragging to 5 gives null, and dragging back to 2 shows it again.
  return {
    start,
    step,
    hours,
    end: start.add(hours, 'hour'),
    price: hours === askedHours ? price : null,
    // Runs during the drag, so it makes no price request.
    slideStart: (next: number) => {
      setStep(next);
      setStart(startAtStep(start, next));
    },
    // Inside this function the name releaseStart means the import from startRules, as an object
    // key creates no variable.
    releaseStart: (next: number) => {
      const released = releaseStart(start, next, local());
      // When the rules accept the step as it is, the thumb is already in place and only the start
      // is set. Otherwise the start was adjusted, and moveTo brings the thumb along.
      if (released.isSame(startAtStep(start, next))) setStart(released);
      else moveTo(released);
      void ask(released, hours);
    },
    slideHours: setHours,
    releaseHours: (next: number) => {
      setHours(next);
      void ask(start, next);
    },
    chooseDay: (day: string) => {
      const next = moveToDay(start, day, local());
      // The thumb stays put if the time of day survives the change of day, such as 09:30 on both.
      // If the rules had to shift the time, the step is worked out again.
      if (next.format('HH:mm') === start.format('HH:mm')) setStart(next);
      else moveTo(next);
    },
    /** Moves a start that has passed while the page was open, and answers whether there was one. */
    renewStart: () => {
      // A start equal to the current moment counts as passed too.
      if (start.isAfter(local())) return false;
      const next = earliestStart(local());
      moveTo(next);
      void ask(next, hours);
      showMessage({ message: t('wm_start_moved'), type: 'warning' });
      return true;
    },
  };
}

/** The first step of booking a driver. */
export default function WheelMateDateTimeScreen() {
  const t = useT();
  const isHuawei = useAppSelector(({ setting }) => setting.isHmsAvailable);
  const [isCalendarOpen, setCalendarOpen] = useState(false);
  const chosen = useHours();
  const { start, end, hours, price } = chosen;
  const isToday = start.isSame(local(), 'day');
  const dayText = [isToday && t('wm_today'), start.format('DD MMM YYYY')].filter(Boolean).join(' ');

  // renewStart has to come first: after it moves the start, the start and end held by this render
  // are out of date. The press then ends here, so the member sees the new time and has to press
  // again.
  const goOn = () => {
    if (chosen.renewStart()) return;
    logEvent({ key: 'WM_Book_Request' }, ['leanplum', 'appsflyer']);
    // Both route names are kept, although the HMS screen file simply exports the other map screen.
    openRoute(isHuawei ? 'WheelMateHMSMapLocationScreen' : 'WheelMateMapLocationScreen', {
      selectedDate: { startDate: start.toISOString(), endDate: end.toISOString() },
    });
  };
  // The summary compares the days of both ends: 22:00 plus 3 hours ends at 01:00, which picks the
  // next-day text. The defaults in the slider callbacks cover an empty list of values.
  return (
    <TitledPage title="wm_when" button={<FormButton title="next_btn" onPress={goOn} />}>
      <ScrollView contentContainerStyle={styles.content}>
        <ListField
          label="wm_pickup_date"
          spoken={dayText}
          isOpen={isCalendarOpen}
          onOpen={() => setCalendarOpen(true)}
          arrow={<PictureView picture={Images.bookings} />}
        >
          <AppText dark>{dayText}</AppText>
        </ListField>
        <View>
          <AppText tKey="wm_pickup_time" bold />
          <Slider
            minimumValue={0}
            maximumValue={LAST_STEP}
            values={[chosen.step]}
            onChange={([step = 0]) => chosen.slideStart(step)}
            onEnd={([step = 0]) => chosen.releaseStart(step)}
            labels={[t('wm_pickup_time')]}
            spoken={() => start.format('hh:mma')}
            thumbWidth={80}
            thumb={() => (
              <View style={TimeSliderStyles.thumbStyle}>
                <AppText style={TimeSliderStyles.thumbTextStyle}>{start.format('hh:mma')}</AppText>
              </View>
            )}
          />
        </View>
        <View>
          <View style={styles.hours}>
            <AppText tKey="wm_hours_title" bold />
            <AppText bold primaryColor>
              {[t('wm_hours', { value: hours }), price && `(${ringgit(price.grossAmount)})`]
                .filter(Boolean)
                .join(' ')}
            </AppText>
          </View>
          <Slider
            minimumValue={1}
            maximumValue={MOST_HOURS}
            values={[hours]}
            onChange={([count = 1]) => chosen.slideHours(count)}
            onEnd={([count = 1]) => chosen.releaseHours(count)}
            labels={[t('wm_hours_title')]}
            spoken={(count) => t('wm_hours', { value: count })}
          />
        </View>
        <MarkedText
          tKey={isToday ? 'wm_summary_today' : 'wm_summary'}
          value={{
            start: start.format('hh:mma'),
            end: end.format('hh:mma'),
            day: t(end.isSame(start, 'day') ? 'wm_same_day' : 'wm_next_day'),
          }}
          lh={22}
        />
      </ScrollView>
      <DayPickerModal
        startDate={start.toISOString()}
        showDateModal={isCalendarOpen}
        setDateModalVisibility={() => setCalendarOpen(false)}
        callBack={chosen.chooseDay}
        btnText="wm_confirm_date_btn"
      />
    </TitledPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: Metrics.doubleSection, padding: Metrics.section },
  hours: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
