/*
 * Fetches the user's KYC documents and keeps them. The request action marks the slice as fetching,
 * the task calls the API, and its answer comes back as the success or the failure action.
 */
import type { KycDocument } from 'App/services/records';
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

export interface KycSliceState extends StandardState<undefined, KycDocument[]> {
  attachments: KycDocument[] | null;
}

const { creators, types: KycTypes } = createActions({
  kycGetRequest: () => ({}),
  kycGetSuccess: (payload: KycDocument[]) => ({ payload }),
  kycFailure: () => ({}),
});

export const INITIAL_STATE: KycSliceState = { ...STANDARD, attachments: null };

export const reducer = createReducer(INITIAL_STATE, creators, {
  KYC_GET_REQUEST: () => requested(),
  // The list is stored twice because the next request or a failure sets `payload` to null, while
  // `attachments` keeps the last good answer.
  KYC_GET_SUCCESS: (_, { payload }) => ({ ...succeeded(payload), attachments: payload }),
  KYC_FAILURE: () => failed,
});

export const tasks = [
  task(creators.kycGetRequest, {
    serve: 'latest',
    call: (api) => api.getKyc(),
    ok: creators.kycGetSuccess,
    otherwise: creators.kycFailure,
  }),
];

export { KycTypes };
export default creators;
