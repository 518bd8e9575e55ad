import { InspectionRoutes } from 'App/features/inspection/routes';
import { loadAhead } from 'App/platform/image';
import { Images } from 'App/ui/theme/images';

const PICTURES = [
  Images.leftArrow,
  Images.iconHeaderClose,
  Images.inspect,
  Images.inspectRef,
  Images.plus,
  Images.odometer,
  Images.downAngleGrey,
  Images.tickCircle,
  Images.warningRed,
];

/** In a browser, beside a car without a line, only what came before is there. Asks again for what did not come. */
export function loadInspections(): void {
  for (const { screen } of Object.values(InspectionRoutes)) screen.loadAhead();
  loadAhead(PICTURES.map(({ source }) => source));
}
