import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** What hooks on the page listen to: "blur" when another page covers it, "focus" when that page has gone. */
export const pageListeners: Record<string, () => void> = {};

const navigation = {
  isFocused: () => true,
  addListener: (event: string, listener: () => void) => {
    pageListeners[event] = listener;
    return () => delete pageListeners[event];
  },
  getState: () => ({ type: 'stack' }),
  canGoBack: () => true,
} as unknown as NavigationProp<ParamListBase>;

/** Tests draw around a hook or a control what it needs of a page. */
export const PageInView = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={navigation}>{children}</NavigationContext>
);
