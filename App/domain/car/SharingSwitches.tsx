/*
 * Lets a host set how a car may be booked, with one arrangement of switches for ID and another for
 * the other countries, and adds two dialogs for the caller to open. Nothing here holds state: the
 * switches show `modes` and report each change, so the caller can accept it, refuse it or ask
 * first.
 */
import type { CountryCode } from 'App/services/records';
import { FormSwitchRow } from 'App/ui/forms/FormikSwitchRow';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { StyleSheet, View } from 'react-native';
import type { SharingMode, SharingModes } from './sharing';
import { WarningPopup } from './WarningPopup';

interface SharingSwitchesProps {
  country: CountryCode;
  modes: SharingModes;
  onChange: (mode: SharingMode, value: boolean) => void;
}

/** The host's choices how guests may book the car. */
export function SharingSwitches({ country, modes, onChange }: SharingSwitchesProps) {
  // Offers the switch rows a form's values and setter, backed by the props, so no real form is
  // needed.
  const form = {
    values: modes,
    // The field name arrives as a plain string. The cast holds as long as each formikKey below is
    // a sharing mode.
    setFieldValue: async (mode: string, value: boolean) => onChange(mode as SharingMode, value),
  };
  // Both arrangements use this row, one at the top and the other at the bottom.
  const instant = (
    <FormSwitchRow
      formikProps={form}
      formikKey="isInstant"
      title="enable_instant_booking"
      subtitle="enable_instant_booking_details"
      icon={Images.instant}
    />
  );
  // There are no driver switches here, so delivery depends on no other mode.
  if (country !== 'ID') {
    return (
      <View style={styles.rows}>
        {instant}
        <FormSwitchRow
          formikProps={form}
          formikKey="allowDelivery"
          title="allow_request_for_delivery"
          subtitle="allow_request_for_delivery_details"
          icon={Images.delivery}
        />
        <WarningAlert section="by_allowing_request_for_delivery" />
      </View>
    );
  }
  // Delivery is indented below booking without a driver and can be changed only while that is on.
  // Turning the upper switch off disables the lower one but doesn't reset its value here; that is
  // up to the caller's onChange.
  return (
    <View style={styles.rows}>
      <FormSwitchRow
        formikProps={form}
        formikKey="allowBookingWithoutDriver"
        title="allow_request_without_driver"
        subtitle="allow_request_without_driver_details"
        icon={Images.delivery}
      />
      <View style={styles.inner}>
        <FormSwitchRow
          formikProps={form}
          formikKey="allowDelivery"
          title="allow_request_for_delivery"
          subtitle="allow_request_for_delivery_details"
          disabled={!modes.allowBookingWithoutDriver}
        />
      </View>
      <FormSwitchRow
        formikProps={form}
        formikKey="allowDriver"
        title="allow_request_for_driver"
        subtitle="allow_request_for_driver_details"
        icon={Images.withDriver}
      />
      {instant}
    </View>
  );
}

/** Says that the car must be had with a driver or without one. */
export const NoDriverWarning = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <WarningPopup warningVisible={visible} subtitle="preference_warning" onClosePopup={onClose} />
);

interface DeliveryQuestionProps {
  visible: boolean;
  /** Whether the host wants to deliver the car after all. */
  onAnswer: (allowDelivery: boolean) => void;
  onClose: () => void;
}

/**
 * The title asks about disabling, yet the main button means keeping delivery and answers true; the
 * second button answers false. Hiding the dialog goes to onClose, which carries no answer.
 */
export const DeliveryQuestion = ({ visible, onAnswer, onClose }: DeliveryQuestionProps) => (
  <ConfirmDialog
    visible={visible}
    title="disable_delivery_question"
    subtitle="by_disabling_request_for_delivery"
    btnText="enable_btn"
    onConfirmation={() => onAnswer(true)}
    noBtn
    noBtnText="disable_btn"
    onSecondaryConfirmation={() => onAnswer(false)}
    hideModal={onClose}
  />
);

const styles = StyleSheet.create({
  rows: { gap: Metrics.section },
  inner: { marginLeft: Metrics.section },
});
