/*
 * Builds four backgrounds as SVG strings, each put together once when the module loads, and a palm
 * that other pictures can plant where they like. Each background is a list painted from back to
 * front, starting with a fill of the whole area. The ground is painted late on purpose: it hides
 * the feet of towers, trees and walls, which reach a few units below its edge.
 */
import { ink, lighter, mix } from '../palette';
import { at, box, circle, line, oval, shape } from '../svg';

/** Backgrounds for pictures of cars, 360 x 240, with the ground from 150 down. */

const tree = (x: number, y: number, size: number, leaf: string = ink.leaf) =>
  at(
    x,
    y,
    line('M0 0V-34', '#8B6B5C', 5) +
      circle(0, -46, 20, leaf) +
      circle(-13, -34, 13, leaf) +
      circle(14, -33, 14, leaf),
    size,
  );

/**
 * The trunk's foot is at 0,0, so `x` and `y` say where the palm stands. The fronds form one path
 * that keeps coming back to 6 -66, the top of the trunk.
 */
export const palm = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    line('M0 0Q-4 -34 6 -66', '#A98467', 5) +
      shape(
        'M6 -66Q-14 -86 -32 -64Q-14 -74 6 -66Q-16 -66 -24 -44Q-10 -60 6 -66Q28 -86 42 -62Q26 -74 6 -66Q26 -64 32 -42Q20 -60 6 -66Q4 -86 -10 -92Q4 -80 6 -66Q16 -88 26 -90Q12 -78 6 -66Z',
        ink.leaf,
      ),
    size,
  );

/**
 * `x` is the left edge. The extra 4 put the rounded lower corners below the ground line: a height
 * of 62 runs from y 88 to 154.
 */
const tower = (x: number, width: number, height: number, colour: string) =>
  box(x, 150 - height, width, height + 4, colour, { radius: 3 });

/**
 * The towers leave 116 to 236 free, which is where the street has its trees.
 */
const skyline = (colour: string) =>
  [
    tower(18, 30, 62, colour),
    tower(54, 22, 86, colour),
    tower(82, 34, 48, colour),
    tower(236, 26, 72, colour),
    tower(268, 34, 50, colour),
    tower(308, 24, 94, colour),
    shape('M65 66L65 50M65 64V48', colour),
  ].join('');

const street = [
  shape('M0 0H360V240H0Z', '#BDE8FF'),
  circle(300, 44, 18, '#FFF3C4'),
  skyline('#EEF9FF'),
  tree(138, 152, 0.8),
  tree(214, 152, 0.7, '#63C2AE'),
  shape('M0 148H360V240H0Z', '#E2E7FB'),
  shape('M0 148H360V156H0Z', '#F6F6FB'),
  line('M10 226H70M110 226H170M210 226H270M310 226H350', '#B9C2EA', 4),
].join('');

/**
 * Both floor lines spread outwards as they come down, from 52 to 6 and from 308 to 354, which
 * gives the floor its depth.
 */
const carPark = [
  shape('M0 0H360V240H0Z', '#EFE6FF'),
  shape('M0 24H360V34H0ZM0 62H360V70H0Z', '#DCCBFF'),
  box(30, 0, 18, 152, '#C9B8F2'),
  box(312, 0, 18, 152, '#C9B8F2'),
  box(36, 84, 6, 30, ink.yellow, { radius: 2 }),
  box(318, 84, 6, 30, ink.yellow, { radius: 2 }),
  shape('M0 150H360V240H0Z', '#E2DAFC'),
  line('M52 158L6 236M308 158L354 236', '#C2B2F5', 5),
].join('');

/**
 * The sea reaches down to 156, below the sand's wavy edge, so no sky shows through between them.
 */
const beach = [
  shape('M0 0H360V240H0Z', '#BDEDFF'),
  circle(70, 50, 20, '#FFE9A8'),
  shape('M0 112H360V156H0Z', '#52D9E8'),
  shape('M210 112Q250 84 290 98T360 92V112Z', mix(ink.leaf, '#CDEBF5', 0.35)),
  shape('M0 146Q90 136 180 146T360 142V240H0Z', '#FFE9B5'),
  shape('M0 180Q180 168 360 180V240H0Z', '#FFF6E3'),
  palm(40, 156, 1.25),
  palm(322, 154, 1.05),
].join('');

const house = [
  shape('M0 0H360V240H0Z', '#C6EEFF'),
  oval(60, 150, 90, 52, '#93E6AC'),
  oval(320, 150, 80, 44, '#93E6AC'),
  shape('M96 76L180 34L264 76Z', '#F08A68'),
  box(108, 74, 144, 80, '#FFF7EC'),
  box(122, 92, 34, 62, lighter(ink.deep, 0.35), { radius: 3 }),
  box(176, 92, 60, 34, ink.glass, { radius: 3 }),
  tree(46, 154, 1),
  tree(310, 154, 1.1, '#63C2AE'),
  shape('M0 150H360V240H0Z', '#F3F2FC'),
  shape('M0 150H360V158H0Z', '#78DB9C'),
].join('');

export const places = { street, carPark, beach, house } as const;
/**
 * Taken from the keys, so a background added to `places` becomes a valid name by itself.
 */
export type Place = keyof typeof places;
