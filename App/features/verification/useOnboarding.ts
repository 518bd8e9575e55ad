import { api } from 'App/services/api';
import { useCountry } from 'App/shell/country';
import { openRoute } from 'App/shell/navigation/openRoute';
import { useEffect, useState } from 'react';
import { variantOf } from './manualReview';
import { firstStep } from './nextStep';
import { readState } from './onboardingState';
import { report } from './report';
import type { SkipTo } from './types';
import { useChannel, useKycStatus } from './useKycStatus';

/** Leads to the first step; which one it is depends on the documents, the country and where the member is from. */
export function useOnboarding(skipTo: SkipTo | null) {
  const { code = 'MY' } = useCountry();
  const { member, status, load, isLoading } = useKycStatus();
  const openChannel = useChannel();
  const [asksNationality, askNationality] = useState(false);
  /** What the loaded status does not know yet. */
  const [isManual, setManual] = useState(false);
  const shown = readState(status?.[code]);

  useEffect(() => {
    if (shown.kycType === 'ml-kyc-a') void openChannel();
  }, [shown.kycType]);

  const switchToManual = (reason: 'skip' | 'non-malaysian') => {
    setManual(true);
    api.switchKyc({ reason });
  };

  const start = async (isForeigner: boolean, known = status) => {
    askNationality(false);
    const state = readState(known?.[code]);
    const given = isManual ? 'ml-kyc-c' : state.kycType;
    if (isForeigner && given !== 'ml-kyc-c') switchToManual('non-malaysian');
    const isLive = given === 'ml-kyc-a' && !isForeigner;
    const socket = isLive ? await openChannel() : null;
    const kycType = variantOf({ kycType: isForeigner ? 'ml-kyc-c' : given, socket });
    const { route, screen } = firstStep(state.kycData);
    report('kyc_screen', { screen, type: kycType, foreigner: isForeigner });
    openRoute(route, { ...state, screen, kycType, isForeigner, socket, skipTo });
  };

  const verify = async () => {
    if (!member) return void load();
    const known = status ?? (await load());
    if (member.country) void start(member.country !== code, known);
    else askNationality(true);
  };

  const leaveForLater = () => switchToManual('skip');
  return { ...shown, isLoading, asksNationality, verify, start, leaveForLater };
}
