/*
 * Table of the tab bar icons, two for each tab. The plain key holds the outlined drawing in grey,
 * and the key ending in `Active` holds the filled one in the primary colour.
 */
import { Colors } from '../Colors';
import type { Picture } from './picture';

/**
 * A new tab needs both keys, as shape and colour change together between the two states.
 */
export const tabBar = {
  iconNavExplore: { source: require('@mdi/svg/svg/compass-outline.svg'), tint: Colors.darkGreyLight },
  iconNavExploreActive: { source: require('@mdi/svg/svg/compass.svg'), tint: Colors.primary },
  iconNavCars: { source: require('@mdi/svg/svg/car-outline.svg'), tint: Colors.darkGreyLight },
  iconNavCarsActive: { source: require('@mdi/svg/svg/car.svg'), tint: Colors.primary },
  iconNavRent: { source: require('@mdi/svg/svg/calendar-check-outline.svg'), tint: Colors.darkGreyLight },
  iconNavRentActive: { source: require('@mdi/svg/svg/calendar-check.svg'), tint: Colors.primary },
  iconNavProfile: { source: require('@mdi/svg/svg/account-circle-outline.svg'), tint: Colors.darkGreyLight },
  iconNavProfileActive: { source: require('@mdi/svg/svg/account-circle.svg'), tint: Colors.primary },
} as const satisfies Record<string, Picture>;
