import type { CarDetailsParams } from 'App/domain/car/visit';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { CarPage } from './page/CarPage';
import { CarPreview } from './page/CarPreview';
import { useCar } from './page/useCar';
import { visitOf } from './page/visit';

export default function CarDetailsScreen({ route: { params } }: ScreenProps<CarDetailsParams>) {
  // A link to the car in view, for another period, is a visit of its own.
  const { id, period } = visitOf(params);
  return <CarVisit key={JSON.stringify([id, period])} params={params ?? {}} />;
}

function CarVisit({ params }: { params: NonNullable<CarDetailsParams> }) {
  const visit = visitOf(params);
  const car = useCar(visit);
  if (!car) return <CarPreview car={params.data} />;
  return <CarPage car={car} visit={visit} from={params} />;
}
