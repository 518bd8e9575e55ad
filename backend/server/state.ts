import type { World } from './world';

/**
 * What one area keeps for itself, made anew with each reset:
 * `const wallets = stateOf(() => new Map<string, number>())`, then `wallets(world).get(me.user.uuid)`.
 */
export const stateOf =
  <T>(create: (world: World) => T) =>
  (world: World): T =>
    world.areaState(create, () => create(world));
