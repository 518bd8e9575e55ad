import { APP_INFO } from 'App/base/appInfo';
import { compare } from 'App/base/compareVersions';
import { useAppSelector } from 'App/state';
import { useRef } from 'react';

/** Whether the back end no longer serves this version of the app. Once true, it stays true until the app is closed. */
export function useUpdateRequired(): boolean {
  const minimum = useAppSelector(({ setting }) => setting.list?.minimumAppVersion);
  const isRequired = useRef(false);
  isRequired.current ||= compare(minimum, APP_INFO.VERSION, '>');
  return isRequired.current;
}
