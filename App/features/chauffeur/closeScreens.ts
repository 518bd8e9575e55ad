import { navigationRef } from 'App/navigation/openRoute';
import { StackActions } from '@react-navigation/native';

/** Closes that many screens, the one in view first. */
export function closeScreens(count: number): void {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.pop(count));
}
