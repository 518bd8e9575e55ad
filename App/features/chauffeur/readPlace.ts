import { t } from 'App/base/translations/Translator';
import { api } from 'App/services/api';
import type { Place, Prediction } from 'App/services/records';
import { showFlashMessage } from 'App/ui/windows/flashMessage';

/** The whole record of a found place; null when it can't be read now, which the member is told. */
export async function readPlace({ data, placeId }: Prediction): Promise<Place | null> {
  if (data) return data;
  const answer = await api.getPlaceDetail({ placeid: placeId });
  if (answer.ok) return answer.data.data;
  showFlashMessage(t('network_error'), 'danger');
  return null;
}
