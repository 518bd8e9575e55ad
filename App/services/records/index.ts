/**
 * The records that the back end's services answer with, as far as the app reads them. Each has one shape, from which its
 * type follows; the local back end uses the same types. Date-times are ISO 8601 texts unless a member says otherwise.
 * Records that only a few screens need (insurance, chauffeur) are imported from their own files.
 */

export * from './account';
export * from './car';
export * from './common';
export * from './home';
export * from './inspection';
export * from './payments';
export * from './payouts';
export * from './place';
export * from './prices';
export * from './profile';
export * from './promos';
export * from './rentals';
export * from './settings';
export * from './verification';
export * from './wallet';
