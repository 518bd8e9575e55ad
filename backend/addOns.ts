import type { AddOnPolicy, CountryCode, Id, InsurancePackage, Position } from 'App/services/records';

/** The area that a place lies in; nothing outside the areas served. */
export const areaAt = (_: Position): { id: Id } | undefined => undefined;

/** A driver by the 12 hours, or a delivery by the day. */
export const addOnPrice = (_: string, __: Id | undefined): AddOnPolicy | undefined => undefined;

/** Indonesia; `serviceCharge` is a share of the trip's price in per cent. */
export const insurancePackages: InsurancePackage[] = [];

/** Malaysia: what it costs to bring a car, or to fetch it. A discount leaves less to pay. */
export const TRANSPORT_FEE: Partial<Record<CountryCode, { fee: number; discounted?: number }>> = {};
