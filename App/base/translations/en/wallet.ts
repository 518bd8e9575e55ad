export const wallet = {
  total_balance: 'Total balance',
  top_up: 'Top up',
  select_topup_method: 'Select top up method',
  enter_preferred_amt: 'Enter preferred amount',
  amt: 'Amount',
  recent_trans: 'Recent transactions',
  show_all: 'Show all',
  filters: 'Filters',
  show: 'Show',
  reset: 'Reset',
} as const;
