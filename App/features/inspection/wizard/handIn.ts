import { oneLine } from 'App/base/oneLine';
import { t } from 'App/base/translations/Translator';
import { arrivedOf } from 'App/domain/inspection/shots';
import {
  fateOf,
  type InspectionType,
  OPERATIONS,
  refusalsOf,
  roadOf,
  submissionOf,
  textOf,
} from 'App/domain/inspection/submission';
import { api } from 'App/services/api';
import type { Booking, ChangedBooking, Position } from 'App/services/records';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import { showMessage } from 'App/ui/windows/flashMessage';
import { unprovenSides } from '../steps/damage';
import type { Inspection } from './useInspection';

interface Journey {
  item: Booking;
  type: InspectionType;
  inspection: Inspection;
}

/**
 * An answer that got lost may hide that the inspection has arrived: then nothing is sent twice, and nothing that was
 * added since is passed over in silence.
 */
export async function handIn(
  { item, type, inspection }: Journey,
  position: Position,
): Promise<Outcome<ChangedBooking>> {
  const notes = inspection.latestNotes();
  const { sent } = notes;
  // Another window may have removed it since.
  if (unprovenSides(notes.damages, (side) => arrivedOf(notes, side).length).size > 0) {
    return { kind: 'failed', message: t('damage_photo_wanted') };
  }
  const content = textOf(type, notes);
  if (sent) {
    const answer = await api.getBooking(item.id);
    if (!answer.ok) return outcomeOf<ChangedBooking>(answer);
    const now = answer.data;
    const fate = fateOf(now, Math.max(refusalsOf(item, type), notes.refusals), type);
    if (fate === 'refused') {
      inspection.change({ sent: '', refusals: refusalsOf(now, type) });
      const message = t('inspection_reject_reason', { reason: oneLine(now.reason) });
      return { kind: 'refused', refusal: { message } };
    }
    if (fate === 'agreed' && sent !== content) {
      showMessage({ message: t('inspection_added_late'), type: 'warning' });
    }
    if (fate === 'agreed' || (fate === 'waiting' && sent === content)) return { kind: 'done', data: now };
  }
  inspection.change({ sent: content });
  const send = api[OPERATIONS[type][roadOf(item)]];
  const outcome = outcomeOf(await send(submissionOf(type, item.id, notes, position)));
  if (outcome.kind === 'refused') inspection.change({ sent });
  return outcome;
}
