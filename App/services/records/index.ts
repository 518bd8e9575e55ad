/**
 * The records that the back end's services answer with, as far as the app reads them: each has one shape, and its type
 * follows from it. The local back end is typed with them too. Date-times are ISO 8601 texts unless a member says
 * otherwise. What only a few screens need (insurance, chauffeur) is imported from its own file.
 */
export * from './bookings';
export * from './cars';
export * from './common';
export * from './home';
export * from './inspections';
export * from './kyc';
export * from './member';
export * from './payments';
export * from './payouts';
export * from './places';
export * from './prices';
export * from './profile';
export * from './promos';
export * from './settings';
