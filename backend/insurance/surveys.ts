import { idOf } from 'backend/base/ids';
import { found, refuse, text } from 'backend/base/refusal';
import { stateOf } from 'backend/base/world';
import { issuePromo, redeem } from 'backend/checkout/promos';
import type { MemberCall } from 'backend/person/signIns';

interface Survey {
  answers: object;
  /** The member has been given the promo. */
  isRewarded: boolean;
}

/** The newest answers of each member, by the id of the survey. */
const surveys = stateOf(() => new Map<string, Survey>());

const REQUIRED = ['car_age', 'car_model', 'current_ncd', 'benefits'];

/** A member has one survey: new answers replace the old ones. */
export function saveSurvey({ world, me, body }: MemberCall) {
  for (const field of REQUIRED) text(body, field);
  const id = idOf(`survey of ${me.user.uuid}`);
  const isRewarded = surveys(world).get(id)?.isRewarded ?? false;
  surveys(world).set(id, { answers: body, isRewarded });
  return { id };
}

/** Gives the promo for a survey, once. Whoever asks again, because the answer got lost, hears yes as well. */
export function rewardSurvey({ world, me, body }: MemberCall): void {
  const id = idOf(`survey of ${me.user.uuid}`);
  if (body.type !== 'insurance-survey' || body.reference !== id) throw refuse(404, 'Survey not found');
  const survey = found(surveys(world).get(id), 'Survey');
  if (survey.isRewarded) return;
  const code = `SURVEY${id.slice(0, 4).toUpperCase()}`;
  const terms = { name: 'Thank you', description: '20% off, for your answers.', percent: 20 };
  issuePromo(world, me, { ...terms, code, country: 'MY', appName: 'korvi' });
  redeem(world, me, 'MY', code);
  survey.isRewarded = true;
}
