import { t } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { openRoute } from 'App/navigation/openRoute';
import { useIsHere } from 'App/requests/useIsHere';
import { api } from 'App/services/api';
import type { CommonKycStatus, CountryKyc } from 'App/services/records';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useState } from 'react';
import { variantOf } from './manualReview';
import { firstStep } from './nextStep';
import { report } from './report';
import type { KycDocumentType, KycFlowParams, SkipTo } from './types';
import { useChannel } from './useChannel';
import { useDocumentPhotos } from './useDocumentPhotos';
import { useKycStatus } from './useKycStatus';

/** Opens the first step, which depends on the documents, the country and where the member is from. */
export function useOnboarding(skipTo: SkipTo | null) {
  const { code = 'MY' } = useCountry();
  const { unsent, warnOfUnsent } = useDocumentPhotos('onboarding');
  const photosBeingSent = Object.values(unsent).filter(({ sending }) => sending).length;
  const { status, readNow, ...kyc } = useKycStatus(photosBeingSent);
  const openChannel = useChannel();
  const isHere = useIsHere();
  const [isStarting, setStarting] = useState(false);
  const [asksNationality, askNationality] = useState(false);
  /** This screen has just asked for people to review the documents, and the loaded status does not say so yet. */
  const [isManual, setManual] = useState(false);
  const shown = readState(status?.[code]);

  useEffect(() => {
    if (shown.kycType === 'ml-kyc-a') void openChannel();
  }, [shown.kycType]);

  const switchToManual = (reason: 'skip' | 'non-malaysian') => {
    setManual(true);
    api.switchKyc({ reason });
  };

  const openFirstStep = async (isForeigner: boolean, known: CommonKycStatus | null) => {
    const state = readState(known?.[code]);
    const variant = isManual ? 'ml-kyc-c' : state.kycType;
    if (isForeigner && variant !== 'ml-kyc-c') switchToManual('non-malaysian');
    const isLive = variant === 'ml-kyc-a' && !isForeigner;
    const socket = isLive ? await openChannel() : null;
    if (!isHere()) return;
    const kycType = variantOf({ kycType: isForeigner ? 'ml-kyc-c' : variant, socket });
    const { route, screen } = firstStep(state.kycData);
    report('kyc_screen', { screen, type: kycType, foreigner: isForeigner });
    openRoute(route, { ...state, screen, kycType, isForeigner, socket, skipTo });
  };

  /** Shows a spinner in place of the button while the job runs. */
  const whileStarting = async (job: () => Promise<void>) => {
    setStarting(true);
    await job();
    setStarting(false);
  };

  const verify = () =>
    whileStarting(async () => {
      const known = await readNow();
      if (!isHere()) return;
      // Without the status the member would be asked for documents that are approved.
      if (!known) return showFlashMessage(t('network_error'), 'danger');
      const { member, status } = known;
      if (member.country) await openFirstStep(member.country !== code, status);
      else askNationality(true);
    });

  const start = (isForeigner: boolean) => {
    askNationality(false);
    return whileStarting(() => openFirstStep(isForeigner, status));
  };

  const leaveForLater = () => {
    switchToManual('skip');
    warnOfUnsent();
  };
  return { ...shown, ...kyc, unsent, isStarting, asksNationality, verify, start, leaveForLater };
}

/** Without an answer it is assumed that people review the documents ("ml-kyc-c"). */
function readState(answer: CountryKyc | undefined): Pick<KycFlowParams, 'kycStatus' | 'kycData' | 'kycType'> {
  const entryOf = (wanted: KycDocumentType) => answer?.kyc.findLast(({ type }) => type === wanted) ?? null;
  return {
    kycStatus: answer?.kycStatus ?? null,
    kycType: answer?.mlKycVariant ?? 'ml-kyc-c',
    kycData: {
      selfieData: entryOf('selfie-ic-passport'),
      identityData: entryOf('ic-passport'),
      licenseData: entryOf('driver-license'),
    },
  };
}
