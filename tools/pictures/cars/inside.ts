/*
 * Draws fixed pictures of a car's dashboard, its front and back seats and its open boot. Unlike
 * the cars seen from outside they use no measures or camera: the numbers are places on the 360 x
 * 240 picture. Shapes are painted in the order written, and many run on beneath the next one, so
 * moving a line can bare an edge. The first three pictures are made once, when the module loads;
 * the boot is drawn on each call, as it can be full or empty.
 */
import { darker, ink, lighter } from '../palette';
import { at, box, circle, line, oval, picture, shape } from '../svg';
import { suitcase } from '../things';

/** The inside of a car that is driven on the left side of the road, 360 x 240. */

const TRIM = '#4A4468';
/**
 * Used for the seats of all three pictures, so that they look like the same car; the lighter and
 * darker cushions are mixed from it.
 */
const LEATHER = '#A68FE8';

/**
 * Sky, sun and hills down to `height`. The dashboard asks for 118, although its own upper edge
 * begins at 112, so that no gap opens between them.
 */
const outside = (height: number) =>
  [
    box(0, 0, 360, height, '#D5EAF8'),
    circle(70, 46, 16, '#FFF0B8'),
    shape(
      `M0 ${height}V${height - 40}Q60 ${height - 66} 130 ${height - 40}T270 ${height - 46}T360 ${height - 30}V${height}Z`,
      '#A9DCCB',
    ),
  ].join('');

/**
 * Drawn around 0,0 and put in place by `at`. The ring covers 38.5 to 49.5 from its middle, so the
 * spokes, which reach 42, end inside it.
 */
const steering = `<circle cx="0" cy="0" r="44" fill="none" stroke="${ink.tyre}" stroke-width="11"/>`;

/**
 * From far to near: the view, the frame of the windscreen, the dashboard, the gear lever, the
 * dials, then the steering wheel over them, and last the seats at the lower edge. Dials and
 * steering wheel share the middle x = 276, right of the picture's middle at 180, so they must be
 * moved together.
 */
export const dashboard = picture(
  360,
  240,
  outside(118),
  shape('M0 0H360V18Q180 2 0 18Z', TRIM),
  shape('M0 0H22L4 120H0ZM360 0H338L356 120H360Z', TRIM),
  box(156, 14, 48, 17, ink.tyre, { radius: 7 }),
  shape('M0 112Q180 78 360 112V240H0Z', TRIM),
  shape('M0 134Q180 104 360 134V142Q180 112 0 142Z', lighter(TRIM, 0.22)),
  box(28, 156, 92, 34, lighter(TRIM, 0.1), { radius: 6 }),
  line('M64 164H84', ink.lilac, 3.5),
  box(146, 122, 68, 44, ink.tyre, { radius: 6 }),
  box(151, 127, 58, 34, '#7FD0D6', { radius: 3 }),
  line('M154 152L172 140L186 148L204 132', ink.white, 3.5),
  circle(178, 144, 4, ink.purple),
  shape('M150 174H210L222 240H138Z', darker(TRIM, 0.35)),
  line('M180 212V190', '#B9B4D0', 6),
  circle(180, 186, 10, ink.tyre),
  shape('M230 132Q234 98 276 98T322 132V146H230Z', ink.tyre),
  line('M250 122A10 10 0 0 1 268 122M284 122A10 10 0 0 1 302 122', ink.lilac, 3),
  line('M259 123L264 116M293 123L289 115', ink.amber, 2.5),
  at(276, 180, steering + shape('M-42 -4H42L16 14L8 40H-8L-16 14Z', ink.tyre) + circle(0, 4, 11, ink.purple)),
  shape('M0 240V214Q30 196 66 210Q86 218 88 240ZM360 240V222Q330 204 300 214Q284 220 280 240Z', LEATHER),
);

/**
 * A seat around 0,0, from -104 at the headrest to 88 at the cushion. `width` changes the back and
 * the cushion; the headrest stays 60 wide. The back goes down to 52 and the cushion begins at 40,
 * so it must be painted later to hide the back's lower edge.
 */
const seat = (width: number) => {
  const half = width / 2;
  return [
    line(`M-14 -74V-58M14 -74V-58`, '#C9C4DE', 5),
    box(-30, -104, 60, 36, LEATHER, { radius: 14 }),
    shape(
      `M${-half + 8} 52Q${-half - 6} -40 ${-half + 16} -58H${half - 16}Q${half + 6} -40 ${half - 8} 52Z`,
      LEATHER,
    ),
    shape(
      `M${-half + 26} 52Q${-half + 18} -30 ${-half + 30} -44H${half - 30}Q${half - 18} -30 ${half - 26} 52Z`,
      lighter(LEATHER, 0.3),
    ),
    box(-half, 40, width, 48, darker(LEATHER, 0.1), { radius: 18 }),
    box(-half + 20, 44, width - 40, 30, lighter(LEATHER, 0.16), { radius: 12 }),
  ].join('');
};

/**
 * Shared by both pictures of seats, so a change here shows in both. It fills the whole picture and
 * must come first.
 */
const cabin = [
  box(0, 0, 360, 240, '#E4DDF6'),
  shape('M0 0H360V24Q180 8 0 24Z', '#CFC5EA'),
  shape('M12 44Q60 30 110 32V112H4ZM348 44Q300 30 250 32V112H356Z', '#D5EAF8'),
  shape('M128 34H232V92H128Z', '#D5EAF8'),
  shape('M0 196H360V240H0Z', '#8D84B4'),
].join('');

/**
 * The seats stand evenly about the middle, at 180 - 88 and 180 + 88. Being 126 wide, they leave
 * 155 to 205 free, where the 36 wide console fits. The belts come last, as they lie over the
 * seats.
 */
export const frontSeats = picture(
  360,
  240,
  cabin,
  at(92, 138, seat(126)),
  at(268, 138, seat(126)),
  box(162, 150, 36, 90, TRIM, { radius: 10 }),
  line('M180 172V150', '#B9B4D0', 5),
  circle(180, 146, 9, ink.tyre),
  line('M148 50Q142 100 122 172M212 50Q218 100 238 172', ink.tyre, 5),
);

/**
 * The posts reach down to 74, below the upper edge of the bench at 72, which is painted later and
 * hides their ends.
 */
const headrest = (x: number) =>
  line(`M${x - 9} 74V64M${x + 9} 74V64`, '#C9C4DE', 4) + box(x - 26, 40, 52, 28, LEATHER, { radius: 12 });

/**
 * The lighter panels leave gaps at 126 to 138 and 222 to 234; the red buckles at 132 and 228 stand
 * in the middle of these. Whoever moves the panels must move the buckles too.
 */
export const backSeats = picture(
  360,
  240,
  cabin,
  [90, 180, 270].map(headrest).join(''),
  shape('M34 170Q28 90 50 72H310Q332 90 326 170Z', LEATHER),
  shape(
    'M52 164Q48 100 62 86H126V164ZM138 164V86H222V164ZM234 164V86H298Q312 100 308 164Z',
    lighter(LEATHER, 0.3),
  ),
  box(24, 156, 312, 54, darker(LEATHER, 0.1), { radius: 20 }),
  shape(
    'M44 162H128V194H50Q38 180 44 162ZM138 162H222V194H138ZM232 162H316Q322 180 310 194H232Z',
    lighter(LEATHER, 0.16),
  ),
  line('M132 150V166M228 150V166', ink.red, 6),
);

/** The open back of a car. */
export const boot = (luggage: boolean) => {
  // Lid and body share this one colour, the lid a little darker; a caller cannot choose another.
  const paint = ink.purple;
  // What lies in the boot is painted last, over its floor. With `luggage` these are two suitcases,
  // the second overlapping the first, and a bag; without it two thin lines mark the empty floor.
  return picture(
    360,
    240,
    box(0, 0, 360, 240, '#DDEBFA'),
    shape('M0 186H360V240H0Z', '#B9BACB'),
    box(76, 196, 34, 32, ink.tyre, { radius: 8 }) + box(250, 196, 34, 32, ink.tyre, { radius: 8 }),
    shape('M84 10H276Q290 10 296 24L304 52H56L64 24Q70 10 84 10Z', darker(paint, 0.2)),
    shape('M90 18H270L280 42H80Z', '#7F90BD'),
    line('M74 52L84 86M286 52L276 86', '#8A86A0', 4),
    shape(
      'M92 58H268Q282 60 288 76L304 120V200Q304 212 292 212H68Q56 212 56 200V120L72 76Q78 60 92 58Z',
      paint,
    ),
    shape('M100 70H260Q270 72 274 82L284 122V170H76V122L86 82Q90 72 100 70Z', '#3A3452'),
    shape('M108 82H252L262 128H98Z', '#6A6190'),
    shape('M98 128H262L284 170H76Z', '#8D84B4'),
    box(58, 112, 18, 42, ink.red, { radius: 7 }) + box(284, 112, 18, 42, ink.red, { radius: 7 }),
    box(146, 180, 68, 18, '#2B2B33', { radius: 3 }),
    luggage
      ? at(130, 124, suitcase(ink.teal), 1.15) +
          at(182, 130, suitcase(ink.amber), 0.95) +
          oval(234, 142, 30, 18, '#E58FA5') +
          line('M218 132Q234 112 250 132', '#B4506B', 4)
      : line('M104 148H256M92 160H268', '#A79FCB', 2),
  );
};
