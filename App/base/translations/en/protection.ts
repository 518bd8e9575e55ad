export const protection = {
  'basic-protection_title': 'No Insurance',
  'basic-protection_details':
    '• Cost: 0% of the trip price\n• Liability towards others: not covered\n• Minor and major damage: not covered\n• Mechanical damage: not covered',
  'gold-plan_title': 'Gold Plan',
  'gold-plan_details':
    "• Cost: 100% of the trip price\n• Liability towards others: covered up to the limit of the policy\n• Minor and major damage: covered beyond the host's own responsibility\n• Mechanical damage: not covered\n• Vehicles above the market value stated in the policy: not covered",
  'silver-plan_title': 'Silver Plan',
  'silver-plan_details':
    "• Cost: 40% of the trip price\n• Liability towards others: covered up to the limit of the policy\n• Minor and major damage: covered beyond the host's own responsibility\n• Mechanical damage: not covered\n• Vehicles above the market value stated in the policy: not covered",
  'purple-plan_title': 'Purple Plan',
  'purple-plan_details':
    "• Cost: 20% of the trip price\n• Liability towards others: covered up to the limit of the policy\n• Minor and major damage: covered beyond the host's own responsibility\n• Mechanical damage: not covered\n• Vehicles above the market value stated in the policy: not covered",
} as const;
