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
  withdraw_free: 'You can withdraw your booking free-of-charge within 12 hours from your booking time',
  cancel_question: 'Cancel booking?',
  cancel_question_text: 'You won’t be able to reverse this later',
  booking_ended: 'Your request has been submitted',
  payment_not_found: 'This payment cannot be continued here. Please contact Korvi.',
  profile_deadline_label: 'Incomplete profile',
  profile_deadline_text: 'Complete your profile to secure your booking before %{value}',
} as const;
