/**
 * The records that the back end's services answer with, as far as the app reads them. The local back end is typed
 * with them too. Date-times are ISO 8601 texts unless a field says otherwise.
 */
export type * from './bookings';
export type * from './cars';
export type * from './common';
export type * from './home';
export type * from './kyc';
export type * from './member';
export type * from './payments';
export type * from './places';
export type * from './settings';
