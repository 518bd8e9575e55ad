import { ink } from './palette';
import { at, box, line, picture, shape, turned } from './svg';
import { words } from './words';

/** Its tip is at 0,0; the hole runs the other way round, so that it stays open. */
const PIN = 'M0 0L12.6-33.2A13.5 13.5 0 1 0-12.6-33.2ZM-5.4-38a5.4 5.4 0 1 1 10.8 0a5.4 5.4 0 1 1-10.8 0Z';
/** Round at its foot only: the other end lies below the pin. */
const LEG = 'M0-6.5H34a6.5 6.5 0 0 1 0 13H0Z';

/** A K whose upper arm is the pin of a map, in the middle of a field 100 wide and high. */
const logo = (letter: string, pin: string) =>
  at(40, 51, turned(40, shape(LEG, letter))) +
  at(33, 56.5, turned(50, shape(PIN, pin))) +
  line('M31 26V74', letter, 13);

const coloured = logo(ink.white, ink.yellow);
const white = logo(ink.white, ink.white);
const ground = (radius = 0) => box(0, 0, 100, 100, ink.purple, { radius });

const field = (...content: string[]) => picture(100, 100, ...content);

/** Android shows the middle two thirds, cut to the shape that the phone's maker has chosen. */
const adaptive = (drawing: string) => field(at(16.7, 16.7, drawing, 0.666));

/** For the browser's tabs. */
export const favicon = field(ground(22), coloured);

interface AppIcon {
  drawing: string;
  size: number;
}

/** What phones show of the app while it does not run; they take no SVG files. */
export const appIcons: Record<string, AppIcon> = {
  // Phones round the corners themselves.
  'App/Assets/app/icon.png': { drawing: field(ground(), coloured), size: 1024 },
  'App/Assets/app/adaptive-foreground.png': { drawing: adaptive(coloured), size: 1024 },
  'App/Assets/app/adaptive-monochrome.png': { drawing: adaptive(white), size: 1024 },
  // Android cuts it to a circle.
  'App/Assets/app/splash.png': {
    drawing: field(
      at(27, 13, ground(22) + coloured, 0.46),
      words(['Korvi'], { x: 50, y: 82, width: 60, size: 22, colour: ink.purple, centred: true }),
    ),
    size: 1024,
  },
  'App/Assets/app/push-small.png': { drawing: field(at(-15, -15, white, 1.3)), size: 96 },
  // For those who put the browser's app on their home screen.
  'public/apple-touch-icon.png': { drawing: field(ground(), coloured), size: 180 },
};
