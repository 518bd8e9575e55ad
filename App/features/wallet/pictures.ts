import type { Picture } from 'App/ui/theme/images/picture';
import { palette } from './theme';

/** The wallet's own pictures. Those without a tint are drawn in a colour of the configuration. */
export const pictures = {
  fuel: { source: require('@mdi/svg/svg/gas-station.svg') },
  topUp: { source: require('@mdi/svg/svg/wallet-plus.svg') },
  refund: { source: require('@mdi/svg/svg/cash-refund.svg') },
  car: { source: require('@mdi/svg/svg/car.svg') },
  arrow: { source: require('@mdi/svg/svg/chevron-right.svg'), tint: palette.lightGrey },
  cross: { source: require('@mdi/svg/svg/close.svg') },
  success: { source: require('@mdi/svg/svg/check-circle.svg'), tint: palette.green },
  failed: { source: require('@mdi/svg/svg/close-circle.svg'), tint: palette.red },
  pending: { source: require('@mdi/svg/svg/clock.svg'), tint: '#FFA100' },
  emptySheet: { source: require('@mdi/svg/svg/receipt-text-outline.svg'), tint: palette.lightGrey },
  question: { source: require('@mdi/svg/svg/help-circle-outline.svg') },
  filter: { source: require('@mdi/svg/svg/filter-variant.svg') },
  plus: { source: require('@mdi/svg/svg/plus-circle-outline.svg') },
  chosen: { source: require('@mdi/svg/svg/radiobox-marked.svg') },
  notChosen: { source: require('@mdi/svg/svg/radiobox-blank.svg'), tint: palette.lightGrey },
  tick: { source: require('@mdi/svg/svg/check-circle.svg') },
  visa: { source: require('simple-icons/icons/visa.svg'), tint: '#1A1F71' },
  mastercard: { source: require('../../Assets/Icons/master.svg') },
  card: { source: require('@mdi/svg/svg/credit-card-outline.svg'), tint: palette.grey },
} as const satisfies Record<string, Picture>;
