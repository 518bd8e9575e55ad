import { navigationRef } from 'App/navigation/openRoute';
import { tokenInUse } from 'App/services/session';
import type { RootState } from 'App/state';
import type { AnyAction } from 'App/state/kit';
import SettingActions from 'App/state/setting';
import UserActions from 'App/state/user';
import type { NavigationState } from '@react-navigation/native';
import { useMemo, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { distrustStoredState, pickIrreplaceable } from './persistence';
import { restore } from './restore';

/**
 * For screens that can't be drawn, as the data in the store may be the cause. `drawAnew` empties the store but for what
 * can't be replaced, and draws all screens again where they were, so that they ask for their data anew.
 */
export function useDrawAnew() {
  const store = useStore<RootState, AnyAction>();
  const [times, setTimes] = useState(0);
  /** The screens that were open. */
  const open = useRef<NavigationState>(undefined);
  const hasTried = useRef(false);

  const drawing = useMemo(() => {
    function drawAnew() {
      const state = store.getState();
      store.dispatch(restore(pickIrreplaceable(state)));
      store.dispatch(SettingActions.settingHmsAvailable(state.setting.isHmsAvailable));
      store.dispatch(SettingActions.settingRequest());
      if (tokenInUse()) store.dispatch(UserActions.userRequest());
      open.current = navigationRef.getRootState();
      setTimes((before) => before + 1);
    }

    function onFailure() {
      distrustStoredState();
      // Somebody may have typed in the screens that lie over the tabs. There the person presses "try again" themselves.
      const isAtStart = !navigationRef.getRootState()?.index;
      if (hasTried.current || !isAtStart) return;
      hasTried.current = true;
      drawAnew();
    }
    return { drawAnew, onFailure };
  }, []);

  return { drawing, times, open };
}
