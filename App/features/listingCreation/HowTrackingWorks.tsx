import { HintRow } from 'App/ui/lists/HintRow';
import { Images } from 'App/ui/theme/images';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { useState } from 'react';

/** A line that opens an explanation of the tracker. */
export function HowTrackingWorks() {
  const [isShown, setShown] = useState(false);
  const close = () => setShown(false);
  return (
    <>
      <HintRow title="how_it_works" icon={Images.hint} onHintPress={() => setShown(true)} />
      <ConfirmDialog
        visible={isShown}
        title="how_it_works"
        content="how_tracking_works"
        btnText="okay_btn"
        onConfirmation={close}
        hideModal={close}
      />
    </>
  );
}
