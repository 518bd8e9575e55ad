/*
 * Shows a dialog naming the service whose address is missing; confirming and closing it both just
 * call `hide`.
 */
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import type { ServiceKind } from '../services/DeliveryPickupServices';

/** Malaysia: a chosen service still needs its address. */
export function AddressReminder({ kind, hide }: { kind: ServiceKind | undefined; hide: () => void }) {
  // Also built while `kind` is undefined, when the dialog is not visible.
  const text = `checkout_${kind}_address_missing`;
  return (
    <ConfirmDialog
      visible={kind !== undefined}
      title={text}
      subtitle={`${text}_hint`}
      onConfirmation={hide}
      hideModal={hide}
    />
  );
}
