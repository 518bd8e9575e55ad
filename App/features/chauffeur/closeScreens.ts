import { navigationRef } from 'App/navigation/openRoute';
import { StackActions } from '@react-navigation/native';

/** Closes the screen in view, and those below it, until so many are gone. */
export function closeScreens(count: number): void {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.pop(count));
}
