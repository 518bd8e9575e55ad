import { api } from 'App/services/api';
import type { Booking, ChangedBooking, Position } from 'App/services/records';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import { hasArrived, type InspectionType, OPERATIONS, roadOf, submissionOf } from './submission';
import type { Inspection } from './useInspection';

interface Journey {
  item: Booking;
  type: InspectionType;
  inspection: Inspection;
}

/**
 * Once, however often it is tried: an answer that got lost may hide that the inspection has arrived, and a second one
 * would then stand for the car's return.
 */
export async function handIn(
  { item, type, inspection }: Journey,
  position: Position,
): Promise<Outcome<ChangedBooking>> {
  const notes = inspection.latestNotes();
  if (notes.isSent) {
    const now = await api.getBooking(item.id);
    if (!now.ok || hasArrived(now.data, type)) return outcomeOf<ChangedBooking>(now);
  }
  inspection.change({ isSent: true });
  const send = api[OPERATIONS[type][roadOf(item)]];
  const outcome = outcomeOf(await send(submissionOf(type, item.id, notes, position)));
  if (outcome.kind === 'refused') inspection.change({ isSent: false });
  return outcome;
}
