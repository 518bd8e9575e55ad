/*
 * Checks how readMarkdown cuts up a line: marked parts get a look or a link, and the rest stays as
 * typed, including lone asterisks and a link that is not https.
 */
import { readMarkdown } from './Markdown';

/**
 * A link takes the place of the look here, so the look of links is not compared.
 */
const looks = (line: string) => readMarkdown(line).map(({ text, link, look }) => [text, link ?? look]);

test.each([
  ['Up to 3* or 5* workshops', [['Up to 3* or 5* workshops', undefined]]],
  [
    '**Agreed** value, *always*',
    [
      ['Agreed', { bold: true }],
      [' value, ', undefined],
      ['always', { italic: true }],
    ],
  ],
  [
    'Cover [for cars] as in the [terms](https://korvi.test/terms)',
    [
      ['Cover [for cars] as in the ', undefined],
      ['terms', 'https://korvi.test/terms'],
    ],
  ],
  ['[terms](javascript:alert(1))', [['[terms](javascript:alert(1))', undefined]]],
])('only what is marked up in "%s" looks so', (line, pieces) => {
  expect(looks(line)).toEqual(pieces);
});
