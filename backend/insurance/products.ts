/*
 * Holds the fixed catalogue from which quotes and policies are built. A quote request finds a
 * product and one of its coverages by id, and the coverage's type decides whether the price stands
 * at once ('api') or a day later. The add-ons hang on the underwriter, where changeQuote looks up
 * the chosen ids and prices them. The English texts double as the keys of the translations in
 * wording.ts, so a changed text needs its entry there changed too.
 */
import type { BenefitHighlight, InsuranceAddon, InsuranceProduct } from 'App/services/records/insurance';

/**
 * Both products share this list, and addPolicy makes one benefit of each entry. The category picks
 * the starting balance from AMOUNTS in policies.ts, where an unknown one gets 0 and no unit. It is
 * also part of the benefit's id, so a new category name gives later policies other ids.
 */
export const highlights: BenefitHighlight[] = [
  {
    category: 'wheelmate',
    name: 'Free Wheelmate',
    summary: 'A driver for your own car, two hours at a time',
  },
  {
    category: 'replacement-car',
    name: 'Replacement car',
    summary: 'Credit for another car while yours is in the workshop',
  },
  {
    category: 'cash-rebate',
    name: 'Cash rebate',
    summary: '6.5% of your premium comes back to your bank account',
  },
  {
    category: 'custodian-service',
    name: 'Custodian service',
    summary: 'We look after your claim from the first call to the last repair',
  },
];

/**
 * Spread first into an add-on's meta, so that keys after it win: special perils replaces year, and
 * the repair-time add-on replaces selectable. The arrays are shared by all that spread it, so they
 * must not be changed in place.
 */
const CP_ONLY = { coverage: ['CP'], year: [], selectable: [] };

/**
 * The rateType decides the price: 'fixed' takes the amount, 'variable' takes 15% of the sum that
 * the member enters, 'free' costs nothing. A windscreen insured for 1,000 costs 150, and with
 * special perils at 120 the add-ons come to 270 before tax. The entered sum is found by the key in
 * meta.sumInsured, and one that is not above zero is refused.
 */
const addons: InsuranceAddon[] = [
  {
    id: 1,
    name: 'Windscreen',
    refCode: '89',
    rateType: 'variable',
    isFeatured: true,
    summary: 'Repairs or replaces the glass of your car without touching your no-claim discount.',
    meta: {
      ...CP_ONLY,
      sumInsured: { key: 'windscreen', title: 'Insured amount (RM)', placeholder: '1000', rule: 'required' },
    },
  },
  {
    id: 2,
    name: 'Special perils',
    refCode: '57',
    rateType: 'fixed',
    amount: 120,
    isFeatured: true,
    summary: 'Flood, storm, landslide and falling trees.',
    meta: { ...CP_ONLY, year: [{ action: 'hide', lessthan: 15 }] },
  },
  {
    id: 3,
    name: '24-hour roadside help',
    refCode: 'RSA',
    rateType: 'free',
    isFeatured: true,
    summary: 'Towing, a jump start or a new tyre, day and night.',
    meta: { coverage: ['CP', 'TPFT'], year: [], selectable: [], forceSelected: true },
  },
  {
    id: 4,
    name: 'Compensation for repair time',
    refCode: '112',
    rateType: 'fixed',
    amount: 56,
    isFeatured: false,
    summary: 'A daily amount while your car is in the workshop.',
    meta: {
      ...CP_ONLY,
      selectable: [
        {
          key: 'days',
          title: 'For how many days?',
          rule: 'required',
          values: [
            { value: '7', title: '7 days' },
            { value: '14', title: '14 days' },
          ],
        },
        {
          key: 'daily',
          title: 'How much a day? (optional)',
          rule: 'optional',
          values: [
            { value: '50', title: 'RM50' },
            { value: '100', title: 'RM100' },
          ],
        },
      ],
    },
  },
  {
    id: 5,
    name: 'Liability to passengers',
    refCode: '100',
    rateType: 'fixed',
    amount: 25,
    isFeatured: false,
    summary: 'Covers claims of the people who ride with you.',
    meta: { coverage: ['CP', 'TPFT'], year: [], selectable: [] },
  },
];

/** What the insurers offer. Only Allianz prices online. */
export const products: InsuranceProduct[] = [
  {
    id: 11,
    name: 'Allianz Motor Comprehensive',
    underwriter: { name: 'Allianz', addons },
    benefits: highlights,
    keyFeatures: [
      '**Agreed value**: you know what you get if the car is lost',
      'Repairs at more than 300 panel workshops',
      '24-hour claims line',
      'Cover for every driver whom you allow',
      'Towing up to 200 km',
    ],
    coverages: [
      {
        id: 21,
        name: 'Comprehensive',
        refCode: 'CP',
        type: 'api',
        keyFeatures: [
          'Damage to **your own car**, and to others',
          'Fire and theft',
          'Injuries of other people',
        ],
      },
      {
        id: 22,
        name: 'Third party, fire and theft',
        refCode: 'TPFT',
        type: 'manual',
        keyFeatures: ['Damage to others', 'Fire and theft', 'Priced by the insurer within a day'],
      },
    ],
  },
  {
    id: 12,
    name: 'Axa Motor Plus',
    underwriter: { name: 'Axa', addons: [] },
    benefits: highlights,
    keyFeatures: ['Repairs guaranteed for 12 months', 'Cover for every driver whom you allow'],
    coverages: [
      { id: 23, name: 'Comprehensive', refCode: 'CP', type: 'manual', keyFeatures: ['All-round cover'] },
    ],
  },
];
