/*
 * Renders the text with various properties and reads the computed style, so what is tested is the
 * outcome of the whole order of styles. Most rows set rivals for the same style and name the
 * winner.
 */
import { render, screen } from '@testing-library/react';
import { AppText, type AppTextProps } from './AppText';

/**
 * Returns only the compared styles, and `toMatchObject` lets a row name just those it is about.
 */
const lookOf = (props: AppTextProps) => {
  render(<AppText {...props}>Text</AppText>);
  const { fontSize, color, fontFamily, textAlign, fontWeight, lineHeight } = getComputedStyle(
    screen.getByText('Text'),
  );
  return { fontSize, color, fontFamily, textAlign, fontWeight, lineHeight };
};

/**
 * `Colors.primary`, #8552F2, in the form in which computed styles give it.
 */
const PRIMARY = 'rgb(133, 82, 242)';

// The order of properties in a row does not matter: `display` beats `jumbo` because it stands
// later in the style table, giving 22 and not 26.
test.each<[AppTextProps, Partial<ReturnType<typeof lookOf>>]>([
  [{}, { fontSize: '14px', color: 'rgb(85, 85, 85)', fontFamily: 'QuattrocentoSans-Regular' }],
  [{ fs: 0, lh: 0 }, { fontSize: '14px' }],
  [
    { fs: 40, lh: 50 },
    { fontSize: '40px', lineHeight: '50px' },
  ],
  [{ fs: 40, caption: true }, { fontSize: '12px' }],
  [{ display: true, jumbo: true }, { fontSize: '22px' }],
  [{ mega: true, title: true }, { fontSize: '32px' }],
  [{ color: 'rgb(1, 2, 3)', white: true, error: true }, { color: 'rgb(1, 2, 3)' }],
  [{ color: 'rgb(1, 2, 3)', primaryColor: true }, { color: PRIMARY }],
  [{ baseLight: true, bold: true, italic: true }, { fontFamily: 'QuattrocentoSans-Regular' }],
  [{ alignRight: true, centered: true }, { textAlign: 'right' }],
  [{ fwBold: true, fw400: true }, { fontWeight: 'bold' }],
  [
    { mega: true, primaryColor: true, style: { fontSize: 9, color: 'rgb(1, 2, 3)' } },
    { fontSize: '9px', color: 'rgb(1, 2, 3)' },
  ],
])('%j', (props, expected) => {
  expect(lookOf(props)).toMatchObject(expected);
});

// 0 is falsy, so a plain truth check on the children would drop it.
test('a count of 0 is a text too', () => {
  const { container } = render(<AppText>{0}</AppText>);
  expect(container.textContent).toBe('0');
});
