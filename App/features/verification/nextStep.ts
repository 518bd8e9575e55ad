import type { RouteName } from 'App/navigation/openRoute';
import type { KycData, KycDocumentEntry, KycDocumentType, KycFlowParams } from './types';

/** In the order in which they are photographed. */
const STEPS = [
  { screen: 'selfie-ic-passport', route: 'OnboardingKycSelfieIcPassport', entry: 'selfieData' },
  { screen: 'ic-passport', route: 'OnboardingKycIcPassport', entry: 'identityData' },
  { screen: 'driver-license', route: 'OnboardingKycLicense', entry: 'licenseData' },
] as const satisfies { screen: KycDocumentType; route: RouteName; entry: keyof KycData }[];

/** `screen` names the step in the analytics too; a step without one is not reported. */
export interface Step {
  route: (typeof STEPS)[number]['route'] | typeof END;
  screen?: KycFlowParams['screen'];
}

const END = 'KycSuccessScreen';

export const isDone = (entry: KycDocumentEntry | null | undefined) =>
  entry?.status === 'pending' || entry?.status === 'approved';

export const isMissing = (document: KycDocumentType, data: KycData) =>
  STEPS.some(({ screen, entry }) => screen === document && !isDone(data[entry]));

const missing = (data: KycData, steps: readonly (typeof STEPS)[number][]) => {
  const step = steps.find(({ entry }) => !isDone(data[entry]));
  return step && { route: step.route, screen: step.screen };
};

export const firstStep = (data: KycData): Required<Step> =>
  missing(data, STEPS) ?? { route: END, screen: 'driver-license' };

/** Documents before this one are not asked for again. */
export function stepAfter(current: KycDocumentType, data: KycData): Step {
  const later = STEPS.slice(STEPS.findIndex(({ screen }) => screen === current) + 1);
  return missing(data, later) ?? { route: END, screen: current === 'ic-passport' ? END : undefined };
}
