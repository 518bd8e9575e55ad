/*
 * Joins the slices into one description of the store: their reducers become one table, from which
 * the type of the whole state is derived, and their tasks become one flat list of rows. The
 * dispatch types are read from those same rows, so what a dispatched request answers with follows
 * from the row that serves it. A new slice has to be entered in `reducers` and, if it has tasks,
 * in `served` as well.
 */
import type { Outcome } from 'App/services/refusal';
import { useDispatch, useSelector } from 'react-redux';
import * as auth from './auth';
import * as badge from './badge';
import * as bookmark from './bookmark';
import * as car from './car';
import type { AnyAction } from './kit';
import * as kyc from './kyc';
import * as listing from './listing';
import * as listingReservation from './listingReservation';
import * as location from './location';
import * as myCars from './myCars';
import * as otp from './otp';
import * as payment from './payment';
import * as places from './places';
import * as promo from './promo';
import * as registration from './registration';
import * as rent from './rent';
import * as reservation from './reservation';
import * as setting from './setting';
import type { TaskRow } from './tasks';
import * as user from './user';
import * as userSettings from './userSettings';

export const reducers = {
  registration: registration.reducer,
  auth: auth.reducer,
  otp: otp.reducer,
  user: user.reducer,
  kyc: kyc.reducer,
  userSettings: userSettings.reducer,
  places: places.reducer,
  car: car.reducer,
  setting: setting.reducer,
  myCars: myCars.reducer,
  listing: listing.reducer,
  payment: payment.reducer,
  rent: rent.reducer,
  bookmark: bookmark.reducer,
  reservation: reservation.reducer,
  listingReservation: listingReservation.reducer,
  promo: promo.reducer,
  location: location.reducer,
  badge: badge.reducer,
};

export type SliceName = keyof typeof reducers;
export type RootState = { [Name in SliceName]: ReturnType<(typeof reducers)[Name]> };

/**
 * `location` is left out because it has no tasks.
 */
const served = {
  auth,
  user,
  otp,
  registration,
  kyc,
  userSettings,
  places,
  setting,
  myCars,
  listing,
  bookmark,
  payment,
  car,
  rent,
  reservation,
  listingReservation,
  promo,
  badge,
};

/**
 * Every row is copied with the name of its slice added: the single row of `kyc` comes out with
 * `slice: 'kyc'`.
 */
export const rootTask: readonly TaskRow[] = Object.entries(served).flatMap(([slice, { tasks }]) =>
  (tasks as readonly TaskRow[]).map((row) => ({ ...row, slice })),
);

type Row = (typeof served)[keyof typeof served]['tasks'][number];
/**
 * Picks the row by its action type and takes `T` out of it, the type that the outcome carries.
 */
type OutcomeOf<Type> = Extract<Row, { on: Type }> extends TaskRow<string, infer T> ? Outcome<T> : never;

/** Dispatching a request answers with what became of that very request. */
export type AppDispatch = <A extends AnyAction>(
  action: A,
) => A['type'] extends Row['on'] ? Promise<OutcomeOf<A['type']>> : A;

export const useAppSelector = useSelector.withTypes<RootState>();
/**
 * The cast changes the type only. At run time this is the plain `useDispatch`, so the promise has
 * to come from the store's middleware.
 */
export const useAppDispatch = useDispatch as unknown as () => AppDispatch;
