import type { Booking } from 'App/services/records';
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import type { Inspection } from './useInspection';
import { useWizard } from './useWizard';

const navigation = {
  isFocused: () => true,
  addListener: () => () => {},
  getState: () => ({ type: 'stack' }),
  canGoBack: () => true,
} as unknown as NavigationProp<ParamListBase>;
const Page = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={navigation}>{children}</NavigationContext>
);

test('a position that is found late shows the guidelines again, but not to a guest who is handing in', () => {
  const inspection = { change: () => {} } as unknown as Inspection;
  const ignore = () => {};
  const { result } = renderHook(
    () =>
      useWizard({
        ...{ item: { id: 7 } as Booking, type: 'start', inspection },
        ...{ failure: '', onHandedIn: ignore, goOn: ignore },
      }),
    { wrapper: Page },
  );
  const isGuidedAfterFix = () => {
    act(() => result.current.begin());
    act(() => result.current.setPosition({ lat: 3.139, lng: 101.6869 }));
    return result.current.isGuided;
  };
  expect(isGuidedAfterFix()).toBe(true);
  for (const _ of ['damages', 'mileage', 'question']) act(() => result.current.next());
  expect(result.current.isConfirming).toBe(true);
  expect(isGuidedAfterFix()).toBe(false);
});
