/*
 * Builds a page with three questions, each marked from 1 to 5, and hands it to `trialPage`
 * together with its style and the script that reports "complete".
 */
import { trialPage } from './trialPage';

/**
 * The radio buttons are invisible but still work: a tap on the label checks its button, and
 * `:has(:checked)` then colours the label.
 */
const STYLE = `
body{padding:72px 16px 32px}h1{margin:0 0 4px;font-size:24px}p{margin:0 0 24px;color:#666}
fieldset{margin:0 0 24px;padding:0;border:0}legend{margin-bottom:8px;font-weight:500}
label{display:inline-flex;align-items:center;justify-content:center;width:48px;height:48px;margin-right:8px;border:1px solid #dadada;border-radius:8px}
label:has(:checked){color:#fff;background:var(--own)}input{position:absolute;opacity:0}`;

const QUESTIONS = ['How easy was it to find a car?', 'How clear was the price?', 'Would you tell a friend?'];

/**
 * The index gives each question its own group, q0 to q2. With a shared name, a mark for one
 * question would clear the others.
 */
const question = (text: string, index: number) =>
  `<fieldset><legend>${text}</legend>${[1, 2, 3, 4, 5]
    .map((mark) => `<label><input type="radio" name="q${index}" value="${mark}">${mark}</label>`)
    .join('')}</fieldset>`;

/** Stands in for the survey service. */
export const surveyPage = (end: string) =>
  trialPage({
    ...{ title: 'How was it to book?', colour: '#5f56be', style: STYLE, end },
    body: `<h1>How was it to book?</h1><p>1 is poor, 5 is great.</p>
${QUESTIONS.map(question).join('')}<button value="done">Send</button>`,
    // On phones this page has no parent but itself.
    next: "parent.postMessage('complete', '*');",
  });
