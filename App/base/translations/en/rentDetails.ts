export const rentDetails = {
  fee_hours: '%{rate} (%{hours} hours or less)',
  fee_hours_note: 'Based on %{hours} hour booking pricing policy',
  fee_rate_note: 'Per day rate is based on Korvi Weekly/Monthly pricing',
  fee_additional_services: 'Additional services',
  deposit_held:
    'Your deposit will be refunded to you within *7 days after the booking is completed / cancelled*',
  deposit_on_hold: 'On-hold',
  deposit_returned: 'Your security deposit was refunded on *%{value}*',
  deposit_refunded: 'Refunded',
} as const;
