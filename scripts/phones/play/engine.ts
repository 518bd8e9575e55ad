/*
 * Builds the separate global object in which the app's bundle runs, with timers, logging and the
 * few other globals that it gets from Node. `createEngine` has to come first, as `runBundle` runs
 * the code in the context that it returns.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import vm from 'node:vm';
import type { Phone } from './phone';

const LIMITS = path.join(__dirname, '../../phoneLimits.js');
const FRAME = 16;
const LEVELS = ['debug', 'info', 'warn', 'error'];

type Task = (...values: unknown[]) => void;

/**
 * A JavaScript engine without anything of Node's, and without what phones lack. What it answers with is its global object;
 * `parts` are added to it.
 */
export function createEngine(phone: Phone, parts: object): vm.Context {
  // A new context has its own `Array`, `Promise` and `Date`, so the limits take nothing away from
  // Node's. They run before any bundle can look for what is missing.
  const engine = vm.createContext({});
  vm.runInContext(readFileSync(LIMITS, 'utf8'), engine, { filename: LIMITS });
  // Wraps a timer's task so that it runs inside `phone.enter`, with its values passed on.
  const enter =
    (task: Task) =>
    (...values: unknown[]) =>
      phone.enter(() => task(...values));
  return Object.assign(engine, parts, {
    // Phones know timers by numbers.
    setTimeout: (task: Task, delay?: number, ...values: unknown[]) =>
      Number(setTimeout(enter(task), delay, ...values)),
    setInterval: (task: Task, delay?: number, ...values: unknown[]) =>
      Number(setInterval(enter(task), delay, ...values)),
    // Frames are plain timeouts, which is why `clearTimeout` can cancel them.
    requestAnimationFrame: (draw: Task) =>
      Number(
        setTimeout(
          enter(() => draw(performance.now())),
          FRAME,
        ),
      ),
    clearTimeout,
    clearInterval,
    cancelAnimationFrame: clearTimeout,
    btoa,
    atob,
    TextEncoder,
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: (text: string, level: number) => phone.note(`${LEVELS[level]}: ${text}`),
    HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
    RN$Bridgeless: true,
  });
}

export function runBundle(engine: vm.Context, file: string): void {
  vm.runInContext(readFileSync(file, 'utf8'), engine, { filename: path.basename(file) });
}
