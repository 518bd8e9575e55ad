/*
 * Turns the measures of a body into the SVG shapes of a car, seen at any angle from its front
 * round to its back. `drawBody` makes one camera for the angle and hands it to the functions for
 * the single parts, which give it points in metres and get paths back. Nothing is sorted by depth:
 * what comes later in the list covers what came before. The sine and cosine of the angle decide
 * which parts face the viewer at all. Only the side with positive z is drawn in detail, so the
 * caller mirrors the picture for angles beyond 180.
 */
import { darker, ink, lighter, mix } from '../palette';
import { circle, group, inside, line, round, shape } from '../svg';
import type { Body } from './bodies';
import { frontFace, lamps, rearFace } from './ends';
import { cabin, edge, ground, lean, pair, shell, tip } from './outline';
import { type Ball, type Camera, camera } from './space';

/**
 * Cuts the band of glass at the posts. For the city car it reaches from 1 + 0.1 = 1.1 to 1.52 -
 * 0.13 = 1.39.
 */
function sideWindows(see: Camera, body: Body, glass: string) {
  const { belt, top, posts } = body.cabin;
  const [low, high] = [belt + 0.1, top - 0.13];
  const [rearPost, frontPost] = [0.15, 0.17];
  // 9 and -9 lie far beyond any car and stand for the cabin's ends; `corner` pulls them back. The
  // city car's posts 0.1 and -0.85 give the windows 9 to 0.1, 0.1 to -0.85 and -0.85 to -9.
  const limits = [9, ...posts, -9];
  const windows = limits.slice(0, -1).map((front, index) => {
    // The last limit begins no window, so the next one exists each time; the -9 is there for the
    // type.
    const rear = limits[index + 1] ?? -9;
    // Keeps x between the cabin's edges at this height, less the thickness of the outer posts. As
    // the limits depend on y, the outer windows slant with the cabin.
    const corner = (x: number, y: number): Ball => [
      Math.min(edge(body, 1, y) - frontPost, Math.max(edge(body, 0, y) + rearPost, x)),
      y,
      lean(body, y) + 0.005,
      0.035,
    ];
    // Taken off on both sides of a post, which is thus 0.13 wide.
    const gap = 0.065;
    return see.around([
      corner(front - gap, low),
      corner(front - gap, high),
      corner(rear + gap, high),
      corner(rear + gap, low),
    ]);
  });
  return shape(windows.join(''), glass);
}

/**
 * `end` is 1 for the front and 0 for the rear, as `edge` counts them, unlike the 1 and -1 of `tip`
 * and `lamps`. `out` moves the glass 2 cm outwards at either end.
 */
function endWindow(see: Camera, body: Body, end: 0 | 1, glass: string) {
  const { belt, top } = body.cabin;
  const out = end ? 0.02 : -0.02;
  const [low, high] = [belt + (end ? 0.08 : 0.12), top - 0.12];
  const row = (y: number): Ball[] => pair(edge(body, end, y) + out, y, lean(body, y) - 0.09, 0.05);
  return shape(see.around([...row(low), ...row(high)]), glass);
}

/**
 * Within the group lengths are hundredths of a metre around the wheel's middle, with y downwards:
 * a wheel of 0.3 gets a radius of 30 and an arch of 35.4. The arch ends 2 above the car's lower
 * edge, and the tyre is painted over it.
 */
function wheels(see: Camera, body: Body, paint: string) {
  const r = body.wheel * 100;
  const arch = round(r * 1.18);
  const sill = round((body.wheel - ground(body)) * 100 - 2);
  const spokes = [0, 72, 144, 216, 288].map((degrees) => {
    const angle = (degrees * Math.PI) / 180;
    return `M0 0L${round(r * 0.52 * Math.sin(angle))} ${round(-r * 0.52 * Math.cos(angle))}`;
  });
  return body.wheels.map((x) =>
    group(
      see.onSide([x, body.wheel, body.width / 2 + 0.01]),
      shape(`M${-arch} ${sill}V0A${arch} ${arch} 0 0 1 ${arch} 0V${sill}Z`, darker(paint, 0.62)),
      circle(0, 0, r, ink.tyre),
      circle(0, 0, r * 0.66, '#E4E2EC'),
      line(spokes.join(''), '#8A86A0', round(r * 0.18)),
    ),
  );
}

/** What shows of the tyres below the car: the far ones, and how thick the near ones are. */
function tyres(see: Camera, { wheels: places, wheel, width }: Body) {
  // Goes from the front of the wheel under it to the back: for a wheel of 0.3 at 1.2 from (1.5,
  // 0.3) through (1.2, 0) to (0.9, 0.3). The upper half is left out, as the body is painted over
  // it.
  const lowerHalf = (x: number, z: number) =>
    [0, 30, 60, 90, 120, 150, 180].map((degrees): Ball => {
      const angle = (degrees * Math.PI) / 180;
      return [x + wheel * Math.cos(angle), wheel - wheel * Math.sin(angle), z, 0];
    });
  // Each tyre is the outline around two such arcs, 0.22 apart across the car, which gives it its
  // thickness.
  const seen = places.flatMap((x) =>
    [-1, 1].map((at) =>
      see.around([...lowerHalf(x, at * (width / 2 - 0.02)), ...lowerHalf(x, at * (width / 2 - 0.24))]),
    ),
  );
  return shape(seen.join(''), ink.tyre);
}

/**
 * Everything lies 5 mm outside the body's side. The dark line along the sill stops 1.3 wheel radii
 * from each wheel's middle, clear of the arches at 1.18.
 */
function side(see: Camera, body: Body, paint: string) {
  const z = body.width / 2 + 0.005;
  const sill = ground(body) + 0.08;
  const { belt } = body.cabin;
  const seam = darker(paint, 0.3);
  const seams = body.doors.map((x) =>
    see.along([
      [x, belt + 0.02, z - 0.02],
      [x, sill + 0.08, z],
    ]),
  );
  const [rear, front] = body.wheels;
  // The first line is the front edge of the front door and has no handle. Each other line closes
  // the door ahead of it, so the handle sits just in front of that line.
  const handles = body.doors.slice(1).map((x) =>
    see.along([
      [x + 0.1, belt - 0.12, z],
      [x + 0.26, belt - 0.12, z],
    ]),
  );
  return [
    line(
      see.along([
        [rear + body.wheel * 1.3, sill, z],
        [front - body.wheel * 1.3, sill, z],
      ]),
      darker(paint, 0.5),
      4,
    ),
    line(seams.join(''), seam, 1.2),
    line(handles.join(''), seam, 2.2),
  ];
}

/**
 * `at` is 1 for the near side and -1 for the far one. The third point lies 0.24 further in, which
 * is within the car's width, so the mirror joins the body.
 */
const mirror = (see: Camera, body: Body, at: 1 | -1, paint: string) => {
  const { belt, foot } = body.cabin;
  const z = at * (body.width / 2 + 0.1);
  return shape(
    see.around([
      [foot[1] - 0.38, belt + 0.11, z, 0.07],
      [foot[1] - 0.38, belt + 0.05, z, 0.06],
      [foot[1] - 0.36, belt + 0.04, z - at * 0.24, 0.05],
    ]),
    darker(paint, 0.18),
  );
};

/**
 * Must be painted after the shell and before the cabin, which covers its front edge.
 */
const bed = (see: Camera, body: Body) => {
  const [front, rear] = [body.cabin.foot[0], tip(body, -1) + 0.14];
  const y = body.cabin.belt + 0.04;
  return shape(see.around([...pair(front, y, 0.8, 0.03), ...pair(rear, y, 0.8, 0.03)]), ink.tyre);
};

/** A car around 0,0, which lies on the ground below its middle. `turn` goes from 0, its front, to 180, its back. */
export function drawBody(body: Body, paint: string, turn: number) {
  // The camera takes degrees, while `lamps` below takes the angle in radians.
  const see = camera(turn);
  // The limits of 0.1 below are about 6 degrees, at which a surface would be a mere sliver. At 42
  // both values are about 0.7, so front and side show; at 90 the cosine is 0 and both pairs of
  // lamps show, but neither face.
  const angle = (turn * Math.PI) / 180;
  const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
  const glass = mix(ink.night, '#7FA6C9', 0.42);
  // Both ends use the front wheel's place, so the shadow is the same length before and behind the
  // middle.
  const shadow = [1, -1].flatMap((end) => pair(end * (body.wheels[1] + 0.35), 0, body.width / 2 + 0.16, 0.2));
  const outline = see.around(shell(body));
  const parts = [
    shape(see.around(shadow), '#1E1440', 0.14),
    tyres(see, body),
    Math.abs(cos) > 0.1 && mirror(see, body, -1, paint),
    shape(outline, paint),
    body.bed && bed(see, body),
    shape(see.around(cabin(body)), paint),
    sin > 0.1 &&
      Math.abs(cos) > 0.1 &&
      shape(see.around(shell(body).filter(([, , z]) => z > 0)), '#1E1440', 0.07),
    sin > 0.1 && sideWindows(see, body, glass),
    cos > 0.1 && endWindow(see, body, 1, lighter(glass, 0.14)),
    cos < -0.1 && endWindow(see, body, 0, lighter(glass, 0.08)),
    // Cut off at the body's outline: nothing bulges out of it.
    inside(
      outline,
      ...(cos > 0.1 ? frontFace(see, body, paint) : []),
      ...(cos < -0.1 ? rearFace(see, body, paint) : []),
      ...(cos > -0.1 ? lamps(see, body, 1, angle, ['#FFF6D6', darker(paint, 0.3)]) : []),
      ...(cos < 0.1 ? lamps(see, body, -1, angle, ['#E0263F', darker(paint, 0.45)]) : []),
    ),
    sin > 0.1 && side(see, body, paint),
    sin > 0.1 && wheels(see, body, paint),
    mirror(see, body, 1, paint),
  ];
  // Parts that are out of sight are `false` and drop out here; `flat` is needed because `side` and
  // `wheels` give lists.
  return parts.flat().filter(Boolean).join('');
}
