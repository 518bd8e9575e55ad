/** What the card page says at the end, and what becomes of it. */
export const CARD_OUTCOMES = {
  success: { text: 'card_added', type: 'success', event: 'card_added' },
  error: { text: 'card_refused', type: 'danger', event: 'card_fail' },
  duplicate_card: { text: 'card_known', type: 'danger', event: 'card_duplicate' },
} as const;

export type CardOutcome = keyof typeof CARD_OUTCOMES;

export const isCardOutcome = (text: string): text is CardOutcome => Object.hasOwn(CARD_OUTCOMES, text);
