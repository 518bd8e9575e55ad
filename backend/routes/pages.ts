/*
 * Serves what can be seen without signing in: text pages, the survey, the map's style and letters,
 * and drawn pictures. Handlers return either Content with a type of its own or a plain value. An
 * unknown site, letter range or picture ends in found, while an unknown topic gets the general
 * page instead.
 */
import { createMapStyle } from '../data/mapStyle';
import { draw } from '../drawings';
import { glyphRange } from '../glyphs';
import { DAY, HOUR } from '../server/clock';
import { Content, escaped, found, open, type Route } from '../server/route';
import { surveyPage } from '../surveyPage';

const SITES: Record<string, string> = { my: 'Korvi Malaysia', id: 'Korvi Indonesia' };

/**
 * The first string of an entry is its title and each further one becomes a paragraph. The key
 * 'general' has to stay: the faq route asks for it, and page falls back to it.
 */
const TEXTS: Record<string, readonly [title: string, ...lines: string[]]> = {
  'terms-of-service': [
    'Terms of service',
    'Korvi brings people who have a car together with people who need one.',
    'You drive with a valid licence, return the car as you found it, and pay for what you booked.',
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
  'host-signup': ['Share your car', 'List your car in ten minutes and choose when it may be booked.'],
  general: [
    'Questions and answers',
    'How do I book? Choose a place and a time, pick a car, and send your request.',
    'When do I pay? When you book. If the host says no, you get everything back.',
  ],
};

function page(site: string, topic: string): Content {
  // A site such as 'sg' has no name here and ends as a missing page.
  const name = found(SITES[site], 'Page');
  // The last fallback counts only if 'general' were gone: the page would then have the site's name
  // as its title and no paragraphs.
  const [title, ...lines] = TEXTS[topic] ?? TEXTS.general ?? [name];
  // Only the lines are escaped. Title and site name go into the HTML as they are, so they must not
  // contain characters such as '<' or '&'.
  const paragraphs = lines.map((line) => `<p>${escaped(line)}</p>`).join('');
  return new Content(
    'text/html; charset=utf-8',
    `<!doctype html><html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title} - ${name}</title><style>body{font:16px/1.6 sans-serif;color:#333;max-width:40em;margin:24px auto;padding:0 16px}
h1{color:#5f56be;font-size:24px}small{color:#777}</style></head>
<body><small>${name}</small><h1>${title}</h1>${paragraphs}</body></html>`,
  );
}

/** Drawn once, when somebody first looks at a map. */
let mapStyle: ReturnType<typeof createMapStyle> | undefined;

export const pageRoutes: Route[] = [
  open('GET', '/site/:site/:topic', ({ params }) => page(params.site, params.topic)),
  open('GET', '/site/:site/faq/:topic', ({ params }) => page(params.site, 'general')),
  open('GET', '/survey/s/:token', ({ params }) =>
    surveyPage(`/survey/s/${encodeURIComponent(params.token)}`),
  ),
  open('POST', '/survey/s/:token/done', () => ({ outcome: 'done' })),
  open('GET', '/map/style.json', () => {
    // Later requests get this same object, so nobody may change it after it was made.
    mapStyle ??= createMapStyle();
    return mapStyle;
  }),
  open('GET', '/map/glyphs/:font/:range', ({ params }) => {
    // '256-511' gives 256. A range that is not a number gives NaN, which fails both comparisons
    // below and so ends as a missing file.
    const [first = Number.NaN] = params.range.split('-').map(Number);
    // Letters come in blocks of 256, so 0, 256 or 512 may start a range but 100 may not, and
    // 65,536 is already past the last block. Neither the end of the range nor the font is looked
    // at: '0-10' gets the same file as '0-255'.
    const letters = found(first % 256 === 0 && first < 65_536 ? glyphRange(first) : null, 'File');
    return new Content('application/x-protobuf', letters, DAY / 1000);
  }),
  open('GET', '/picture/:kind/:name', ({ params }) => {
    // Kind and name come from the address as they are, so a pair that draw has nothing for must
    // end here.
    const drawing = found(draw(params.kind, params.name), 'Picture');
    return new Content('image/svg+xml', drawing, HOUR / 1000);
  }),
];
