import { countryOf } from 'App/domain/car/countryOf';
import type { CheckoutStepOneParams } from 'App/domain/car/visit';
import { usePrice } from 'App/domain/payment/usePrice';
import { getDays, type Instants, instantsOf } from 'App/domain/period/bookingPeriod';
import { warnIfBegun } from 'App/domain/period/warnIfBegun';
import { openRoute } from 'App/navigation/openRoute';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { Address, InsurancePackage, Listing } from 'App/services/records';
import { useState } from 'react';
import { extrasOf } from '../bookingRequest';
import type { AddOnSelection, Protection, StepTwoChoices } from '../params';
import {
  addressOf,
  type CarServices,
  changeAddress,
  dropAddress,
  initialServices,
  NO_HOURS,
  type ServiceKind,
  serviceHoursOf,
  toggleService,
} from '../services/carServices';
import { completeAddOn, missingFor } from './nextStep';

/** Malaysia: the chosen services for the car, and the hours in which they are open. */
export function useCarServices(
  { allowDelivery = false, pricing }: Pick<Listing, 'allowDelivery' | 'pricing'>,
  instants: Instants,
) {
  const country = countryOf(pricing);
  const settings = useLoaded(() => api.getAddonsSetting(), country);
  // Without the hours no service can be chosen: after a failure they are read again when the line or the guest is back.
  useKeepFresh(settings.refresh);
  const [chosen, setChosen] = useState<CarServices>();
  const hours = settings.data ? serviceHoursOf(settings.data, instants) : NO_HOURS;
  const services = chosen ?? initialServices(hours, allowDelivery && country === 'MY');
  // The page with the addresses keeps the functions that it was opened with: `services` may be outdated there.
  const change = (changed: (latest: CarServices) => CarServices) =>
    setChosen((latest) => changed(latest ?? services));
  return {
    hours,
    areHoursLoading: settings.isLoading,
    services,
    toggle: (kind: ServiceKind) => change((latest) => toggleService(latest, kind)),
    setAddress: (kind: ServiceKind, address: Address) =>
      change((latest) => changeAddress(latest, kind, address)),
    dropAddress: (deleted: Address) => change((latest) => dropAddress(latest, deleted)),
  };
}

/** What the guest chooses on the first step, what it costs, and what NEXT does. */
export function useStepOne({ item, origin, bookingDuration, type: _, ...period }: CheckoutStepOneParams) {
  const country = countryOf(item.pricing);
  const { requestStartAt = '', requestEndAt = '' }: Partial<Instants> = instantsOf(period) ?? {};
  const instants = { requestStartAt, requestEndAt };
  const [selectedCdw, choosePackage] = useState<Protection | InsurancePackage>(
    country !== 'ID' && item.korviShield ? 'super' : 'basic',
  );
  const [addOn, setAddOn] = useState<AddOnSelection>();
  const car = useCarServices(item, instants);
  const { services } = car;
  const choices = {
    selectedCdw,
    addOn,
    delivery: addressOf(services.delivery),
    pickup: addressOf(services.pickup),
  };
  const price = usePrice({
    first: item.bookingPrice,
    choices: { listingUUID: item.uuid, ...instants, ...extrasOf(country, choices) },
  });

  const [chosen, keepChosen] = useState<StepTwoChoices>();

  /** Opens the second step, or answers what the guest still has to choose. */
  const goOn = () => {
    if (warnIfBegun(period)) return undefined;
    const isAddressRefused = price.priceState === 'refused';
    const missing = missingFor(country, item, { addOn, services, isAddressRefused });
    if (!missing) {
      openRoute('CheckoutScreen', {
        ...period,
        ...choices,
        item: { ...item, bookingPrice: price.quote },
        origin,
        chosen,
        keepChosen,
      });
    }
    return missing;
  };
  return {
    ...price,
    country,
    instants,
    days: getDays(instants),
    choices,
    choosePackage,
    chooseAddOn: (chosen: AddOnSelection) => setAddOn(completeAddOn(chosen)),
    car,
    goOn,
  };
}

export type StepOne = ReturnType<typeof useStepOne>;
