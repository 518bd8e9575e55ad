import { useT } from 'App/base/translations/Translator';
import { logEvent } from 'App/services/analytics';
import { FormButton } from 'App/ui/forms/FormButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images';
import { Modal } from 'App/ui/windows/Modal';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AvailabilityCalendar } from './AvailabilityCalendar';
import { type BookingPeriod, instantsOf } from './bookingPeriod';
import { DateTimeModalStyles } from './DateTimeModalStyles';
import { PeriodEnd } from './PeriodEnd';
import { isTodayOver } from './periodRules';
import { TimeSlider } from './TimeSlider';
import { usePeriodChoice } from './usePeriodChoice';

interface GuestDateTimePickerProps extends Partial<BookingPeriod> {
  showDateModal: boolean;
  /** The owner flips its flag. */
  setDateModalVisibility: () => void;
  /** "localSearch": the period is for one car. */
  flag?: 'localSearch';
  listingUUID?: string;
  /** The car's free days from today on, in order. */
  availableDates?: readonly string[];
  /** Translation key of the button for one car's period. */
  btnText?: string;
  /** The confirmed period as instants; two nulls for none. */
  callBack?: (instants: { startDate: string | null; endDate: string | null }) => void;
  setStartDay?: (day: string | null) => void;
  setEndDay?: (day: string | null) => void;
  setStartTime?: (time: string | null) => void;
  setEndTime?: (time: string | null) => void;
}

/** Days and times of a booking, for a search over all cars or for one car. */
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

function Picker(props: GuestDateTimePickerProps) {
  const { flag, listingUUID, availableDates, setDateModalVisibility } = props;
  const isLocal = flag === 'localSearch';
  const { top, bottom } = useSafeAreaInsets();
  const { startDate = null, endDate = null, startTime = null, endTime = null } = props;
  const choice = usePeriodChoice(
    { startDate, endDate, startTime, endTime },
    isLocal ? (listingUUID ?? '') : undefined,
  );
  const { period, limits, isComplete } = choice;
  const isBegun = period.startDate !== null;

  const confirm = () => {
    props.setStartDay?.(period.startDate);
    props.setEndDay?.(period.endDate);
    props.setStartTime?.(period.startTime);
    props.setEndTime?.(period.endTime);
    const instants = instantsOf(period);
    props.callBack?.({
      startDate: instants?.requestStartAt ?? null,
      endDate: instants?.requestEndAt ?? null,
    });
    if (instants) logEvent({ key: 'bookingPeriod_selected' }, ['leanplum', 'appsflyer']);
    setDateModalVisibility();
  };
  const confirmText = isLocal
    ? (props.btnText ?? 'guest_proceed')
    : isBegun
      ? 'show_cars_btn'
      : 'show_all_cars_btn';
  const sliders = [
    ['pickup', 'datemodal_pickup_label', period.startTime],
    ['dropoff', 'datemodal_dropoff_label', period.endTime],
  ] as const;

  return (
    <View style={[DateTimeModalStyles.container, { paddingTop: top, paddingBottom: bottom }]}>
      <HeaderBar
        leftIcon={Images.iconHeaderClose}
        leftAction={setDateModalVisibility}
        rightText="clear_btn"
        rightAction={choice.clear}
        rightActionEnabled={isBegun}
      />
      <ScrollView>
        <View style={DateTimeModalStyles.outputContainer}>
          <PeriodEnd day={period.startDate} time={period.startTime} label="datemodal_start_date_label" />
          <PictureView picture={Images.rightArrow} />
          <PeriodEnd day={period.endDate} time={period.endTime} label="datemodal_end_date_label" />
        </View>
        <AvailabilityCalendar
          startDate={period.startDate}
          endDate={period.endDate}
          today={limits.now.format('YYYY-MM-DD')}
          isTodayOver={!isLocal && isTodayOver(limits)}
          availableDates={isLocal ? (availableDates ?? []) : undefined}
          maxDate={limits.car?.till?.format('YYYY-MM-DD')}
          onChoose={choice.choose}
        />
        <View style={DateTimeModalStyles.timePickerContainer}>
          {sliders.map(([slider, label, time]) => (
            <TimeSlider
              key={slider}
              label={label}
              time={time ?? ''}
              minimumValue={limits.day.start}
              maximumValue={limits.day.end}
              disabled={!isComplete}
              onSlide={(next) => choice.slide(slider, next)}
              onRelease={(next) => choice.release(slider, next)}
            />
          ))}
        </View>
      </ScrollView>
      <View style={DateTimeModalStyles.bottomButton}>
        <FormButton title={confirmText} isValid={isComplete || (!isLocal && !isBegun)} onPress={confirm} />
      </View>
    </View>
  );
}
