/*
 * Builds the trial form on which somebody picks how adding a card should end. The three buttons
 * carry the outcomes success, error and duplicate_card as their values, and the script handed to
 * trialPage posts the chosen one to the app. The holder's name goes through `escaped` before it
 * enters the markup, and the country only selects the name printed on the card.
 */
import type { CountryCode } from 'App/services/records';
import { escaped } from './server/route';
import { trialPage } from './trialPage';

const NAMES: Record<CountryCode, string> = { MY: 'Korvi Malaysia', ID: 'Korvi Indonesia' };

/**
 * The card has no fixed height: its ratio makes the height follow the width of the screen.
 */
const STYLE = `
body{padding:8px 16px 32px}h1{margin:0 0 4px;font-size:24px}p{margin:0 0 20px;color:#666}
.card{display:flex;flex-direction:column;justify-content:space-between;aspect-ratio:1.7;margin-bottom:24px;padding:20px;border-radius:16px;color:#fff;background:linear-gradient(135deg,#8552f2,#5f56be);box-shadow:0 8px 20px #5f56be55}
.chip{width:44px;height:32px;border-radius:6px;background:#f2c230}.number{font-size:20px;letter-spacing:2px}.row{display:flex;justify-content:space-between;font-size:14px}`;

/** Stands in for the card provider's form. `end` is where it says how it went. */
export const cardPage = (country: CountryCode, holder: string, end: string) =>
  trialPage({
    ...{ title: 'Add a card', colour: '#8552f2', style: STYLE, end },
    body: `<h1>Add a card</h1><p>A trial page: no real card is needed. Choose how it ends.</p>
<div class="card" aria-hidden="true"><span class="chip"></span><span class="number">•••• •••• •••• ••••</span>
<span class="row"><span>${escaped(holder)}</span><span>${NAMES[country]}</span></span></div>
<button value="success">Add a new card</button><button value="error">The bank refuses the card</button>
<button value="duplicate_card">The card is there already</button>`,
    // `postMessage` is the app's, put there once the page has loaded.
    next: "window.postMessage(told.outcome, '*');",
  });
