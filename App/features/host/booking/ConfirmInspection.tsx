/*
 * Gives the host a button that opens a scanner for the guest's code, as long as the inspection
 * waits for the host. A scanned code closes the scanner and opens the inspection whose id it
 * carries. If the wait ends while the scanner is open, an effect closes it and tells the host.
 */
import { useT } from 'App/base/translations/Translator';
import { awaitsHost, isHostOf } from 'App/domain/inspection/inspections';
import { openRoute } from 'App/navigation/openRoute';
import type { Reservation } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useState } from 'react';
import { QrScannerModal } from '../requests/QrScannerModal';

/** The guest shows a code, which leads to their photos of the car, or goes on without the host. */
export function ConfirmInspection({ reservation }: { reservation: Reservation }) {
  const t = useT();
  const isHost = useAppSelector(({ user }) => isHostOf(reservation, user.info));
  const [isScanning, setScanning] = useState(false);
  const isWaiting = awaitsHost(reservation);
  // When the wait ends, the scanner goes with the button, but `isScanning` would stay true. Unless
  // the effect resets it, the scanner would open by itself if the booking waited again.
  const isLate = isScanning && !isWaiting;
  useEffect(() => {
    if (!isLate) return;
    setScanning(false);
    showFlashMessage(t('inspection_was_accepted'), 'info');
  }, [isLate]);
  if (!isHost || !isWaiting) return null;
  const openInspection = (_type: string, code: string) => {
    // Comes before the page opens: with `isScanning` false, an inspection that is accepted there
    // doesn't set off the message about a late scan.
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
