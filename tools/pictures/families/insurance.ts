/*
 * Makes the insurance pictures: a banner, wave strips for headers, benefit cards and insurer
 * badges. Each kind except the banner has its own builder that fixes canvas and background, so
 * entries supply only colour or content. All of it is evaluated once at load into strings.
 */
import { car } from '../car';
import { lettering } from '../lettering';
import { ink, lighter } from '../palette';
import { person } from '../person';
import { at, box, circle, line, picture, shape, turned } from '../svg';
import { blob, coin, key, rightBadge, shield, sparkle, steeringWheel } from '../things';

/** The back waves are paler, so that the header keeps its own colour where the text stands. */
const waves = (colour: string) =>
  picture(
    360,
    64,
    shape('M0 26Q45 -6 90 18T180 18T270 18T360 18V64H0Z', colour, 0.18),
    shape('M0 34Q60 56 120 36T240 36T360 36V64H0Z', colour, 0.3),
    shape('M0 52Q45 38 90 50T180 50T270 50T360 50V64H0Z', colour, 0.55),
  );

/**
 * Content shares a 200 by 140 canvas whose middle is (100, 70), which is also the centre of the
 * blob.
 */
const benefit = (...content: string[]) => picture(200, 140, blob(100, 70, 192, 128), ...content);

/**
 * The handle starts at y -14, well inside the canopy, so that no gap opens between them. At x 0
 * the scalloped lower edge lies at y 0.5, and the handle shows from there down to its hook.
 */
const umbrella = (colour: string) =>
  line('M0 -14V18Q0 25 7 25T14 19', colour, 4.5) +
  shape('M-28 4Q-26 -22 0 -23Q26 -22 28 4Q19 -3 9.5 4Q0 -3 -9.5 4Q-19 -3 -28 4Z', colour);

/** Plain badges in the place of the insurers' own. */
const insurer = (colour: string, mark: string, width: number) =>
  picture(width, 56, box(0, 0, width, 56, colour, { radius: 14 }), mark);

/**
 * The circles of `insuranceBanner` run past its frame on purpose of shape: the one at x 330 with
 * radius 130 would reach 460 on a canvas 360 wide. In `cashRebate` the inner note is inset by 8 on
 * each side, and both notes and the first coin share the centre (92, 74), so the equal turn of -6
 * keeps them aligned. A new badge must pass a width that fits its mark: 56 gives a square, 120
 * leaves room for lettering.
 */
export const insurance: Record<string, string> = {
  insuranceBanner: picture(
    360,
    220,
    box(0, 0, 360, 220, ink.purple),
    circle(330, 60, 130, lighter(ink.purple, 0.1)) + circle(20, 230, 90, ink.deep),
    at(282, 92, shield(ink.teal, ''), 1.5),
    at(276, 184, car({ body: 'sedan', colour: ink.yellow, view: 'frontLeft' }), 0.58),
    at(214, 60, sparkle(), 1.4) + at(340, 34, sparkle(ink.white), 1.2),
  ),
  InsuranceWavesPrimary: waves(ink.purple),
  InsuranceWavesGreen: waves(ink.teal),
  wheelMate: benefit(
    at(100, 60, person({ skin: 'tan', hair: 'cap', hairColour: ink.deep, shirt: '#A9C7EE' }), 0.7),
    at(100, 116, steeringWheel(ink.tyre), 0.9),
  ),
  cashRebate: benefit(
    box(34, 42, 116, 64, ink.leaf, { radius: 7, turn: -6 }),
    box(42, 50, 100, 48, lighter(ink.leaf, 0.3), { radius: 5, turn: -6 }),
    at(92, 74, coin(17)),
    at(150, 96, coin(20)) + at(164, 56, coin(13)),
  ),
  custodianService: benefit(
    at(84, 110, car({ body: 'hatchback', colour: ink.purple, view: 'frontLeft' }), 0.54),
    at(154, 76, shield(ink.teal), 0.72),
  ),
  replacementCar: benefit(
    at(92, 108, car({ body: 'city', colour: ink.amber, view: 'left' }), 0.62),
    at(150, 42, turned(16, key()), 1.05),
    at(40, 34, rightBadge(), 0.9),
  ),
  axaLogo: insurer(
    '#E8E6F8',
    at(28, 28, shield(ink.deep, ''), 0.4) +
      lettering('AXA', { x: 80, y: 28, height: 20, colour: ink.deep, weight: 1.3 }),
    120,
  ),
  allianzLogo: insurer(ink.mint, at(28, 28, umbrella(ink.teal), 0.74), 56),
};
