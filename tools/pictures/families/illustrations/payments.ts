/*
 * Builds the payment pictures as strings when the module loads. Three go through `paying`, which
 * gives them the same tilted bank card and lets them differ in badge and extras, while
 * `walletPendingPayment` hands its own wallet straight to `scene`.
 */
import { ink } from '../../palette';
import { at, picture, turned } from '../../svg';
import {
  bankCard,
  blob,
  coin,
  ground,
  rightBadge,
  sparkle,
  waitBadge,
  wallet,
  wrongBadge,
} from '../../things';

/** These stand on white and on the purple of the brand. */
const scene = (...content: string[]) =>
  picture(240, 200, blob(120, 98, 232, 176), ground(120, 174, 160), ...content);

/**
 * The badge is passed after the card because SVG paints later elements over earlier ones.
 */
const paying = (badge: string, ...content: string[]) =>
  scene(at(112, 94, turned(-10, bankCard()), 1.4), at(176, 134, badge, 1.9), ...content);

export const payments: Record<string, string> = {
  paymentSuccess: paying(
    rightBadge(),
    at(48, 44, sparkle(), 1.6),
    at(196, 50, sparkle(ink.amber), 1.4),
    at(70, 156, coin(12)),
  ),
  paymentFail: paying(wrongBadge()),
  pendingPayment: paying(waitBadge()),
  walletPendingPayment: scene(
    at(112, 100, wallet(), 1.3),
    at(182, 142, waitBadge(), 1.8),
    at(80, 34, coin(12)),
    at(116, 24, coin(14)),
  ),
};
