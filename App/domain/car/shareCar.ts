/*
 * Hands an invitation with the car's name and link to the platform's share function, and shows a
 * message only when that answers "copied".
 */
import { t } from 'App/base/translations/Translator';
import { share } from 'App/platform/sharing';
import { endDoubleTap } from 'App/platform/taps';
import type { Listing } from 'App/services/records';
import { showFlashMessage } from 'App/ui/windows/flashMessage';

type SharedCar = Pick<Listing, 'model' | 'url'>;

/**
 * Without a `url` the text would end in a space, which `trim` removes.
 */
const invitation = ({ model, url = '' }: SharedCar) =>
  `Drive a ${model.brand.name} ${model.name} from Korvi ${url}`.trim();

export async function shareCar(car: SharedCar): Promise<void> {
  endDoubleTap();
  const message = invitation(car);
  const done = await share({ url: car.url, message, title: message });
  if (done === 'copied') showFlashMessage(t('link_copied'), 'success');
}
