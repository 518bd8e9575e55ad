import { type NavigationProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';

/** Takes this very screen away, also from below others that were opened meanwhile. */
export function useLeave(): () => void {
  const navigation = useNavigation<NavigationProp<Record<string, object | undefined>>>();
  const { key: source } = useRoute();
  return () => navigation.dispatch(({ key: target }) => ({ ...StackActions.pop(), source, target }));
}
