import { useT } from 'App/base/translations/Translator';
import { awaitsHost, isHostOf } from 'App/domain/inspection/inspections';
import { openRoute } from 'App/navigation/openRoute';
import type { Reservation } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useState } from 'react';
import { QrScannerModal } from './QrScannerModal';

/**
 * Opens the guest's photos of the car with the code that the guest's phone shows. A guest may also go on without the host:
 * a scanner that is open by then closes and says so.
 */
export function ConfirmInspection({ reservation }: { reservation: Reservation }) {
  const t = useT();
  const isHost = useAppSelector(({ user }) => isHostOf(reservation, user.info));
  const [isScanning, setScanning] = useState(false);
  const isWaiting = awaitsHost(reservation);
  const isTooLate = isScanning && !isWaiting;
  useEffect(() => {
    if (!isTooLate) return;
    setScanning(false);
    showFlashMessage(t('inspection_was_accepted'), 'info');
  }, [isTooLate]);
  if (!isHost || !isWaiting) return null;
  const openInspection = (_type: string, code: string) => {
    setScanning(false);
    // "car_inspection:42"
    const [, bookingInspectionId] = code.split(':');
    openRoute('CarInspectionDetailScreen', {
      booking: reservation,
      bookingInspectionId,
      title: 'car_inspection_header',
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
