/*
 * Maps names to untinted drawings from the app's own assets, one for each entry; the type check at
 * the end holds every entry to the shape of a `Picture` while keeping its exact name.
 */
import type { Picture } from './picture';

export const homeTiles = {
  guestHomeMenu: { source: require('../../../Assets/Images/guestHomeMenu.svg') },
  hostHomeMenu: { source: require('../../../Assets/Images/hostHomeMenu.svg') },
  homeMenuPromos: { source: require('../../../Assets/Images/homeMenuPromos.svg') },
  wheelMateHomeMenu: { source: require('../../../Assets/Images/wheelMateHomeMenu.svg') },
  insuranceHomeMenu: { source: require('../../../Assets/Images/insuranceHomeMenu.svg') },
  comingSoonHomeMenu: { source: require('../../../Assets/Images/comingSoonHomeMenu.svg') },
} as const satisfies Record<string, Picture>;
