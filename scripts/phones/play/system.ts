/*
 * Answers what React Native asks of the system itself: facts about the device, screen sizes,
 * settings, links and error reports. Most answers are fixed; the platform's facts and the screen's
 * measures depend on `phone.os`. Errors that the app hands over go to `phone.report`, while opened
 * links and leaving the app are only noted. Microtasks run through `phone.enter`, so that their
 * errors are reported too and none runs after a stop.
 */
import { playAnimations } from './animations';
import type { NativeModule } from './modules';
import { INSETS, type Phone, SCREEN } from './phone';

const FACTS = {
  android: { Version: 34, Release: '14', Brand: 'google', Manufacturer: 'Google', Model: 'Pixel 7' },
  ios: { osVersion: '17.4', systemName: 'iOS', interfaceIdiom: 'phone' },
};
const REACT_NATIVE = { isTesting: false, reactNativeVersion: { major: 0, minor: 86, patch: 3 } };

/** Android measures its screen in pixels, iOS in points. */
function measureScreen({ os }: Phone) {
  // The two systems also differ in the names of the keys. With a screen of 390 x 844 at scale 3,
  // iOS gets those numbers as they are, and Android gets 1170 x 2532 under the `PhysicalPixels`
  // keys.
  const { width, height, scale, fontScale } = SCREEN;
  if (os === 'ios') return { window: SCREEN, screen: SCREEN };
  const pixels = { width: width * scale, height: height * scale, scale, fontScale };
  return { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
}

interface AppError {
  message: string;
  stack: { methodName: string; lineNumber: number; column: number }[];
  componentStack?: string;
}

/**
 * Keeps a report short: the first line of the message, up to eight calls, and up to eight lines of
 * the component stack. `slice(1, 9)` skips that stack's first line; without a component stack it
 * adds nothing.
 */
const writeError = ({ message, stack, componentStack = '' }: AppError) =>
  [
    message.trim().split('\n')[0],
    ...stack.slice(0, 8).map((call) => `    in ${call.methodName} (${call.lineNumber}:${call.column})`),
    ...componentStack.split('\n').slice(1, 9),
  ].join('\n');

/** The parts of a phone that React Native itself talks to. */
export function playSystem(phone: Phone): Record<string, NativeModule> {
  // Registered below under both `IntentAndroid` and `LinkingManager`, so a change here holds for
  // both systems. Any address counts as one that can be opened, and opening it leaves just a note.
  const links = {
    getInitialURL: async () => null,
    canOpenURL: async () => true,
    openURL: async (address: string) => phone.note(`opens ${address}`),
  };
  // The same answer under two method names, since this object stands for both `AccessibilityInfo`
  // and `AccessibilityManager`.
  const accessibility = {
    isReduceMotionEnabled: (answer: (isOn: boolean) => void) => answer(false),
    getCurrentReduceMotionState: (answer: (isOn: boolean) => void) => answer(false),
  };
  return {
    PlatformConstants: { getConstants: () => ({ ...REACT_NATIVE, ...FACTS[phone.os] }) },
    DeviceInfo: { getConstants: () => ({ Dimensions: measureScreen(phone) }) },
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///app/main.jsbundle' }) },
    I18nManager: { getConstants: () => ({ isRTL: false }) },
    StatusBarManager: { getConstants: () => ({ HEIGHT: INSETS.top }) },
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    Appearance: { getColorScheme: () => 'light' },
    ExceptionsManager: { reportException: (error: AppError) => phone.report(writeError(error)) },
    NativeMicrotasksCxx: { queueMicrotask: (task: () => void) => queueMicrotask(() => phone.enter(task)) },
    NativeReactNativeFeatureFlagsCxx: {},
    DeviceEventManager: { invokeDefaultBackPressHandler: () => phone.note('leaves the app') },
    KeyboardObserver: {},
    ModalManager: {},
    SoundManager: {},
    AccessibilityInfo: accessibility,
    AccessibilityManager: accessibility,
    IntentAndroid: links,
    LinkingManager: links,
    NativeAnimatedModule: playAnimations(phone),
    NativeAnimatedTurboModule: playAnimations(phone),
  };
}
