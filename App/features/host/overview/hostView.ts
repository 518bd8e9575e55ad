import type { MyCarsSliceState } from 'App/state/myCars';

type HostView = 'reservations' | 'waiting' | 'failed' | 'introduction';

/**
 * What the host tab shows. `isKnown`: the cars were loaded before, and a member without one need not see a spinner at
 * each visit. Members whose cars did not come must not be taken for one.
 */
export function hostView(
  { list, fetching, error }: Pick<MyCarsSliceState, 'list' | 'fetching' | 'error'>,
  isKnown: boolean,
): HostView {
  if (list.length > 0) return 'reservations';
  if (fetching !== false && (error || !isKnown)) return 'waiting';
  return error ? 'failed' : 'introduction';
}
