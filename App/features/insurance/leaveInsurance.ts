import { navigationRef } from 'App/navigation/openRoute';

/** Goes to the app's tabs, from where "back" does not return to the insurance pages. */
export const leaveInsurance = () => navigationRef.resetRoot({ routes: [{ name: 'AppTab' }] });
