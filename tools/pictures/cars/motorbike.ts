/*
 * Draws a scooter as one string of SVG shapes, with its wheels on y 0 and negative y upwards.
 * drawMotorbike picks one of three flat drawings by the turn: the front end, the rear end or the
 * side. Nothing is projected, so a half-way view is the side drawing squeezed in length. Shapes
 * are painted in list order, so moving one changes what it covers.
 */
import { darker, ink, lighter } from '../palette';
import { at, box, circle, group, line, oval, shape } from '../svg';

const METAL = '#8A86A0';

/**
 * The centre lies one radius above the ground, so the tyre just touches y 0. The discs are stacked
 * from large to small: the pale one of 17 shows only as a ring 4 wide around the dark one of 13.
 */
const wheel = (x: number) =>
  circle(x, -27, 27, ink.tyre) +
  circle(x, -27, 17, '#E4E2EC') +
  circle(x, -27, 13, ink.tyre) +
  circle(x, -27, 5, METAL);

/** A scooter seen from its left, front to the left. */
const side = (paint: string) =>
  [
    oval(0, 0, 108, 7, '#1E1440', { opacity: 0.18 }),
    line('M-46 -112L-68 -30', METAL, 7),
    wheel(-70),
    wheel(66),
    line('M20 -26H84', METAL, 9),
    shape('M-96 -46Q-70 -74 -44 -50L-50 -44Q-70 -60 -92 -42Z', darker(paint, 0.15)),
    shape(
      'M-64 -118Q-46 -126 -38 -108L-24 -50H22Q30 -76 52 -82L102 -88Q98 -62 84 -52Q66 -62 48 -46L34 -28H-30Q-46 -34 -50 -56Z',
      paint,
    ),
    shape('M-38 -108L-24 -50H22L18 -42H-28Q-36 -46 -40 -66Z', darker(paint, 0.25)),
    shape('M14 -84Q16 -94 30 -93L92 -100Q106 -98 102 -87L50 -80Q32 -78 20 -76Q14 -78 14 -84Z', ink.tyre),
    shape('M98 -88L106 -80L96 -72Z', '#E0263F'),
    shape('M-66 -114Q-74 -106 -68 -96L-56 -98L-52 -112Z', '#FFF6D6'),
    line('M-50 -122L-26 -128', ink.tyre, 7),
    line('M-44 -124L-40 -146', METAL, 3),
    oval(-38, -150, 10, 7, ink.tyre, { turn: -15 }),
  ].join('');

/**
 * Front and rear share tyre, handlebar, mirrors and body. `rear` swaps the middle panel, lowers
 * the lamp from -110 to -82 and adds a dark plate below it.
 */
const end = (paint: string, lamp: string, rear: boolean) =>
  [
    oval(0, 0, 34, 6, '#1E1440', { opacity: 0.18 }),
    box(-8, -54, 16, 54, ink.tyre, { radius: 7 }),
    line('M-38 -122Q0 -112 38 -122', ink.tyre, 7),
    line('M-28 -122L-34 -146M28 -122L34 -146', METAL, 3),
    oval(-36, -150, 11, 7, ink.tyre),
    oval(36, -150, 11, 7, ink.tyre),
    shape('M-16 -122Q0 -132 16 -122L26 -84Q24 -44 12 -36H-12Q-24 -44 -26 -84Z', paint),
    rear
      ? shape('M-18 -104Q0 -114 18 -104L20 -90H-20Z', ink.tyre)
      : shape('M-9 -60H9L6 -38H-6Z', lighter(paint, 0.2)),
    box(-11, rear ? -82 : -110, 22, 13, lamp, { radius: 6 }),
    rear ? box(-11, -62, 22, 14, '#2B2B33', { radius: 2 }) : '',
  ].join('');

/** `turn` as for cars. Half-way views show the side a little shorter. */
export function drawMotorbike(paint: string, turn: number) {
  // Turns from 12 to 168, both included, fall through to the side view.
  if (turn < 12) return at(0, 0, end(paint, '#FFF6D6', false), 0.9);
  if (turn > 168) return at(0, 0, end(paint, '#E0263F', true), 0.9);
  // The side is longest at 90, where the factor is 0.9 and equals the height's. At 45 it is 0.68 +
  // 0.22 * 0.707, rounded to 0.84, and at 12 it is 0.73.
  const length = 0.68 + 0.22 * Math.sin((turn * Math.PI) / 180);
  return group(`scale(${Math.round(length * 100) / 100} 0.9)`, side(paint));
}
