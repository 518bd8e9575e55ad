import type { ErrorBody } from 'App/services/records';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { useState } from 'react';
import { type Offer, reasonOf } from './offer';

/** The member has another car then. Only its button closes it, and leads back to the period. */
export function BookingExistsDialog({ offer, onClose }: { offer: Offer; onClose: () => void }) {
  const [read, setRead] = useState<ErrorBody>();
  const refusal = offer.kind === 'refused' ? offer.refusal : undefined;
  return (
    <ConfirmDialog
      visible={refusal !== undefined && refusal !== read && reasonOf(refusal) === 'booking_exists'}
      title="booking_exists_title"
      subtitle="booking_exists_text"
      titleStyle={{ fontSize: 18 }}
      onConfirmation={() => {
        setRead(refusal);
        onClose();
      }}
    />
  );
}
