import { useCountry } from 'App/context/country/CountryServiceProvider';
import { api } from 'App/services/api';
import { useAppDispatch } from 'App/state';
import SettingActions from 'App/state/setting';
import UserActions from 'App/state/user';
import { useEffect, useRef } from 'react';

/** The member's record and the app settings are those of a country: in another one they are asked for anew. */
export function useCountryAnswers(): void {
  const { code } = useCountry();
  const dispatch = useAppDispatch();
  const asked = useRef(api.countryCode());
  useEffect(() => {
    if (!code || code === asked.current) return;
    asked.current = code;
    dispatch(UserActions.userRequest());
    dispatch(SettingActions.settingRequest());
  }, [code]);
}
