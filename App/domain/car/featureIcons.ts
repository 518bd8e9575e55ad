import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';

/** By the feature's slug; the back end may know more features than the app has pictures for. */
export const featureIcons: Partial<Record<string, Picture>> = {
  'fuel-p95': Images.petrol,
  'fuel-p97': Images.petrol97,
  'fuel-d': Images.diesel,
  'fuel-hybrid': Images.hybrid,
  'fuel-electric': Images.electronic,
  'seat-6-plus': Images.seater,
  'seat-6': Images.seater,
  'seat-4': Images.seater,
  'seat-2': Images.seater,
  'trans-manual': Images.tranmissionManual,
  'trans-auto': Images.auto,
  'dr-4w': Images.fourWd,
  'dr-2w': Images.twoWd,
  'card-tng': Images.tng,
  'card-smarttag': Images.tag,
  'connect-bt': Images.bluetooth,
  'connect-aux': Images.aux,
  'loc-gps': Images.gps,
  'child-seat': Images.child,
  'pet-fr': Images.pet,
  'no-smoking': Images.smoking,
};
