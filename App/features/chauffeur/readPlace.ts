import { api } from 'App/services/api';
import type { Place, Prediction } from 'App/services/records';

/** The whole record of a found place; null when it can't be read now. */
export async function readPlace({ data, placeId }: Prediction): Promise<Place | null> {
  if (data) return data;
  const answer = await api.getPlaceDetail({ placeid: placeId });
  return answer.ok ? answer.data.data : null;
}
