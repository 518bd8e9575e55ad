/** No national number is shorter, once its leading zero is gone. */
const SHORTEST = 8;
/** Countries that share "+1" or "+7" have long numbers, which may begin with that digit. */
const SHORTEST_AFTER_ONE_DIGIT = 10;

/**
 * The national number as it is sent, without its leading zero. People also type or paste it with the country's code,
 * which stands in a field of its own. Of other texts what follows the first other character falls away.
 */
export function readPhoneNumber(text: string, dialCode: string): number | '' {
  const code = dialCode.replace(/\D/g, '');
  const international = text.trim().replace(/^00/, '+');
  if (international.startsWith(`+${code}`)) {
    return Number(international.slice(code.length + 1).replace(/\D/g, '')) || '';
  }
  const number = Number.parseInt(text, 10) || '';
  const rest = String(number).startsWith(code) ? String(number).slice(code.length) : '';
  const shortest = code.length === 1 ? SHORTEST_AFTER_ONE_DIGIT : SHORTEST;
  return rest.length >= shortest ? Number(rest) : number;
}
