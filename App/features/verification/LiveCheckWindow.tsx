import { useT } from 'App/base/translations/Translator';
import { Modal } from 'App/ui/windows/Modal';
import { StyleSheet } from 'react-native';
import type { LiveCheck } from './liveCheck';
import { RejectionView } from './RejectionView';
import type { KycDocumentType } from './types';
import { WaitingView } from './WaitingView';

interface LiveCheckWindowProps {
  document: KycDocumentType;
  check: LiveCheck;
  onSkip: () => void;
  onResubmit: () => void;
}

/** Covers the step while its photo is being checked: "back" can't leave the wait, and takes a new photo after a rejection. */
export function LiveCheckWindow({ document, check, onSkip, onResubmit }: LiveCheckWindowProps) {
  const { phase, secondsLeft, reasons } = check;
  const isRejected = phase === 'rejected';
  const label = useT()(isRejected ? 'kyc_document_rejected' : 'kyc_verify_your_documents');
  return (
    <Modal
      visible={isRejected || phase === 'waiting'}
      hideModal={isRejected ? onResubmit : undefined}
      label={label}
      panelStyle={styles.page}
    >
      {isRejected ? (
        <RejectionView document={document} reasons={reasons} onResubmit={onResubmit} />
      ) : (
        <WaitingView secondsLeft={secondsLeft} onSkip={onSkip} />
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
