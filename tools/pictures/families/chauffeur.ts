/*
 * Draws the icons, badge, banner, map pins and blank avatar of a service with a driver, each a
 * finished picture stored under its key. The steering wheel and the purple recur to tie them
 * together. Both map pins come from `marker`, which lays a coloured pin over a slightly larger
 * white one to leave a white rim, and then adds a sign.
 */
import { car } from '../car';
import { lettering } from '../lettering';
import { ink } from '../palette';
import { person } from '../person';
import { at, box, circle, line, picture, shape } from '../svg';
import { blob, ground, sparkle, steeringWheel } from '../things';

/** A map pin whose tip is the middle of the lower edge. */
const marker = (colour: string, sign: string) =>
  picture(
    44,
    47,
    shape('M22 47Q4 32 4 19A18 18 0 0 1 40 19Q40 32 22 47Z', ink.white),
    shape('M22 43.500Q6.5 30 6.5 19A15.5 15.5 0 0 1 37.5 19Q37.5 30 22 43.500Z', colour),
    sign,
  );

/**
 * Signs are not moved by `marker`, so they are drawn in the pin's own coordinates, around the
 * middle of its head at 22,19.
 */
const flag = line('M17 27V11', ink.white, 2.6) + shape('M18 11Q23 8 29 11V20Q23 17 18 20Z', ink.white);
const rider = circle(22, 14, 4.5, ink.white) + shape('M13 27Q13 20 22 20T31 27Z', ink.white);

/**
 * Pickup and drop-off differ in both colour and sign, so they can be told apart without relying on
 * colour.
 */
export const chauffeur: Record<string, string> = {
  WM_Icon: picture(48, 48, circle(24, 24, 24, ink.white), at(24, 24, steeringWheel(ink.purple), 0.6)),
  wm_banner: picture(
    200,
    150,
    blob(100, 76, 194, 140),
    ground(100, 140, 160),
    at(118, 132, car({ body: 'sedan', colour: ink.purple, view: 'frontRight' }), 0.56),
    at(52, 64, person({ skin: 'tan', hair: 'cap', hairColour: ink.deep, shirt: '#A9C7EE' }), 0.68),
    at(176, 30, sparkle(), 1.3),
  ),
  service_by_mubla: picture(
    120,
    32,
    box(0, 0, 120, 32, ink.pale, { radius: 16 }),
    circle(16, 16, 12, ink.purple) + at(16, 16, steeringWheel(ink.white), 0.26),
    lettering('MUBLA', { x: 70, y: 16, height: 12, colour: ink.deep, weight: 1.3 }),
  ),
  pickup_point: marker(ink.purple, flag),
  wm_dropoff_point: marker(ink.teal, rider),
  avatar: picture(
    96,
    96,
    circle(48, 48, 48, ink.mist),
    circle(48, 38, 16, ink.lilac),
    shape('M16 84Q18 58 48 58T80 84Q66 96 48 96T16 84Z', ink.lilac),
  ),
};
