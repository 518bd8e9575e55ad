import { carName } from 'App/domain/car/carCard';
import type { MapMarker } from 'App/platform/map/types';
import type { Listing } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Images } from 'App/ui/theme/images';
import { useEffect, useMemo, useState } from 'react';
import { PriceMarker } from './PriceMarker';
import { markerAmount } from './resultsMap';

/** The map itself comes first: hundreds of views at once would hold it up. */
const PAUSE = 700;

interface Selection {
  activePin: Listing | null;
  select: (car: Listing) => void;
  /** Huawei's maps show plain pins, at once. */
  isPlain: boolean;
}

function markerOf(car: Listing, { activePin, select, isPlain }: Selection): MapMarker[] {
  const { latitude, longitude } = car.location;
  if (latitude === undefined || longitude === undefined) return [];
  const price = { amount: markerAmount(car), currency: car.pricing.currency };
  return [
    {
      ...{ id: car.uuid, latitude, longitude, anchor: 'bottom' },
      label: [carName(car), price.amount && formatPrice(price.amount, price.currency)]
        .filter(Boolean)
        .join(', '),
      onPress: () => select(car),
      view: isPlain ? (
        <PictureView picture={Images.pickup_purple} size={36} />
      ) : (
        <PriceMarker pin={car} activePin={activePin} {...price} />
      ),
    },
  ];
}

export function useCarMarkers(cars: readonly Listing[] | undefined, selection: Selection) {
  const { activePin, isPlain } = selection;
  const [isDue, setDue] = useState(isPlain);
  useEffect(() => {
    const pause = setTimeout(() => setDue(true), PAUSE);
    return () => clearTimeout(pause);
  }, []);
  return useMemo(
    () => (isDue && cars ? cars.flatMap((car) => markerOf(car, selection)) : []),
    [cars, activePin, isDue, isPlain],
  );
}
