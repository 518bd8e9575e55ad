import { useCountry } from 'App/context/country';
import type { CheckoutStepOneParams } from 'App/domain/car/visit';
import { getDays, type Instants, instantsOf } from 'App/domain/period/bookingPeriod';
import { openRoute } from 'App/navigation/openRoute';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { Address, InsurancePackage } from 'App/services/records';
import { useReducer, useState } from 'react';
import { wishesOf } from '../availabilityCheck';
import type { AddOnSelection, Protection } from '../params';
import type { ServiceKind } from '../services/DeliveryPickupServices';
import { usePrice } from '../usePrice';
import {
  addressOf,
  type CarServices,
  NO_HOURS,
  offeredServices,
  serviceHoursOf,
  toggled,
  withAddress,
} from './carServices';
import { keptAddOn, missingFor } from './nextStep';

/** Malaysia: the car is brought and fetched, as far as its host and the hour allow. */
function useCarServices(allowDelivery: boolean, instants: Instants) {
  const { code } = useCountry();
  const settings = useLoaded(() => api.getAddonsSetting(), code);
  const [chosen, setChosen] = useState<CarServices>();
  const hours = settings.data ? serviceHoursOf(settings.data, instants) : NO_HOURS;
  const services = chosen ?? offeredServices(hours, allowDelivery && code === 'MY');
  return {
    hours,
    services,
    toggle: (kind: ServiceKind) => setChosen(toggled(services, kind)),
    setAddress: (kind: ServiceKind, address: Address | undefined) =>
      setChosen(withAddress(services, kind, address)),
  };
}

/** What is chosen on the first step, what it costs, and the way on. */
export function useStepOne({ item, origin, bookingDuration, type: _, ...period }: CheckoutStepOneParams) {
  const { code } = useCountry();
  const { requestStartAt = '', requestEndAt = '' }: Partial<Instants> = instantsOf(period) ?? {};
  const instants = { requestStartAt, requestEndAt };
  const [selectedCdw, choosePackage] = useState<Protection | InsurancePackage>(
    code !== 'ID' && item.korviShield ? 'super' : 'basic',
  );
  const [addOn, chooseAddOn] = useReducer(
    (_before: AddOnSelection | undefined, chosen: AddOnSelection) => keptAddOn(chosen),
    undefined,
  );
  const car = useCarServices(item.allowDelivery === true, instants);
  const { services } = car;
  const choices = {
    selectedCdw,
    addOn,
    delivery: addressOf(services.delivery),
    pickup: addressOf(services.pickup),
  };
  const price = usePrice(item.bookingPrice, {
    listingUUID: item.uuid,
    ...instants,
    ...wishesOf(code, choices),
  });

  /** Goes on, or answers what is still missing. */
  const next = () => {
    const isAddressRefused = price.standing === 'address';
    const missing = missingFor(code, item, { addOn, services, isAddressRefused });
    if (!missing) {
      openRoute('CheckoutScreen', {
        ...period,
        ...choices,
        item: { ...item, bookingPrice: price.quote },
        origin,
      });
    }
    return missing;
  };
  return {
    ...price,
    code,
    instants,
    days: getDays(instants),
    choices,
    choosePackage,
    chooseAddOn,
    car,
    next,
  };
}

export type StepOne = ReturnType<typeof useStepOne>;
