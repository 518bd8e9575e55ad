import type { KycDocument, KycDocumentType } from 'App/services/records';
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

export interface KycRequirement {
  type: KycDocumentType;
  icon: 'selfie' | 'icMykad' | 'diversLicense';
  title: string;
  instructions: string[];
  data: null;
}

export interface KycSliceState extends StandardState<undefined, KycDocument[]> {
  requirements: readonly KycRequirement[];
  attachments: KycDocument[] | null;
}

const CLEAR_AND_COMPLETE = [
  'Ensure the document is clearly\n   visible & complete.',
  'Ensure the document is valid.',
];

const requirements: KycRequirement[] = [
  {
    type: 'selfie-ic-passport',
    icon: 'selfie',
    title: 'Selfie Time with IC/Passport',
    instructions: [
      'Ensure your face and the\n   document is clearly visible.',
      'Ensure the document is valid.',
    ],
    data: null,
  },
  {
    type: 'ic-passport',
    icon: 'icMykad',
    title: 'IC/Passport',
    instructions: CLEAR_AND_COMPLETE,
    data: null,
  },
  {
    type: 'driver-license',
    icon: 'diversLicense',
    title: 'Driver License',
    instructions: CLEAR_AND_COMPLETE,
    data: null,
  },
];

const { creators, types: KycTypes } = createActions({
  kycGetRequest: () => ({}),
  kycGetSuccess: (payload: KycDocument[]) => ({ payload }),
  kycFailure: () => ({}),
});

export const INITIAL_STATE: KycSliceState = { ...STANDARD, requirements, attachments: null };

export const reducer = createReducer(INITIAL_STATE, creators, {
  KYC_GET_REQUEST: () => requested(),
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
