/*
 * Shows a window with a calendar and two time sliders, and hands the confirmed period to the
 * parent. The period in the making comes from `usePeriodChoice`: taps and slides go into that
 * hook, and the period it returns is what the window draws. The parent hears of the choice on
 * confirming, first through the four setters as days and times, then through `callBack` as
 * instants, and after that the window asks to be closed. The close icon in the header skips all of
 * these and just calls `setDateModalVisibility`.
 */
import { parseLocal } from 'App/base/time';
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { logEvent } from 'App/services/analytics';
import { FormButton } from 'App/ui/forms/FormButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useLater } from 'App/ui/pages/useLater';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Modal } from 'App/ui/windows/Modal';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AvailabilityCalendar } from './AvailabilityCalendar';
import { type BookingPeriod, instantsOf } from './bookingPeriod';
import { DateTimeModalStyles } from './DateTimeModalStyles';
import type { DayChoice } from './dayChoice';
import { isTodayOver } from './periodRules';
import { TimeSlider } from './TimeSlider';
import { usePeriodChoice } from './usePeriodChoice';
import { warnIfBegun } from './warnIfBegun';

interface GuestDateTimePickerProps extends Partial<BookingPeriod> {
  /**
   * The parent owns this flag. The window calls `setDateModalVisibility` without an argument, so
   * the parent has to work out whether that means open or close.
   */
  showDateModal: boolean;
  /** Opens the window, or closes it. */
  setDateModalVisibility: () => void;
  /** With "localSearch" the period is for one car, without for a search over all cars. */
  flag?: 'localSearch';
  /**
   * Read only with the flag "localSearch", like `availableDates` and `btnText`.
   */
  listingUUID?: string;
  /** The free days of the car from today on, in their order. */
  availableDates?: readonly string[];
  /** Translation key of the button below the period of one car. */
  btnText?: TextKey;
  /** Called with the confirmed period as instants, or with two nulls when the person has cleared it. */
  callBack?: (instants: { startDate: string | null; endDate: string | null }) => void;
  /**
   * Runs on confirming, before `callBack`, as do the three setters below. Gets null when there is
   * no start day.
   */
  setStartDay?: (day: string | null) => void;
  setEndDay?: (day: string | null) => void;
  setStartTime?: (time: string | null) => void;
  setEndTime?: (time: string | null) => void;
}

/** The window in which people choose the days and times of a booking. */
export function GuestDateTimePicker(props: GuestDateTimePickerProps) {
  const t = useT();
  return (
    <Modal
      visible={props.showDateModal}
      hideModal={props.setDateModalVisibility}
      label={t('datemodal_start_date_label')}
      panelStyle={DateTimeModalStyles.container}
    >
      <Picker {...props} />
    </Modal>
  );
}

/** Milliseconds. Earlier, the second tap of a double tap on a day would land on a slider. */
const SCROLLS_AFTER = 500;

function Picker(props: GuestDateTimePickerProps) {
  const { flag, listingUUID, availableDates, setDateModalVisibility } = props;
  // Decides four things together: what the hook is told about the car, whether the calendar is
  // limited to free days, the text of the button, and whether the button works without any days.
  const isLocal = flag === 'localSearch';
  const { top, bottom } = useSafeAreaInsets();
  const view = useRef<ScrollView>(null);
  // Omitted props become null, the mark for "not chosen" in a period. `hasStart` compares with
  // null alone, so an undefined that got into `period` would count as a chosen start.
  const { startDate = null, endDate = null, startTime = null, endTime = null } = props;
  // The second argument tells the two modes apart. It is undefined for a search over all cars, and
  // a text for one car, even an empty one when no listing was passed.
  const choice = usePeriodChoice(
    { startDate, endDate, startTime, endTime },
    isLocal ? (listingUUID ?? '') : undefined,
  );
  // Calendar and sliders share one `limits`, so the day marked as today and the check whether
  // today is over rest on the same `now`.
  const { period, limits, isComplete } = choice;
  const hasStart = period.startDate !== null;

  const later = useLater();
  // The delayed scroll runs after later renders. Its own `period` would still be the one from
  // before the tap, without an end, so it reads the current one through this ref, which each
  // render refreshes.
  const latest = useRef(period);
  latest.current = period;
  // Scrolls on the tap that adds the end: `period` is still the one from before the tap, so a call
  // that finds an end already there doesn't scroll. When the time is up the end is checked again,
  // so that a clear in the meantime leaves the view at the top.
  const chooseDays = (days: DayChoice) => {
    choice.chooseDays(days);
    // On small screens the times lie below the edge, and they come next.
    if (days.endDate && !period.endDate)
      later(SCROLLS_AFTER, () => latest.current.endDate && view.current?.scrollToEnd());
  };
  // Used by the header and by `confirm`. The parent isn't told, so it keeps its former period
  // until the next confirmation. Scrolling to the top brings back the calendar, where a new choice
  // starts.
  const clear = () => {
    choice.clear();
    view.current?.scrollTo({ y: 0 });
  };
  // The check comes first, so that a period which has already begun is cleared here and doesn't
  // reach the setters or `callBack`. The window then stays open for a new choice. Closing is the
  // last step, after the parent has all values.
  const confirm = () => {
    // The window may have been open for a while.
    if (warnIfBegun(period)) return clear();
    props.setStartDay?.(period.startDate);
    props.setEndDay?.(period.endDate);
    props.setStartTime?.(period.startTime);
    props.setEndTime?.(period.endTime);
    // Null without a complete period, or when the end isn't after the start. `callBack` then gets
    // two nulls and no event is logged, as after confirming a search without days.
    const instants = instantsOf(period);
    props.callBack?.({
      startDate: instants?.requestStartAt ?? null,
      endDate: instants?.requestEndAt ?? null,
    });
    if (instants) logEvent({ key: 'bookingPeriod_selected' }, ['leanplum', 'appsflyer']);
    setDateModalVisibility();
  };
  // For one car the parent's text wins over the default. In a search over all cars the text
  // depends on the start, because there the button also works with no days chosen.
  const confirmText = isLocal
    ? (props.btnText ?? 'guest_proceed')
    : hasStart
      ? 'show_cars_btn'
      : 'show_all_cars_btn';
  // The first entry is the name under which the hook takes a changed time, and also the React key.
  // With `as const` it stays a literal type instead of widening to string.
  const sliders = [
    ['pickup', 'datemodal_pickup_label', period.startTime],
    ['dropoff', 'datemodal_dropoff_label', period.endTime],
  ] as const;

  // Once a start is chosen, the button waits for `isComplete` in both modes. Without a start it
  // works in a search over all cars, but not for one car. The sliders are disabled until
  // `isComplete`, too.
  return (
    <View style={[DateTimeModalStyles.container, { paddingTop: top, paddingBottom: bottom }]}>
      <HeaderBar
        leftIcon={Images.iconHeaderClose}
        leftAction={setDateModalVisibility}
        rightText="clear_btn"
        rightAction={clear}
        rightActionEnabled={hasStart}
      />
      <View style={DateTimeModalStyles.outputContainer}>
        <PeriodEnd day={period.startDate} time={period.startTime} label="datemodal_start_date_label" />
        <PictureView picture={Images.rightArrow} />
        <PeriodEnd day={period.endDate} time={period.endTime} label="datemodal_end_date_label" />
      </View>
      <ScrollView ref={view} contentContainerStyle={DateTimeModalStyles.content}>
        <AvailabilityCalendar
          startDate={period.startDate}
          endDate={period.endDate}
          today={limits.now.format('YYYY-MM-DD')}
          isTodayOver={isTodayOver(limits)}
          availableDates={isLocal ? (availableDates ?? []) : undefined}
          noPickupDates={choice.noPickupDates}
          maxDate={limits.car?.till?.format('YYYY-MM-DD')}
          onChoose={chooseDays}
        />
        <View style={DateTimeModalStyles.timePickerContainer}>
          {sliders.map(([handover, label, time]) => (
            <TimeSlider
              key={handover}
              label={label}
              time={time ?? ''}
              minimumValue={limits.day.start}
              maximumValue={limits.day.end}
              disabled={!isComplete}
              onSlide={(next) => choice.showTime(handover, next)}
              onRelease={(next) => choice.chooseTime(handover, next)}
            />
          ))}
        </View>
        <View style={DateTimeModalStyles.bottomButton}>
          <FormButton title={confirmText} isValid={isComplete || (!isLocal && !hasStart)} onPress={confirm} />
        </View>
      </ScrollView>
    </View>
  );
}

interface PeriodEndProps {
  /** "YYYY-MM-DD" */
  day: string | null;
  time: string | null;
  /** Translation key, shown while no day is chosen. */
  label: TextKey;
}

/**
 * The label stands in for the day alone. The element for the time is drawn in both cases, also
 * when the time is null.
 */
const PeriodEnd = ({ day, time, label }: PeriodEndProps) => (
  <View>
    {day ? (
      <AppText bold dark>
        {parseLocal(day, 'YYYY-MM-DD')?.format('ddd, DD MMM')}
      </AppText>
    ) : (
      <AppText tKey={label} lighter />
    )}
    <AppText caption style={DateTimeModalStyles.outputTime}>
      {time}
    </AppText>
  </View>
);
