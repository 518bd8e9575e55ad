/** Text of the SVG shapes that the pictures are made of. Numbers are rounded: a tenth of a point is enough. */

export const round = (value: number) => Math.round(value * 10) / 10;

export interface Paint {
  opacity?: number;
  /** Turns the shape clockwise around its own middle. */
  turn?: number;
}

const extras = (cx: number, cy: number, { opacity, turn }: Paint = {}) =>
  (opacity === undefined ? '' : ` fill-opacity="${opacity}"`) +
  (turn ? ` transform="rotate(${turn} ${round(cx)} ${round(cy)})"` : '');

export const circle = (cx: number, cy: number, r: number, fill: string, paint?: Paint) =>
  `<circle cx="${round(cx)}" cy="${round(cy)}" r="${round(r)}" fill="${fill}"${extras(cx, cy, paint)}/>`;

export const oval = (cx: number, cy: number, rx: number, ry: number, fill: string, paint?: Paint) =>
  `<ellipse cx="${round(cx)}" cy="${round(cy)}" rx="${round(rx)}" ry="${round(ry)}" fill="${fill}"${extras(cx, cy, paint)}/>`;

export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  { radius = 0, ...paint }: Paint & { radius?: number } = {},
) =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}"` +
  `${radius ? ` rx="${radius}"` : ''} fill="${fill}"${extras(x + width / 2, y + height / 2, paint)}/>`;

export const shape = (d: string, fill: string, opacity?: number) =>
  `<path fill="${fill}"${opacity === undefined ? '' : ` fill-opacity="${opacity}"`} d="${d}"/>`;

/** A closed path that rounds every corner between the points. */
export function softly(points: readonly (readonly [x: number, y: number])[]) {
  const curves = points.map(([x, y], index) => {
    const [nextX, nextY] = points[(index + 1) % points.length] ?? [x, y];
    return `${round(x)} ${round(y)} ${round((x + nextX) / 2)} ${round((y + nextY) / 2)}`;
  });
  const start = curves.at(-1)?.split(' ').slice(2).join(' ');
  return `M${start}Q${curves.join('Q')}Z`;
}

/** A line with round ends. */
export const line = (d: string, colour: string, width = 2, opacity?: number) =>
  `<path fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"` +
  `${opacity === undefined ? '' : ` stroke-opacity="${opacity}"`} d="${d}"/>`;

export const group = (transform: string, ...content: string[]) =>
  `<g transform="${transform}">${content.join('')}</g>`;

/** Content drawn around 0,0, put elsewhere. A negative width mirrors it. */
export const at = (x: number, y: number, content: string, scale = 1, mirrored = false) =>
  group(
    `translate(${round(x)} ${round(y)})` +
      (scale === 1 && !mirrored ? '' : ` scale(${mirrored ? `${-scale} ${scale}` : scale})`),
    content,
  );

export const turned = (angle: number, content: string) => group(`rotate(${angle})`, content);

export const faded = (opacity: number, ...content: string[]) =>
  `<g opacity="${opacity}">${content.join('')}</g>`;

/** Darkens a picture towards its lower edge, for white text to stand on. */
export const fade = (width: number, height: number) =>
  `<linearGradient id="fade" x1="0" y1="0" x2="0" y2="1"><stop offset="0.42" stop-color="#1E1440" stop-opacity="0"/><stop offset="1" stop-color="#1E1440" stop-opacity="0.7"/></linearGradient><path fill="url(#fade)" d="M0 0H${width}V${height}H0Z"/>`;

const nameFor = (text: string) =>
  `c${[...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 46_656, 7).toString(36)}`;

/** Shows only what lies inside `outline`, a path. */
export function inside(outline: string, ...content: string[]) {
  const id = nameFor(outline);
  return `<clipPath id="${id}"><path d="${outline}"/></clipPath><g clip-path="url(#${id})">${content.join('')}</g>`;
}

/** The outline of a box with round corners, to cut with. */
export const roundedBox = (x: number, y: number, width: number, height: number, radius: number) =>
  `M${x + radius} ${y}h${width - 2 * radius}a${radius} ${radius} 0 0 1 ${radius} ${radius}` +
  `v${height - 2 * radius}a${radius} ${radius} 0 0 1 ${-radius} ${radius}h${2 * radius - width}` +
  `a${radius} ${radius} 0 0 1 ${-radius} ${-radius}v${2 * radius - height}a${radius} ${radius} 0 0 1 ${radius} ${-radius}z`;

export const picture = (width: number, height: number, ...content: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content.join('')}</svg>`;
