/*
 * Maps names to drawings from the app's own assets, none of them tinted, so they keep the colours
 * in their files. The two video covers lie in a subfolder.
 */
import type { Picture } from './picture';

/**
 * The exact keys survive the check against `Picture`, so a lookup by an unknown name is a type
 * error.
 */
export const guest = {
  guestHost1: { source: require('../../../Assets/Images/guestHost1.svg') },
  guestHost2: { source: require('../../../Assets/Images/guestHost2.svg') },
  guestHost3: { source: require('../../../Assets/Images/guestHost3.svg') },
  guestMapBackground: { source: require('../../../Assets/Images/guestMapBackground.svg') },
  guestRenterIcon: { source: require('../../../Assets/Images/guestRenterIcon.svg') },
  guestShieldIcon: { source: require('../../../Assets/Images/guestShieldIcon.svg') },
  guestSupportIcon: { source: require('../../../Assets/Images/guestSupportIcon.svg') },
  guestTrackerIcon: { source: require('../../../Assets/Images/guestTrackerIcon.svg') },
  videoBookCover: { source: require('../../../Assets/Images/Videos/videoBookCover.svg') },
  videoHostCover: { source: require('../../../Assets/Images/Videos/videoHostCover.svg') },
} as const satisfies Record<string, Picture>;
