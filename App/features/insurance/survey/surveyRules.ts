import { local } from 'App/base/time';
import type { TextKey } from 'App/base/translations/en';
import type { InsuranceSurveyAnswers } from 'App/services/records/insurance';

interface Option {
  name: string;
}

export interface SurveyForm {
  icnumber: string;
  carAge: string;
  brand: Option | null;
  model: string;
  currentInsurance: Option | null;
  currentInsuranceExpiry: Option | null;
  ncd: Option | null;
  /** The slugs of all that are ticked, joined by ",". */
  benefits: string;
  others: string;
}

export const EMPTY_SURVEY: SurveyForm = {
  icnumber: '',
  carAge: '',
  brand: null,
  model: '',
  currentInsurance: null,
  currentInsuranceExpiry: null,
  ncd: null,
  benefits: '',
  others: '',
};

const optionsOf = (names: string) => names.split(', ').map((name) => ({ name }));

export const INSURERS = optionsOf(
  'AIA, AIG, AXA, Allianz, AmGeneral, Berjaya Sompo, Chubb, Etiqa, Great Eastern, HSBC, Hong Leong, Kurnia, Liberty, Lonpac Insurance, MPI Generali, MSIG, Pacific, Pacific & Orient, Progressive Insurance, QBE Insurance, RHB, Takaful, Tokio Marine, Tune Insurance, Zurich, Others',
);

export const NO_CLAIM_DISCOUNTS = optionsOf('Not applicable, 0%, 15%, 20%, 25%, 30%, 38.33%, 45%, 55%');

/** The months until the end of next year, from this one on: "Dec / 2026". In English, as the service gets the same text. */
export function expiryMonths(now = local()): Option[] {
  const january = now.locale('en').startOf('year');
  return Array.from({ length: 24 - now.month() }, (_, index) => ({
    name: january.add(now.month() + index, 'month').format('MMM / YYYY'),
  }));
}

export const asksForOthers = ({ benefits }: SurveyForm) => benefits.split(',').includes('others');

export function isComplete(form: SurveyForm): boolean {
  const { carAge, brand, model, currentInsurance, currentInsuranceExpiry, ncd, benefits, others } = form;
  const needed = [carAge, brand, model.trim(), currentInsurance, currentInsuranceExpiry, ncd, benefits];
  return needed.every(Boolean) && (!asksForOthers(form) || others.trim() !== '');
}

/** What the member has to be told of fields that were filled in and emptied again. Choices can't be emptied. */
export function findGaps(form: SurveyForm): Partial<Record<keyof SurveyForm, TextKey>> {
  return {
    ...(!form.model.trim() && { model: 'insurance_survey_model_missing' }),
    ...(!form.benefits && { benefits: 'insurance_survey_benefits_missing' }),
    ...(asksForOthers(form) && !form.others.trim() && { others: 'insurance_survey_others_missing' }),
  };
}

export function answersOf(form: SurveyForm): InsuranceSurveyAnswers {
  const { icnumber, others } = form;
  return {
    car_age: form.carAge,
    car_brand: form.brand?.name,
    car_model: form.model,
    current_insurance: form.currentInsurance?.name,
    current_insurance_expiry: form.currentInsuranceExpiry?.name,
    current_ncd: form.ncd?.name ?? '',
    benefits: form.benefits,
    ...(icnumber && { ic_number: icnumber }),
    // What was typed before "Others" was unticked is no answer.
    ...(others && asksForOthers(form) && { other_benefits: others }),
  };
}
