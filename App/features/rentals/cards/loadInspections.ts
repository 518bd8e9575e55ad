import { loadScreensAhead } from 'App/navigation/openRoute';
import { loadAhead } from 'App/platform/image';
import { Images } from 'App/ui/theme/images';

const SCREENS = [
  'CarInspectionScreen',
  'CarInspectionReturnScreen',
  'CarInspectionDetailScreen',
  'CarInspectionQRCodeScreen',
] as const;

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
  loadScreensAhead(SCREENS);
  loadAhead(PICTURES.map(({ source }) => source));
}
