import { followScreens } from 'App/platform/screenHistory';
import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from './openRoute';

type State = NavigationState | PartialState<NavigationState>;

const sum = (numbers: number[]) => numbers.reduce((total, next) => total + next, 0);

/** Tabs keep a list of those visited. In a stack each screen below the one in view is a step, with all steps in it. */
export function stepsBack(state: State | undefined): number {
  if (!state) return 0;
  const index = state.index ?? state.routes.length - 1;
  if (state.type === 'tab') return (state.history?.length ?? 1) - 1 + stepsBack(state.routes[index]?.state);
  return index + sum(state.routes.slice(0, index + 1).map((route) => stepsBack(route.state)));
}

/** For the time that the container in view is there: its screens end with it. */
export const followBrowserButtons = () =>
  followScreens({
    depth: () => stepsBack(navigationRef.getRootState()),
    goBack: () => navigationRef.canGoBack() && navigationRef.goBack(),
    state: () => navigationRef.getRootState(),
    restore: (state) => navigationRef.resetRoot(state),
    onChange: (listener) => navigationRef.addListener('state', listener),
  });
