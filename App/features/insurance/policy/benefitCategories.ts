/*
 * Holds the look and the texts of the benefit categories, and finds them by the `category` string
 * of a benefit. The icon, the list and the overview all ask `lookOf`, so they agree on a category.
 * It looks at the table's own keys only: a string such as `toString`, which objects inherit,
 * counts as unknown and gets the fallback.
 */
import type { TextKey } from 'App/base/translations/en';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';

interface BenefitCategory {
  /** Shown where the back end gives a benefit no name of its own. */
  title: TextKey;
  /**
   * Fills the circle behind `icon` in `BenefitIcon`.
   */
  backgroundColor: string;
  headerBackgroundColor: string;
  headerWave: Picture;
  icon: Picture;
  /**
   * Drawn in this order. `BenefitOverview` uses the titles as React keys, so a title may not occur
   * twice within one category.
   */
  overviewDescription: readonly { title: TextKey; description: TextKey }[];
  /** The text of the button. */
  method: TextKey;
}

/**
 * Shared by `wheelmate` and `replacement-car`. The entries spread it first, so a field written
 * after it, such as an `icon` of their own, would win.
 */
const PURPLE = {
  backgroundColor: Colors.primary,
  headerBackgroundColor: Colors.highlightPrimary,
  headerWave: Images.InsuranceWavesPrimary,
  icon: Images.iconNavRent,
};
/**
 * Shared by `cash-rebate` and `custodian-service`. Those are also the two without a countable
 * balance, but that rule is a separate list in `BenefitBalance`: the colours here do not affect
 * it, and a new category counts as countable until it is added there.
 */
const GREEN = {
  backgroundColor: Colors.green,
  headerBackgroundColor: Colors.highlightPositive,
  headerWave: Images.InsuranceWavesGreen,
  icon: Images.host,
};

/** What comes with an insurance policy, by the `category` of a benefit. */
const BENEFIT_CATEGORIES = {
  wheelmate: {
    ...PURPLE,
    title: 'benefit_wheelmate',
    method: 'benefit_claim_btn',
    overviewDescription: [
      { title: 'benefit_get', description: 'benefit_wheelmate_get' },
      { title: 'benefit_duration', description: 'benefit_wheelmate_duration' },
      { title: 'benefit_eligibility', description: 'benefit_wheelmate_eligibility' },
      { title: 'benefit_documents', description: 'benefit_no_documents' },
      { title: 'benefit_how', description: 'benefit_wheelmate_how' },
    ],
  },
  'cash-rebate': {
    ...GREEN,
    title: 'benefit_rebate',
    method: 'benefit_claim_btn',
    overviewDescription: [
      { title: 'benefit_get', description: 'benefit_rebate_get' },
      { title: 'benefit_eligibility', description: 'benefit_rebate_eligibility' },
      { title: 'benefit_documents', description: 'benefit_no_documents' },
      { title: 'benefit_how', description: 'benefit_rebate_how' },
    ],
  },
  'replacement-car': {
    ...PURPLE,
    title: 'benefit_car',
    method: 'benefit_request_btn',
    overviewDescription: [
      { title: 'benefit_get', description: 'benefit_car_get' },
      { title: 'benefit_duration', description: 'benefit_car_duration' },
      { title: 'benefit_eligibility', description: 'benefit_car_eligibility' },
      { title: 'benefit_documents', description: 'benefit_car_documents' },
      { title: 'benefit_how', description: 'benefit_car_how' },
    ],
  },
  'custodian-service': {
    ...GREEN,
    title: 'benefit_custodian',
    method: 'benefit_claim_btn',
    overviewDescription: [{ title: 'benefit_how', description: 'benefit_custodian_how' }],
  },
} satisfies Record<string, BenefitCategory>;

/** A category that the app does not know looks like a driver. */
export const lookOf = (category: string): BenefitCategory =>
  Object.hasOwn(BENEFIT_CATEGORIES, category)
    ? BENEFIT_CATEGORIES[category as keyof typeof BENEFIT_CATEGORIES]
    : BENEFIT_CATEGORIES.wheelmate;
