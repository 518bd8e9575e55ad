import { followScreens } from 'App/platform/screenHistory';
import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from './openRoute';

type State = NavigationState | PartialState<NavigationState>;

const sum = (numbers: number[]) => numbers.reduce((total, next) => total + next, 0);

/** How often one can go back from here: through the tabs visited before, and the screens below the one in view. */
function countStepsBack(state: State | undefined): number {
  if (!state) return 0;
  const index = state.index ?? state.routes.length - 1;
  if (state.type === 'tab')
    return (state.history?.length ?? 1) - 1 + countStepsBack(state.routes[index]?.state);
  return index + sum(state.routes.slice(0, index + 1).map((route) => countStepsBack(route.state)));
}

/** Lets the browser's back and forward buttons move through the screens. Answers with the function that ends it. */
export const followBrowserButtons = () =>
  followScreens({
    depth: () => countStepsBack(navigationRef.getRootState()),
    goBack: () => navigationRef.canGoBack() && navigationRef.goBack(),
    state: () => navigationRef.getRootState(),
    restore: (state) => navigationRef.resetRoot(state),
    onChange: (listener) => navigationRef.addListener('state', listener),
  });
