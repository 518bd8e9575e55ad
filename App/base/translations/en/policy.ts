export const policy = {
  // The policy
  policy_tab: 'Policy',
  policy_benefits_tab: 'Benefits',
  policy_payment_tab: 'Payment',
  policy_not_active:
    'This insurance policy is not active yet. Policy details will be sent within 2 working days.',
  policy_insurer: 'Insurer information',
  policy_insurer_contact: 'General contact',
  policy_breakdown: 'Breakdown assist (24/7)',
  policy_contact_now: 'Contact Now',

  // Its benefits
  benefits_title: 'Pick your benefit',
  benefits_subtitle: 'Enjoy KORVI perks and benefit that comes with your insurance plan',
  benefit_wheelmate: 'Wheelmate Service',
  benefit_rebate: 'Cash Rebate',
  benefit_car: 'Temporary Replacement Car',
  benefit_custodian: 'KORVI Custodian Service',
  benefit_balance: 'Balance Remaining',
  benefit_redeemed: 'Fully Redeemed',
  benefit_overview_tab: 'Overview',
  benefit_activity_tab: 'Activities',
  benefit_claim_btn: 'claim now',
  benefit_request_btn: 'request now',
  benefit_copy_code: 'Copy the code',
  benefit_code_copied: 'Code copied to clipboard',
  benefit_code_hint: 'Copy the code and use it in our wheel mate service when you checkout.',
  benefit_not_claimed: 'Your claim could not be sent. Open the benefit to try again.',
  benefit_no_claims: 'You have not claimed this benefit yet.',
  benefit_get: 'What’ll You Get',
  benefit_duration: 'Service Duration',
  benefit_eligibility: 'Eligibility To Claim',
  benefit_documents: 'Documents To Prepare',
  benefit_how: 'How To Get It',
  benefit_no_documents: 'None',
  benefit_wheelmate_get: 'A personal driver who will drive you anywhere for your convenience',
  benefit_wheelmate_duration: '2 Hours (per trip)',
  benefit_wheelmate_eligibility: 'You can claim this perk without any prior terms',
  benefit_wheelmate_how:
    'Simply click the “CLAIM NOW” button below and fill out the information needed to claim this perk',
  benefit_rebate_get: '6.5% cash back of your total premium to your linked bank account on KORVI',
  benefit_rebate_eligibility:
    '• First 1000 user to purchase an insurance policy with us\n• List your car on Korvi\n• Add your account details on Korvi',
  benefit_rebate_how:
    'You will automatically receive this perk when you have checked all the requirements. Your cash back will be credited to your bank account linked with KORVI within 14-21 days',
  benefit_car_get: 'A replacement car by us for your own personal use',
  benefit_car_duration: 'Depending on your credit value claim',
  benefit_car_eligibility:
    'You can claim this perk if you have renewed your policy with us and you are an existing host on KORVI',
  benefit_car_documents: '• Photo of car being repair in the workshop\n• A copy of police report',
  benefit_car_how:
    'Simply click the “REQUEST NOW” button below and fill out the informations needed to claim this perk',
  benefit_custodian_how:
    'Simply click the “CLAIM NOW” button below and tell us in the chat what has happened',

  // A replacement car
  replacement_title: 'Benefit request',
  replacement_workshop: 'Photo of your car in a workshop',
  replacement_police: 'Copy of police report',
  replacement_police_caption: 'Upload supporting documents',
  replacement_credit: 'Credit value',
  replacement_credit_caption: 'Use the slider to determine the credit value you want to claim',
  replacement_available: 'Credit available: %{value}',
  replacement_amount: 'Claim amount',
  replacement_left: 'Credit left after claim',
  replacement_used_up:
    'You won’t be able to claim for replacement car next time if you finished your credits.',
  replacement_submit_btn: 'Submit request',
  claim_submitted_title: 'Your request has been submitted',
  claim_submitted_text: 'Sit back and relax while we process your claim.',
  claim_wheelmate_title: 'Wheelmate claimed succesfully',
  claim_wheelmate_text: 'View your redeemed wheel mate promo from the activities tab.',
  claim_okay_btn: 'okay',
} as const;
