import type { AppSettings } from 'App/services/records';
import {
  createActions,
  createReducer,
  failed,
  requested,
  STANDARD,
  type StandardState,
  succeeded,
} from './kit';
import { task } from './tasks';

export interface LocationModalFlags {
  /** Lets the location prompt show on iOS, where it otherwise stays hidden. */
  forceShow: boolean;
  canClose?: boolean;
}

export interface SettingSliceState extends StandardState<unknown, AppSettings> {
  list: AppSettings | null;
  locationModal: LocationModalFlags;
  /** Whether the phone has Huawei's services, and not Google's. */
  isHmsAvailable: boolean;
}

const { creators, types: SettingTypes } = createActions({
  settingRequest: (data?: unknown) => ({ data }),
  settingSuccess: (payload: AppSettings) => ({ payload }),
  settingFailure: () => ({}),
  settingLocationModal: (data: LocationModalFlags) => ({ data }),
  settingHmsAvailable: (data: boolean) => ({ data }),
});

export const INITIAL_STATE: SettingSliceState = {
  ...STANDARD,
  list: null,
  locationModal: { canClose: false, forceShow: false },
  isHmsAvailable: false,
};

export const reducer = createReducer(INITIAL_STATE, creators, {
  SETTING_REQUEST: (_, { data }) => requested(data),
  SETTING_SUCCESS: (_, { payload }) => ({ ...succeeded(payload), list: payload }),
  SETTING_FAILURE: () => failed,
  SETTING_LOCATION_MODAL: (_, { data }) => ({ locationModal: data }),
  SETTING_HMS_AVAILABLE: (_, { data }) => ({ isHmsAvailable: data }),
});

export const tasks = [
  task(creators.settingRequest, {
    serve: 'latest',
    /** A sign-out leaves this slice as it is: if it cancelled the request, `fetching` would stay true for ever. */
    cancelledBy: [],
    call: (api) => api.getSettings(),
    ok: creators.settingSuccess,
    otherwise: creators.settingFailure,
  }),
];

const DEFAULT_BUFFER_MINUTES = 180;
const DEFAULT_TIME_PICKER = { start: '6:00am', end: '11:30pm' };

/** Before any settings have come, lists are empty and times have their defaults. */
export const SettingSelectors = {
  getBrands: ({ list }: SettingSliceState) => list?.brands ?? [],
  getFeaturedBrands: ({ list }: SettingSliceState) =>
    (list?.brands ?? []).filter(({ isFeatured }) => isFeatured),
  getFeature: ({ list }: SettingSliceState, featureType: string) =>
    (list?.features ?? []).filter((feature) => feature.featureType === featureType),
  getInsurance: ({ list }: SettingSliceState) => list?.insurancePackages ?? [],
  getBanks: ({ list }: SettingSliceState) => list?.banksList ?? [],
  getBufferMinutes: ({ list }: SettingSliceState) => list?.bookingBufferMinutes || DEFAULT_BUFFER_MINUTES,
  getBookingTimePicker: ({ list }: SettingSliceState) => list?.bookingTimePicker ?? DEFAULT_TIME_PICKER,
};

export { SettingTypes };
export default creators;
