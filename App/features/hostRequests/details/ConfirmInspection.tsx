/*
 * Gives the host a button that opens a QR scanner, and turns the scanned code into a visit to the
 * inspection screen for this booking. Nothing is confirmed here: the host answers on the screen
 * that opens.
 */
import { useT } from 'App/base/translations/Translator';
import { isHostOf } from 'App/features/inspection/isHostOf';
import type { Reservation } from 'App/services/records';
import { openRoute } from 'App/shell/navigation/openRoute';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/Button';
import { useState } from 'react';
import { QrScannerModal } from '../QrScannerModal';

/** The guest shows a code, which leads to their photos of the car. */
export function ConfirmInspection({ reservation }: { reservation: Reservation }) {
  const t = useT();
  const isHost = useAppSelector(({ user }) => isHostOf(reservation, user.info));
  const [isScanning, setScanning] = useState(false);
  // Must stay below the hooks, which have to run in the same order on each render.
  if (!isHost) return null;
  // Closes the scanner before leaving the page. A code without a colon leaves the id undefined,
  // and the inspection screen then shows its not-found text.
  const openInspection = (_type: string, code: string) => {
    setScanning(false);
    // "car_inspection:42"
    const [, bookingInspectionId] = code.split(':');
    openRoute('CarInspectionDetailScreen', {
      booking: reservation,
      bookingInspectionId,
      title: t('car_inspection_header'),
    });
  };
  return (
    <>
      <Button title="confirm_inspection_btn" onPress={() => setScanning(true)} />
      <QrScannerModal
        visible={isScanning}
        onRequestClose={() => setScanning(false)}
        onCodeScanned={openInspection}
      />
    </>
  );
}
