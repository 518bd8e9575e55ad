import { COUNTRY_DIAL_CODES, type DialCode } from './dialCodes';

/** How many digits a whole number has at least, without its leading zero, by the country's code. */
const SHORTEST: Record<string, number> = { 60: 8, 62: 9, 65: 8 };
/** Elsewhere a number may begin with its own country's code: Indian mobiles with 91, Italian ones with 39. */
const SHORTEST_ELSEWHERE = 10;
/** The longest number there is; longer ones would lose digits when read. */
const LONGEST = 15;
/** A whole number as contacts and cards write it: "012-345 6789", "(012) 345 6789". */
const WITH_GAPS = /^(?:[\s().-]*\d){7,}[\s().-]*$/;

/** The digits of a number that begins with its country's code, as in "+60 12-345 6789" or "0060…". */
const internationalDigits = (text: string) => /^\s*(?:\+|00)(.*)$/.exec(text)?.[1]?.replace(/\D/g, '') ?? '';

const digitsOf = (dialCode: string) => dialCode.replace(/\D/g, '');

/**
 * The national number as it is sent, without its leading zero. People also type or paste it with the country's code,
 * which stands in a field of its own, or with gaps. Of any other text only the digits at its start count.
 */
export function readPhoneNumber(text: string, dialCode: string): number | '' {
  const code = digitsOf(dialCode);
  const international = internationalDigits(text);
  if (international.startsWith(code)) return toNumber(international.slice(code.length));
  const digits = WITH_GAPS.test(text) ? text.replace(/\D/g, '') : text;
  const number = /^\s*[+-]?0*(\d*)/.exec(digits)?.[1] ?? '';
  const rest = number.startsWith(code) ? number.slice(code.length) : '';
  return toNumber(rest.length >= (SHORTEST[code] ?? SHORTEST_ELSEWHERE) ? rest : number);
}

const toNumber = (digits: string) => Number(digits.replace(/^0+/, '').slice(0, LONGEST)) || '';

/** Whether somebody is typing a country's code: "+" and "+6" say nothing yet, "+65" is Singapore's. */
export function isPartOfCode(text: string): boolean {
  const digits = /^\s*\+\s*(\d*)$/.exec(text)?.[1];
  if (digits === undefined) return false;
  const codes = COUNTRY_DIAL_CODES.map(({ dial_code }) => digitsOf(dial_code));
  return codes.some((code) => code.startsWith(digits)) && !codes.some((code) => digits.startsWith(code));
}

/** The code that a number of another country begins with, as in "+65 9123 4567". Undefined where `present` fits. */
export function findOtherCode(text: string, present: DialCode): DialCode | undefined {
  const digits = internationalDigits(text);
  const fits = ({ dial_code }: DialCode) => digits.startsWith(digitsOf(dial_code));
  if (fits(present)) return undefined;
  // Jamaica's "+1 876" begins like that of the United States.
  const length = ({ dial_code }: DialCode) => digitsOf(dial_code).length;
  return COUNTRY_DIAL_CODES.filter(fits).sort((a, b) => length(b) - length(a))[0];
}
