/*
 * Table of the insurance pictures, which the index of this folder spreads into the common lookup.
 * No entry has a tint, so the drawings keep their own colours.
 */
import type { Picture } from './picture';

/**
 * `as const satisfies` checks each entry against `Picture` yet keeps the exact keys, from which
 * `ImageKey` is built.
 */
export const insurance = {
  insuranceBanner: { source: require('../../../Assets/Images/Insurance/insuranceBanner.svg') },
  InsuranceWavesPrimary: { source: require('../../../Assets/Images/Insurance/InsuranceWavesPrimary.svg') },
  InsuranceWavesGreen: { source: require('../../../Assets/Images/Insurance/InsuranceWavesGreen.svg') },
  wheelMate: { source: require('../../../Assets/Images/Insurance/wheelMate.svg') },
  cashRebate: { source: require('../../../Assets/Images/Insurance/cashRebate.svg') },
  custodianService: { source: require('../../../Assets/Images/Insurance/custodianService.svg') },
  replacementCar: { source: require('../../../Assets/Images/Insurance/replacementCar.svg') },
  axaLogo: { source: require('../../../Assets/Images/Insurance/axaLogo.svg') },
  allianzLogo: { source: require('../../../Assets/Images/Insurance/allianzLogo.svg') },
} as const satisfies Record<string, Picture>;
