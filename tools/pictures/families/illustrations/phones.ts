/*
 * Composes pictures around a phone, each built once at load and stored as a string under its name.
 * The drawing for the screen is nested inside `phone`, and `scene` then puts the whole in front of
 * a shared backdrop.
 */
import { car } from '../../car';
import { ink } from '../../palette';
import { at, box, circle, inside, line, picture, roundedBox } from '../../svg';
import { alertBadge, blob, clock, ground, phone, pin, plant, sparkle, text } from '../../things';

const scene = (...content: string[]) =>
  picture(240, 200, blob(120, 98, 232, 176), ground(120, 174, 180), ...content);

/**
 * Screen content uses coordinates centred on the phone. In `locationAccess` the streets run to x
 * -50 and 50, past the 80 wide box that spans -40 to 40, so `inside` is needed to cut them off.
 * The eyes in `fbError` are strokes only 0.1 long and 5 wide, so nearly all that shows of them is
 * the line cap.
 */
export const phones: Record<string, string> = {
  time: scene(
    at(
      84,
      94,
      phone(
        at(0, 4, car({ body: 'hatchback', colour: ink.purple, view: 'frontLeft' }), 0.26) +
          text(-26, 24, [52, 38], ink.lilac) +
          box(-26, 50, 52, 14, ink.purple, { radius: 7 }),
      ),
    ),
    at(166, 106, clock(), 1.35),
    at(168, 42, sparkle(), 1.4),
  ),
  update: scene(
    at(120, 98, phone(circle(0, 0, 28, ink.purple) + line('M0 12V-11M-10 -2L0 -12L10 -2', ink.white, 6))),
    at(52, 60, sparkle(), 1.6) +
      at(190, 130, sparkle(ink.amber), 1.6) +
      at(192, 54, sparkle(ink.purple), 1.2),
  ),
  locationAccess: scene(
    at(
      120,
      98,
      phone(
        inside(
          roundedBox(-40, -74, 80, 148, 5),
          line('M-50 -35L50 15M-15 -84L7 84M-50 63L50 -67', ink.white, 8),
        ) +
          circle(0, 16, 26, ink.purple, { opacity: 0.22 }) +
          at(0, 18, pin(), 1),
        '#CDEBE4',
      ),
    ),
    at(50, 152, plant(), 1.05),
    at(188, 62, sparkle(), 1.5),
  ),
  fbError: scene(
    at(
      120,
      98,
      phone(
        at(
          0,
          -12,
          circle(0, 0, 26, ink.mist) +
            line('M-9 -4V-3.900M9 -4V-3.9', ink.night, 5) +
            line('M-9 12Q0 4 9 12', ink.night, 3.5),
        ) + text(-26, 32, [52, 36], ink.lilac),
      ),
    ),
    at(168, 58, alertBadge(), 1.6),
    line('M38 84L54 92M34 112H52M42 138L56 128', ink.lilac, 5),
  ),
};
