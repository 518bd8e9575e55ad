import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';

type Navigation = Pick<
  NavigationProp<Record<string, object | undefined>>,
  'getState' | 'getParent' | 'canGoBack' | 'goBack' | 'dispatch'
>;

/** A tab is left through the stack around the tabs, not to the tab before it. */
function stackAround(navigation: Navigation | undefined): Navigation | undefined {
  return navigation?.getState()?.type === 'tab' ? stackAround(navigation.getParent()) : navigation;
}

/** Goes back one screen, from a screen opened on its own to the first one; undefined where neither leads anywhere. */
export function useGoBack(): (() => void) | undefined {
  const stack = stackAround(useNavigation<Navigation>());
  if (stack?.canGoBack()) return () => stack.goBack();
  const { routeNames, routes, index = 0 } = stack?.getState() ?? {};
  const first = routeNames?.[0];
  if (!stack || !first || routes?.[index]?.name === first) return undefined;
  return () => stack.dispatch(StackActions.replace(first));
}
