import type { InsurancePolicy } from 'App/services/records/insurance';
import { DAY, dayOf } from 'backend/base/clock';

/** Brackets and backslashes would end a text in a PDF, which also knows only western letters here. */
const written = (text: string) => text.replace(/[\\()]/g, '\\$&').replace(/[^ -~\xa0-\xff]/g, '?');

/** A page of A4 with these lines, the first one large. */
function pdfOf([title = '', ...lines]: string[]): Buffer {
  const rows = lines.map((line) => `(${written(line)}) Tj T*`).join('\n');
  const text = `BT /F1 22 Tf 60 760 Td (${written(title)}) Tj /F1 12 Tf 20 TL T* T* ${rows} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  return Buffer.from(
    `${file}${table}trailer << /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF`,
    'latin1',
  );
}

const dateOf = (instant = '') => new Date(dayOf('MY', instant) * DAY).toISOString().slice(0, 10);

/** A policy with the name of the insured person, which stands only in its cover note. */
export interface Insured extends InsurancePolicy {
  insured?: string;
}

/** The document that proves the cover until the policy itself comes. */
export function coverNote(policy: Insured): Buffer {
  const { car, product, coverage, startAt, endAt, sumInsured, insured, addons } = policy;
  return pdfOf([
    'Motor cover note',
    ...(insured ? [`Insured: ${insured}`] : []),
    `Vehicle: ${car?.regNo} - ${car?.brand} ${car?.model} ${car?.year}`,
    `Engine no.: ${car?.engineNo}`,
    `Chassis no.: ${car?.chasisNo}`,
    `Insurer: ${product?.underwriter.name}, ${product?.name}`,
    `Cover: ${coverage?.name}`,
    ...addons.map(({ addon }) => `Add-on: ${addon.name}`),
    `Sum insured: RM${sumInsured}`,
    ...(startAt && endAt ? [`Period: ${dateOf(startAt)} to ${dateOf(endAt)}`] : []),
  ]);
}
