import type { Id } from 'App/services/records';
import type {
  AddonValue,
  InsuranceAddon,
  InsuranceInvoice,
  InsurancePayment,
  InsuranceQuote,
} from 'App/services/records/insurance';
import { DAY, dayOf } from 'backend/base/clock';
import { toCents } from 'backend/base/money';
import { found, refuse, shortText, text } from 'backend/base/refusal';
import { stateOf, type World } from 'backend/base/world';
import { methodOf } from 'backend/payments/methods';
import { checkCharge, type Payment, payFor, payments, startPayment } from 'backend/payments/payments';
import type { Member } from 'backend/person/members';
import type { MemberCall } from 'backend/person/signIns';
import { addPolicy, presentEnd } from './policies';
import { products } from './products';
import { type Search, searches } from './vehicles';

interface Row {
  member: Member;
  search: Search;
  quote: InsuranceQuote;
  askedAt: string;
  /** The member's add-ons and answers have come, without which nobody should buy it. */
  isWhole?: boolean;
  payment?: Payment;
}

const allRows = stateOf((): Row[] => []);

const isPaid = ({ payment }: Row) => payment?.intent.status === 'succeeded';

/** The year of the new policy. It follows the present cover, but begins tomorrow at the earliest: nobody pays for past days. */
function termAfter({ clock }: World, end: string) {
  const first = (Math.max(dayOf('MY', end), dayOf('MY', clock.in(0))) + 1) * DAY;
  return {
    policyStartAt: new Date(first).toISOString(),
    policyEndAt: new Date(first + 364 * DAY).toISOString(),
  };
}

/** Covers that the insurer prices by hand get their price a day after somebody has asked. */
function rows(world: World): Row[] {
  const known = allRows(world);
  for (const row of known) {
    const { quote, askedAt, search } = row;
    const isPriced = Date.parse(askedAt) + DAY <= world.clock.now().getTime();
    if (quote.status === 'processing' && isPriced) quote.status = 'active';
    if (!isPaid(row))
      quote.meta = { ...quote.meta, ...termAfter(world, String(search.vehicleData.polExpiryDate)) };
  }
  return known;
}

const isBeingPaid = ({ payment }: Row) => payment !== undefined && payment.intent.status !== 'failed';
const isOver = ({ clock }: World, { quote }: Row) => new Date(quote.expireAt ?? 0) <= clock.now();

/** Those that the member can still use, the newest first. The app can't open one whose payment is under way. */
export const quotesOf = (world: World, me: Member): InsuranceQuote[] =>
  rows(world)
    .filter((row) => row.member === me && row.isWhole && !isPaid(row) && !isOver(world, row))
    .map((row) => (isBeingPaid(row) ? { ...row.quote, status: 'processing' } : row.quote))
    .reverse();

/** The newest one that fits. */
const rowOf = ({ world, me }: MemberCall, fits: (row: Row) => boolean) =>
  found(
    rows(world)
      .filter((row) => row.member === me && fits(row))
      .at(-1),
    'Quotation',
  );

const ownRow = (call: MemberCall) => rowOf(call, ({ quote }) => String(quote.id) === call.params.id);

export const quoteOf = (call: MemberCall): InsuranceQuote => ownRow(call).quote;

/** The yearly premium as a part of the insured sum, before the no-claim discount, by the cover's code. */
const PREMIUMS: Record<string, number> = { CP: 0.028, TPFT: 0.012 };
/** What a variable add-on costs, as a part of the amount that the member insures by it. */
const VARIABLE = 0.15;
const SERVICE_TAX = 0.06;
const STAMP_DUTY = 10;

interface ChosenAddon {
  addon: InsuranceAddon;
  answers: AddonValue[];
}

function priceOf({ addon, answers }: ChosenAddon): number {
  if (addon.rateType === 'fixed') return Number(addon.amount ?? 0);
  if (addon.rateType !== 'variable') return 0;
  const insured = answers.find(({ key }) => key === addon.meta?.sumInsured?.key)?.value;
  const sum = Number(insured);
  if (!(sum > 0)) throw refuse(422, 'Something is missing', { errors: [addon.name] });
  return sum * VARIABLE;
}

function invoiceFor(
  { sumInsured = 0, ncdAmount = 0, coverage }: InsuranceQuote,
  chosen: ChosenAddon[],
): InsuranceInvoice {
  const premium = toCents(sumInsured * (PREMIUMS[coverage?.refCode ?? ''] ?? 0) * (1 - ncdAmount / 100));
  const addons = toCents(chosen.reduce((sum, one) => sum + priceOf(one), 0));
  const tax = toCents((premium + addons) * SERVICE_TAX);
  return {
    netAmount: toCents(premium + addons + tax + STAMP_DUTY),
    lines: [
      { slug: 'insurance-premium', amount: premium },
      ...(chosen.length ? [{ slug: 'add-ons', amount: addons }] : []),
      { slug: 'sst', amount: tax },
      { slug: 'stamp-duty', amount: STAMP_DUTY },
    ],
  };
}

const byId =
  (id: unknown) =>
  (one: { id: Id }): boolean =>
    String(one.id) === String(id);

/** The member's unpaid quotes for a car. */
const quotesFor = (world: World, me: Member, plate: string | undefined) =>
  rows(world).filter((row) => row.member === me && row.quote.car?.regNo === plate && !isPaid(row));

export function requestQuote(call: MemberCall): InsuranceQuote {
  const { world, me, body } = call;
  const search = found(searches(world).get(text(body, 'searchId')), 'Car');
  if (search.member !== me) throw refuse(404, 'Car not found');
  const product = found(products.find(byId(body.productId)), 'Quotation');
  const coverage = found(product.coverages.find(byId(body.coverageId)), 'Quotation');
  const variant = found(
    search.avVariantList.VariantGrp.find(({ AvCode }) => AvCode === body.avCode),
    'Car',
  );
  const { vehicleData: car } = search;
  const plate = String(car.vehicleLicenseId);
  const person = (body.person ?? {}) as Record<string, unknown>;
  presentEnd(world, me, plate);
  if (quotesFor(world, me, plate).some(isBeingPaid)) throw refuse(409, 'This quotation was paid already');

  const quote: InsuranceQuote = {
    id: 5001 + rows(world).length,
    searchId: search.search_id,
    // The insurer prices some covers online, at once. For all others its staff need a day.
    status: coverage.type === 'api' ? 'active' : 'processing',
    // Until the end of the day that the app names as the last.
    expireAt: world.clock.at('MY', 14, 23.98),
    ncdAmount: Number(car.ncdPercentage) || 0,
    sumInsured: Number(variant.SumInsured),
    coverage,
    product,
    addons: [],
    withRoadtax: false,
    car: { regNo: plate },
    car_details: {
      regNo: plate,
      brand: String(car.vehicleMake),
      model: String(car.vehicleModel),
      year: String(car.yearOfManufacture),
      variant: variant.Variant,
      engineCc: String(car.vehicleEngineCC),
      engineNo: String(car.vehicleEngine),
      chasisNo: String(car.vehicleChassis),
    },
    meta: termAfter(world, String(car.polExpiryDate)),
    external_meta: { person: { name: shortText(person, 'name') } },
    search: { postCode: search.postCode },
  };
  quote.invoice = invoiceFor(quote, []);
  rows(world).push({ member: me, search, quote, askedAt: world.clock.in(0) });
  return quote;
}

const listIn = (body: Record<string, unknown>, field: string) =>
  Array.isArray(body[field]) ? (body[field] as Partial<InsuranceAddon>[]) : [];

/**
 * Notes the chosen add-ons and the answers for the insurer, and prices the quote anew. It takes the place of the member's
 * earlier quote for the same car and cover.
 */
export function changeQuote(call: MemberCall): InsuranceQuote {
  const { body } = call;
  const searchId = text(body, 'searchId');
  const row = rowOf(call, ({ search }) => search.search_id === searchId);
  if (isBeingPaid(row)) throw refuse(409, 'This quotation was paid already');
  const { quote } = row;
  const offered = quote.product?.underwriter.addons ?? [];
  const chosen = listIn(body, 'additionalCover').map(({ id, additional = [] }) => ({
    addon: found(offered.find(byId(id)), 'Quotation'),
    answers: additional,
  }));
  // Refuses add-ons without an amount, and then the earlier quote must stay.
  quote.invoice = invoiceFor(quote, chosen);
  const details = (body.additionalDetails ?? {}) as Record<string, unknown>;
  row.isWhole = true;
  for (const other of quotesFor(call.world, call.me, quote.car?.regNo)) {
    const isReplaced = other !== row && other.quote.coverage?.id === quote.coverage?.id;
    if (isReplaced) other.quote.expireAt = call.world.clock.in(0);
  }
  quote.addons = chosen.map(({ addon: { name } }) => ({ addon: { name } }));
  quote.meta = {
    ...quote.meta,
    occupation: shortText(details, 'occupation'),
    maritalStatus: shortText(details, 'maritalStatus'),
  };
  return quote;
}

/** Asked again, as when the first answer got lost, it names the payment under way: nobody is charged twice. */
export function payQuote(call: MemberCall): InsurancePayment {
  const { world, me, body } = call;
  const row = ownRow(call);
  const { quote } = row;
  if (row.payment && isBeingPaid(row)) return { paymentIntentId: row.payment.intent.uuid };
  const others = quotesFor(world, me, quote.car?.regNo);
  if (others.some(isBeingPaid)) throw refuse(409, 'This quotation was paid already');
  if (isOver(world, row)) throw refuse(409, 'This quotation has expired');
  if (quote.status !== 'active' || !row.isWhole)
    throw refuse(409, 'The insurer has not priced this quotation yet');
  const { postalCode } = (body.billingAddress ?? {}) as { postalCode?: string };
  if (postalCode !== quote.search?.postCode) {
    throw refuse(422, 'Something is missing', { errors: ['billingAddress'] });
  }
  const { type } = found(methodOf(world, me, body.paymentMethodId as Id | undefined), 'Payment method');
  const paymentType = type === 'wallet' ? 'wallet' : 'credit-card';
  const payment = startPayment(
    { ...call, body: { ...body, paymentType } },
    { netAmount: quote.invoice?.netAmount ?? 0, currency: 'myr', entity: 'invoice' },
  );
  row.payment = payment;
  payFor(payment, {
    id: quote.id,
    refNo: String(quote.id),
    name: 'Car insurance',
    onEnd: (failure) => {
      if (failure) return;
      for (const other of others) if (other !== row) other.quote.expireAt = world.clock.in(0);
      addPolicy(world, me, quote);
    },
  });
  return { paymentIntentId: payment.intent.uuid };
}

const STATUSES: Record<string, string> = { succeeded: 'success', failed: 'failed' };

export function checkPayment({ world, me, params }: MemberCall): { status: string } {
  const payment = payments(world).get(params.id ?? '');
  const { intent } = found(payment?.payer === me ? payment : undefined, 'Payment');
  checkCharge(payment);
  return { status: STATUSES[intent.status ?? ''] ?? 'processing' };
}
