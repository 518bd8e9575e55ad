import type { Clock } from './clock';

/** What a person would find in their text messages and mails. */
export interface SentMessage {
  to: string;
  kind: 'code' | 'reset-link' | 'magic-link';
  code?: string;
  token?: string;
  uid?: string;
}

/** All that the areas share. Everything else belongs to one area, which keeps it by `stateOf`. */
export interface World {
  readonly clock: Clock;
  readonly outbox: SentMessage[];
  /** Sends an event to every phone and browser on which the member with this uuid has the app open. */
  emit(uuid: string, event: string, payload: unknown): void;
  /**
   * Lets something happen by itself after a while: `world.later(10_000, () => approve(document))`. These are real
   * milliseconds, but turning the clock past them makes it happen at once. A reset of the world calls it off.
   */
  later(milliseconds: number, act: () => void): void;
  /** What the areas keep: only `stateOf` reads it. */
  readonly states: Map<object, unknown>;
}

/**
 * The records of one area. They are made when somebody first asks for them, and again after each reset of the world:
 * `export const cars = stateOf((): Car[] => [])`, then `cars(world).push(car)`.
 */
export const stateOf =
  <T>(create: (world: World) => T) =>
  (world: World): T => {
    if (!world.states.has(create)) world.states.set(create, create(world));
    return world.states.get(create) as T;
  };
