/*
 * Builds one played phone: a shared `Phone` object, the parts that act on it, and an engine that
 * runs the app's bundle against them. The app reaches the parts through the globals given to the
 * engine. What happens on the phone goes back through `phone.enter`, by way of timers, view events
 * or modules that the app has registered as callable. Each drawn tree sets off the reactions and a
 * search for broken texts. The bundle has to run before the app is asked to draw.
 */
import { controls } from '../../../App/base/translations/en/controls';
import { playDevice } from './device';
import { playDialogs } from './dialogs';
import { createEngine, runBundle } from './engine';
import { playExpo, playExpoModules } from './expo';
import { type NativeModule, offerModules, playCore, playModule } from './modules';
import { playNetwork } from './network';
import { readPackages } from './packages';
import { hasText } from './page';
import type { Phone } from './phone';
import { playPhotos } from './photos';
import { playReactions } from './reactions';
import { type Memory, playStorage } from './storage';
import { playSystem } from './system';
import { playViews } from './views';
import { playWindows } from './windows';

type Options = Pick<Phone, 'os' | 'report' | 'note'> & {
  /** A file with the app's code. */
  bundle: string;
  /** What the app knows of itself: `app.config.js`. */
  manifest: object;
  /**
   * Storage and photos write straight into these maps, so a second start with the same object
   * finds what the first one left.
   */
  memory: Memory;
};

/** What nobody should ever read. */
const BROKEN_TEXTS = ['Invalid Date', controls.load_failure_title];

type Methods = Record<string, (...values: unknown[]) => void>;

/** A phone that opens the app. Nothing is drawn or laid out, but all that the app asks of a phone is there. */
export function startPhone({ os, bundle, manifest, memory, report, note }: Options) {
  let isOn = true;
  /** What the phone calls in the app. */
  const listeners = new Map<string, () => Methods>();
  // The module is looked up when the call is made, not before. A module or method that the app has
  // not registered is passed over without a report.
  const call = (module: string, method: string, ...values: unknown[]) =>
    phone.enter(() => {
      const methods = listeners.get(module)?.();
      methods?.[method]?.(...values);
    });
  const phone: Phone = {
    os,
    isInFront: true,
    report,
    note,
    // Once the phone is stopped, tasks are dropped here. An error thrown by a task becomes a
    // report, with its stack where it has one, and does not reach the caller.
    enter: (task) => {
      try {
        if (isOn) task();
      } catch (error) {
        report(error instanceof Object && 'stack' in error ? String(error.stack) : String(error));
      }
    },
    // Timers are not cancelled by `stop`: they still fire, but `enter` then drops their task.
    later: (task, milliseconds = 1) => void setTimeout(() => phone.enter(task), milliseconds),
    tell: (event, ...values) => call('RCTDeviceEventEmitter', 'emit', event, ...values),
  };

  const packages = readPackages(os);
  const dialogs = playDialogs(phone);
  const windows = playWindows(phone);
  const photos = playPhotos(phone, windows, memory);
  // `react` is declared only below, as it needs these views. That works because `completeRoot`
  // calls this back through a timer, after `startPhone` has set it.
  const views = playViews(phone, () => {
    react();
    for (const text of BROKEN_TEXTS) if (hasText(views.tree(), text)) report(`The page says "${text}".`);
  });
  const react = playReactions(phone, views, windows);

  const core: Record<string, NativeModule> = {
    ...playSystem(phone),
    ...playNetwork(phone, photos.readFile),
    ...dialogs.modules,
    NativeDOMCxx: views.dom,
  };
  const played: Record<string, NativeModule> = {
    ...playDevice(phone),
    ...playStorage(phone, memory),
    ...playExpoModules(phone, manifest),
    ...photos.modules,
  };
  // A name in `core` wins over the same name in `played`. A name in neither still goes to
  // `playModule`, with an empty object and the packages' code.
  const engine = createEngine(phone, {
    nativeModuleProxy: offerModules((name) =>
      core[name] ? playCore(core[name]) : playModule(phone, packages, name, played[name] ?? {}),
    ),
    expo: playExpo(phone, packages, played),
    nativeFabricUIManager: playCore(views.manager),
    RN$registerCallableModule: (name: string, module: () => Methods) => void listeners.set(name, module),
  });
  phone.enter(() => runBundle(engine, bundle));
  // Until the bundle has registered AppRegistry, this call would do nothing and say nothing.
  call('AppRegistry', 'runApplication', 'main', { rootTag: 1, initialProps: {}, fabric: true });

  const stop = () => {
    isOn = false;
  };
  return { phone, views, windows, dialogs, stop };
}
