import { Colors } from '../Colors';
import type { Picture } from './picture';

/** What visitors may see before they have opened a second page. All other pictures come later, with `Images` of `./index`. */
export const Images = {
  asean: { source: require('../../../Assets/Images/asean.svg') },
  checked: { source: require('@mdi/svg/svg/check-bold.svg'), tint: Colors.snow },
  delivery: { source: require('@mdi/svg/svg/truck-delivery.svg'), tint: Colors.primary },
  fbError: { source: require('../../../Assets/Images/fbError.svg') },
  hint: { source: require('@mdi/svg/svg/information.svg'), tint: Colors.primary },
  instant: { source: require('@mdi/svg/svg/lightning-bolt.svg'), tint: Colors.primary },
  landingImage: { source: require('../../../Assets/Images/landingImage.svg') },
  leftArrow: { source: require('@mdi/svg/svg/arrow-left.svg'), tint: Colors.darkGreyDark },
  leftArrowWhite: { source: require('@mdi/svg/svg/arrow-left.svg'), tint: Colors.snow },
  loginSignup: { source: require('../../../Assets/Images/loginSignup.svg') },
  map: { source: require('@mdi/svg/svg/map.svg'), tint: Colors.darkGreyDark },
  noCarPlaceholder: { source: require('../../../Assets/Icons/noCarPlaceholder.svg') },
  noInternet: { source: require('../../../Assets/Images/noInternet.svg') },
  ratingEmpty: { source: require('@mdi/svg/svg/star.svg'), tint: Colors.lightGreyDark },
  ratingFill: { source: require('@mdi/svg/svg/star.svg'), tint: Colors.statusWarning },
  superProtection: { source: require('@mdi/svg/svg/shield-check.svg'), tint: Colors.primary },
  tickCircle: { source: require('@mdi/svg/svg/check-circle.svg'), tint: Colors.green },
  videoPlayButton: { source: require('../../../Assets/Images/videoPlayButton.svg') },
  videoStoryCover: { source: require('../../../Assets/Images/Videos/videoStoryCover.svg') },
  warningIconWhite: { source: require('@mdi/svg/svg/alert-circle.svg'), tint: Colors.snow },
  withDriver: { source: require('@mdi/svg/svg/steering.svg'), tint: Colors.primary },
  missingPhoto: { source: require('@mdi/svg/svg/image-off-outline.svg'), tint: Colors.lightGreyDarker },
} as const satisfies Record<string, Picture>;
