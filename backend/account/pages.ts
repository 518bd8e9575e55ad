/*
 * Answers with web pages built from the constants here. A site page joins a site's name with the
 * text of a topic; a survey page hands its form, style and closing script to `trialPage`. The
 * survey's token serves just to build the address that follows the form, and the POST below it
 * answers `done` without reading or storing the marks.
 */
import { found } from 'backend/base/refusal';
import { Content, escaped, open, type Route } from 'backend/base/route';
import { trialPage } from 'backend/base/trialPage';

/**
 * The keys are the `:site` part of an address. The names appear in the browser's title and in the
 * small line above the heading.
 */
const SITES: Record<string, string> = {
  my: 'Korvi Malaysia',
  id: 'Korvi Indonesia',
  chauffeur: 'Wheelmate',
};

/**
 * The keys are the `:topic` part of an address. The first string is the heading, and each further
 * one becomes a paragraph. `general` has a second role as the text for topics without an entry,
 * and the `faq` address shows it whatever its topic is.
 */
const TEXTS: Record<string, readonly [title: string, ...lines: string[]]> = {
  'terms-of-service': [
    'Terms of service',
    'Korvi brings people who have a car together with people who need one.',
    'You drive with a valid licence, return the car as you found it, and pay for what you booked.',
    'These are sample terms of the local back end. They bind nobody.',
  ],
  terms: [
    'Terms of the Wheelmate service',
    'A driver takes you home in your own car. Petrol, tolls and parking are yours to pay.',
    'Whoever calls a driver off within three hours of the start pays a part of the price.',
    'These are sample terms of the local back end. They bind nobody.',
  ],
  'privacy-policy': [
    'Privacy policy',
    'Your documents are used to check who you are and are shown to nobody else.',
    'You can ask for a copy of your data, or have it deleted, at any time.',
    'This is a sample policy of the local back end.',
  ],
  'trust-and-safety': [
    'Trust and safety',
    'Every member shows an identity card and a driving licence before the first trip.',
    'Both sides photograph the car at pick-up and return.',
  ],
  'insurance-terms': [
    'Terms of a car insurance quotation',
    'A quotation holds for 14 days, for the car and the owner that you have named.',
    'These are sample terms of the local back end. They bind nobody.',
  ],
  'insurance-purchase-terms': [
    'Terms of car insurance',
    'The cover begins on the day that your policy names.',
    'These are sample terms of the local back end. They bind nobody.',
  ],
  'insurance-questions': [
    'Questions about car insurance',
    'What is a no-claim discount? It grows with every year in which you make no claim.',
    'When does my new policy begin? On the day after the old one ends.',
  ],
  'host-signup': ['Share your car', 'List your car in ten minutes and choose when it may be booked.'],
  general: [
    'Questions and answers',
    'How do I book? Choose a place and a time, pick a car, and send your request.',
    'When do I pay? When you book. If the host says no, you get everything back.',
  ],
};

/**
 * An unknown site is refused, while an unknown topic still gets a page: `/site/id/refunds` shows
 * 'Questions and answers' under the name 'Korvi Indonesia'.
 */
function sitePage(site: string, topic: string): Content {
  const name = found(SITES[site], 'Page');
  // Without a `general` entry, the site's name would be the heading and no paragraph would follow.
  const [title, ...lines] = TEXTS[topic] ?? TEXTS.general ?? [name];
  // Each line is escaped before its tags are put around it, so the tags themselves stay markup.
  const paragraphs = lines.map((line) => `<p>${escaped(line)}</p>`).join('');
  return new Content(
    'text/html; charset=utf-8',
    `<!doctype html><html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title} - ${name}</title><style>body{font:16px/1.6 sans-serif;color:#333;max-width:40em;margin:24px auto;padding:0 16px}
h1{color:#5f56be;font-size:24px}small{color:#777}</style></head>
<body><small>${name}</small><h1>${title}</h1>${paragraphs}</body></html>`,
  );
}

/**
 * The radio buttons are made transparent instead of being removed with `display: none`, so the
 * keyboard can still reach them. What one sees is the label: a square of 48 pixels that takes the
 * colour `--own` while the button inside it is checked. This style uses `--own` but does not set
 * it.
 */
const SURVEY_STYLE = `
body{padding:72px 16px 32px}h1{margin:0 0 4px;font-size:24px}p{margin:0 0 24px;color:#666}
fieldset{margin:0 0 24px;padding:0;border:0}legend{margin-bottom:8px;font-weight:500}
label{display:inline-flex;align-items:center;justify-content:center;width:48px;height:48px;margin-right:8px;border:1px solid #dadada;border-radius:8px}
label:has(:checked){color:#fff;background:var(--own)}input{position:absolute;opacity:0}`;

/**
 * The position of a question gives its marks their field name, so a new order changes which
 * question `q0` stands for.
 */
const QUESTIONS = ['How easy was it to find a car?', 'How clear was the price?', 'Would you tell a friend?'];

/**
 * Buttons of the same name exclude each other, which allows one mark for each question. The first
 * question gets five buttons named `q0` with the values 1 to 5, and the second gets `q1`.
 */
const question = (text: string, index: number) =>
  `<fieldset><legend>${text}</legend>${[1, 2, 3, 4, 5]
    .map((mark) => `<label><input type="radio" name="q${index}" value="${mark}">${mark}</label>`)
    .join('')}</fieldset>`;

/** Stands in for the survey service. */
const surveyPage = (end: string) =>
  trialPage({
    title: 'How was it to book?',
    colour: '#5f56be',
    style: SURVEY_STYLE,
    end,
    body: `<h1>How was it to book?</h1><p>1 is poor, 5 is great.</p>
${QUESTIONS.map(question).join('')}<button value="done">Send</button>`,
    // In a browser `parent` is the app around this page. On phones it is the page itself, where the app listens.
    next: "parent.postMessage('complete', '*');",
  });

/** The operator's web site, as far as the app opens it. */
export const pageRoutes: Route[] = [
  open('GET', '/site/:site/:topic', ({ params }) => sitePage(params.site, params.topic)),
  open('GET', '/site/:site/faq/:topic', ({ params }) => sitePage(params.site, 'general')),
  open('GET', '/survey/s/:token', ({ params }) =>
    surveyPage(`/survey/s/${encodeURIComponent(params.token)}`),
  ),
  open('POST', '/survey/s/:token/done', () => ({ outcome: 'done' })),
];
