/*
 * Holds spacings and sizes, some fixed and some passed through `scale`. All are worked out once,
 * when the module loads, and do not follow a later change of the window.
 */
import { platformKind } from 'App/platform/device';
import { moderateScale, scale, windowSize } from './scale';

const { width, height } = windowSize;

/**
 * In a window 800 wide and 400 high, `width` is 800 but `screenWidth` 400, the shorter side.
 */
export const Metrics = {
  width,
  screenWidth: Math.min(width, height),
  screenHeight: Math.max(width, height),

  quarterSection: 4,
  smallMargin: 5,
  halfSection: scale(8),
  baseMargin: 10,
  marginHorizontal: 10,
  marginLeft: 15,
  section: scale(16),
  doubleBaseMargin: 20,
  space: 24,
  doubleSection: 32,

  header: scale(60),
  navBarHeight: platformKind === 'ios' ? 54 : 44,
  buttonRadius: 4,
  borderRadius: scale(8),

  images: { small: 36, medium: 48 },
} as const;

export { moderateScale, scale };
