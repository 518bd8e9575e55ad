/*
 * Table of the pictures that go with testimonials, spread into the common lookup by the index of
 * this folder. None is tinted.
 */
import type { Picture } from './picture';

/**
 * The last three files lie one folder higher than the others, so the path does not follow from the
 * key. Each path is written out because the bundler resolves `require` at build time and needs a
 * literal string.
 */
export const testimonials = {
  aina: { source: require('../../../Assets/Images/Reviews/aina.svg') },
  farhan: { source: require('../../../Assets/Images/Reviews/farhan.svg') },
  jiahui: { source: require('../../../Assets/Images/Reviews/jiahui.svg') },
  priya: { source: require('../../../Assets/Images/Reviews/priya.svg') },
  hakim: { source: require('../../../Assets/Images/Reviews/hakim.svg') },
  melissa: { source: require('../../../Assets/Images/Reviews/melissa.svg') },
  weijie: { source: require('../../../Assets/Images/Reviews/weijie.svg') },
  nurul: { source: require('../../../Assets/Images/Reviews/nurul.svg') },
  kavitha: { source: require('../../../Assets/Images/Reviews/kavitha.svg') },
  azlan: { source: require('../../../Assets/Images/Reviews/azlan.svg') },
  daniel: { source: require('../../../Assets/Images/Reviews/daniel.svg') },
  suraya: { source: require('../../../Assets/Images/Reviews/suraya.svg') },
  dewi: { source: require('../../../Assets/Images/dewi.svg') },
  rizky: { source: require('../../../Assets/Images/rizky.svg') },
  wayan: { source: require('../../../Assets/Images/wayan.svg') },
} as const satisfies Record<string, Picture>;
