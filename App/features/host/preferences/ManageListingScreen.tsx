import { local } from 'App/base/time';
import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { showAlert } from 'App/platform/alert';
import type { AvailabilityRange, HostListing } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { useAppDispatch } from 'App/state';
import MyCarsActions from 'App/state/myCars';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormSwitchRow } from 'App/ui/forms/FormikSwitchRow';
import { InputBoxStyles } from 'App/ui/forms/InputBoxStyles';
import { Divider } from 'App/ui/lists/Divider';
import { HintRow } from 'App/ui/lists/HintRow';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { Modal } from 'App/ui/windows/Modal';
import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { OwnListingParams } from '../params';
import { useChangeListing, useOwnListing } from '../useOwnListing';
import { HostAvailabilityCalendar } from './HostAvailabilityCalendar';
import { NewRange } from './NewRange';
import { SharingSettings } from './SettingsTab';

/** "05 May - 07 May", or one day alone. */
export function rangeLabel({ startDate, endDate }: Pick<AvailabilityRange, 'startDate' | 'endDate'>): string {
  const [first, last] = [startDate, endDate].map((instant) => local(instant).format('DD MMM'));
  return first === last ? `${first}` : `${first} - ${last}`;
}

/** Lists the periods in which a car can be booked. The host adds and removes them. */
export default function ManageListingScreen({ route: { params } }: ScreenProps<OwnListingParams>) {
  const car = useOwnListing(params.uuid);
  return (
    <TitledPage title="preferences_header" subtitle={car?.registrationNo}>
      {car && <Ranges car={car} />}
    </TitledPage>
  );
}

function useRanges({ uuid }: HostListing) {
  const t = useT();
  const dispatch = useAppDispatch();
  const tell = (outcome: Outcome) => {
    if (outcome.kind === 'refused') showAlert(t('error_title'), outcome.refusal.message);
    if (outcome.kind === 'failed') showAlert(t('error_title'), outcome.message ?? t('network_error'));
  };
  return {
    add: async (first: Dayjs, last: Dayjs) => {
      const range = {
        startDate: first.startOf('day').toISOString(),
        endDate: last.endOf('day').toISOString(),
      };
      tell(await dispatch(MyCarsActions.myCarsAddDateRequest({ uuid, ...range })));
    },
    remove: async ({ id }: AvailabilityRange) =>
      tell(await dispatch(MyCarsActions.myCarsDeleteAvailabilityRequest({ uuid, id }))),
  };
}

function Ranges({ car }: { car: HostListing }) {
  const { add, remove } = useRanges(car);
  const [isAdding, setAdding] = useState(false);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <AppText tKey="availability_calendar_title" bold />
      <HostAvailabilityCalendar days={{ offered: car.availableDates, booked: car.bookedDates }} />
      <Divider />
      <AvailableDuring />
      <View style={styles.ranges}>
        {car.availability.map((range) => (
          <AvailabilityRangeChip
            key={range.id}
            date={rangeLabel(range)}
            deleteDate={() => void remove(range)}
          />
        ))}
      </View>
      <FormButton type="secondary" title="add_dates_btn" onPress={() => setAdding(true)} />
      <Divider />
      <OutsideAvailability car={car} />
      <SharingSettings uuid={car.uuid} />
      <Modal visible={isAdding} hideModal={() => setAdding(false)} panelStyle={styles.window}>
        <NewRange
          onClose={() => setAdding(false)}
          onAdd={(first, last) => {
            setAdding(false);
            void add(first, last);
          }}
        />
      </Modal>
    </ScrollView>
  );
}

function AvailableDuring() {
  const [isExplained, setExplained] = useState(false);
  const close = () => setExplained(false);
  return (
    <>
      <HintRow title="i_am_available_during" icon={Images.hint} onHintPress={() => setExplained(true)} />
      <ConfirmDialog
        visible={isExplained}
        title="tips"
        subtitle="tell_guest_available"
        btnText="CLOSE"
        onConfirmation={close}
        hideModal={close}
      />
    </>
  );
}

function AvailabilityRangeChip({ date, deleteDate }: { date: string; deleteDate: () => void }) {
  const t = useT();
  return (
    <Tappable
      accessibilityLabel={`${t('delete_label')} ${date}`}
      onPress={deleteDate}
      style={[InputBoxStyles.wrapper, styles.range]}
    >
      <AppText caption>{date}</AppText>
      <PictureView picture={Images.crossGrey} size={10} />
    </Tappable>
  );
}

function OutsideAvailability({ car }: { car: HostListing }) {
  const changeListing = useChangeListing(car.uuid);
  const setFieldValue = async (_: string, isOn: boolean) => {
    await changeListing({ allowOutAvailability: isOn ? 'true' : 'false' });
  };
  return (
    <FormSwitchRow
      formikProps={{ values: car, setFieldValue }}
      formikKey="allowOutAvailability"
      title="allow_booking_outside_availability"
      subtitle="allow_booking_outside_availability_details"
      icon={Images.calendarGreen}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: Metrics.section, padding: Metrics.section },
  ranges: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  range: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '47%',
    height: 48,
    paddingHorizontal: 12,
    backgroundColor: Colors.snow,
  },
  window: { flex: 1 },
});
