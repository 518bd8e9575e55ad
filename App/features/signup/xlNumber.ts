const XL_PREFIX = /^8(17|18|19|59|77|78)/;

/** Whether an Indonesian number, without its leading 0, is one of the operator XL. */
export const isXLPhoneNumber = (number: string | undefined): boolean =>
  number !== undefined && number.length >= 5 && XL_PREFIX.test(number);

/** Whether to warn somebody who came for the operator's benefits. A number hardly begun gives no reason to. */
export const isOtherOperator = (number: string, dialCode: string): boolean =>
  number.length >= 5 && (dialCode !== '+62' || !isXLPhoneNumber(number));
