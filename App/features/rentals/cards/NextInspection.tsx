import { useT } from 'App/base/translations/Translator';
import { initSupportChat } from 'App/context/supportChat';
import { sayReason } from 'App/domain/booking/reasonTables';
import { awaitsHost, pendingOf } from 'App/domain/inspection/inspections';
import { loadScreensAhead, openRoute } from 'App/navigation/openRoute';
import { loadAhead } from 'App/platform/image';
import { logEvent } from 'App/services/analytics';
import type { Booking } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { ErrorAlert } from 'App/ui/pages/Alerts';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

/** What the guest has to know about inspections now, and the button to the next one. */
export function NextInspection({ item }: { item: Booking }) {
  // Each time the bookings were read: what could not be loaded before is tried again.
  useEffect(loadInspections, [item]);
  return (
    <>
      <InspectionNote item={item} />
      <InspectionButton item={item} />
    </>
  );
}

function InspectionNote({ item }: { item: Booking }) {
  const t = useT();
  const note = inspectionNote(item);
  const reason = sayReason(item.reason, t);
  return (
    <ErrorAlert section={note && t(note, { reason })}>
      <AppText caption style={note && styles.issues}>
        <AppText tKey="having_issues" caption />{' '}
        <AppText tKey="contact_us" caption primaryColor underline onPress={() => initSupportChat()} />
      </AppText>
    </ErrorAlert>
  );
}

function InspectionButton({ item }: { item: Booking }) {
  const step = nextInspection(item);
  if (!step) return <CodeButton item={item} />;
  const isReturn = 'isReturn' in step;
  const open = () => {
    if (isReturn) logEvent({ key: 'return_car_started' }, ['leanplum', 'firebase', 'appsflyer']);
    openRoute(step.opens, { item });
  };
  return <Button title={step.title} small secondary={!isReturn} primaryReversed={isReturn} onPress={open} />;
}

/** Shows the code again that the host has to scan, to a guest who has left its page. */
function CodeButton({ item }: { item: Booking }) {
  const inspection = pendingOf(item);
  if (!inspection) return null;
  const open = () => openRoute('CarInspectionQRCodeScreen', { inspection, bookingId: item.id });
  return <Button title="show_qrcode_btn" small secondary onPress={open} />;
}

type Trip = Pick<Booking, 'status' | 'reason' | 'bookingStartAt' | 'bookingEndAt'>;

const stageOf = ({ bookingStartAt, bookingEndAt }: Trip) => {
  if (bookingEndAt) return 'ended';
  return bookingStartAt ? 'driving' : 'before';
};

const NOTES = {
  before: 'booking_inspection_notes',
  driving: 'inspect_before_return',
  ended: undefined,
} as const;

/** A translation key; its text may quote the `reason` for which the host rejected an inspection. */
export function inspectionNote(trip: Trip) {
  if (trip.reason) return 'inspection_reject_reason';
  return awaitsHost(trip) ? 'inspection_awaits_host' : NOTES[stageOf(trip)];
}

const STEPS = {
  before: { title: 'start_driving_btn', opens: 'CarInspectionScreen' },
  driving: { title: 'return_car_btn', opens: 'CarInspectionReturnScreen', isReturn: true },
  ended: undefined,
} as const;

/** The guest's next inspection, with its button. None while the last one waits for the host's answer. */
export function nextInspection(trip: Trip) {
  if (awaitsHost(trip)) return undefined;
  const stage = stageOf(trip);
  if (!trip.reason) return STEPS[stage];
  const { opens } = stage === 'driving' ? STEPS.driving : STEPS.before;
  return { title: 'inspect_car_btn', opens } as const;
}

const INSPECTION_SCREENS = [
  'CarInspectionScreen',
  'CarInspectionReturnScreen',
  'CarInspectionDetailScreen',
  'CarInspectionQRCodeScreen',
] as const;

const INSPECTION_PICTURES = [
  Images.leftArrow,
  Images.iconHeaderClose,
  Images.inspect,
  Images.inspectRef,
  Images.plus,
  Images.odometer,
  Images.downAngleGrey,
  Images.tickCircle,
  Images.warningRed,
];

/** Loads the inspection's pages in advance: beside the car the guest may have no connection. */
function loadInspections(): void {
  loadScreensAhead(INSPECTION_SCREENS);
  loadAhead(INSPECTION_PICTURES.map(({ source }) => source));
}

const styles = StyleSheet.create({ issues: { marginTop: 6 } });
