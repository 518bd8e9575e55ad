import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';

type Navigation = Pick<
  NavigationProp<Record<string, object | undefined>>,
  'getState' | 'getParent' | 'canGoBack' | 'goBack' | 'dispatch'
>;

/** From a tab, the way back leads out of all tabs, not to the tab before. So this finds the stack around them. */
function stackAround(navigation: Navigation | undefined): Navigation | undefined {
  return navigation?.getState()?.type === 'tab' ? stackAround(navigation.getParent()) : navigation;
}

/**
 * Goes back one screen. From a screen that a link has opened on its own, it goes to the app's first screen. Undefined
 * on the first screen itself.
 */
export function useGoBack(): (() => void) | undefined {
  const stack = stackAround(useNavigation<Navigation>());
  if (stack?.canGoBack()) return () => stack.goBack();
  const { routeNames, routes, index = 0 } = stack?.getState() ?? {};
  const first = routeNames?.[0];
  if (!stack || !first || routes?.[index]?.name === first) return undefined;
  return () => stack.dispatch(StackActions.replace(first));
}
