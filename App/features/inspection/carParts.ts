import type { CarPart } from 'App/services/records';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';

type Side = CarPart['side'];

const partsOf = (side: Side, labels: Record<string, string>): CarPart[] =>
  Object.entries(labels).map(([slug, label]) => ({ slug, side, label }));

/** The parts that can be marked as damaged, in the order shown. Two parts may share a label, never a slug. */
export const CAR_PARTS: readonly CarPart[] = [
  ...partsOf('front', {
    'headlamp-left': 'Headlamp\n(left)',
    'headlamp-right': 'Headlamp\n(right)',
    bonnet: 'Bonnet',
    'front-bumper': 'Bumper',
    'front-window': 'Front window',
  }),
  ...partsOf('left', {
    'left-door-front': 'Door\n(front)',
    'left-door-rear': 'Door\n(rear)',
    'left-side-mirror': 'Side\nmirror',
    'left-front-window': 'Window\n(front)',
    'left-rear-window': 'Window\n(rear)',
    'left-skirting': 'Skirting',
    'left-rim-front': 'Rim\n(front)',
    'left-rim-rear': 'Rim\n(rear)',
  }),
  ...partsOf('right', {
    'right-door-front': 'Door\n(front)',
    'right-door-rear': 'Door\n(rear)',
    'right-side-mirror': 'Side\nmirror',
    'right-front-window': 'Window\n(front)',
    'right-rear-window': 'Window\n(rear)',
    'right-skirting': 'Skirting',
    'right-rim-front': 'Rim\n(front)',
    'right-rim-rear': 'Rim\n(rear)',
  }),
  ...partsOf('back', {
    'brake-light-left': 'Brake light\n(left)',
    'brake-light-right': 'Brake light\n(right)',
    'boot-cover': 'Boot cover',
    'rear-window': 'Rear\nwindow',
    'rear-bumper': 'Bumper',
  }),
];

const SIDES = [
  { side: 'front', title: 'car_inspection_front_label' },
  { side: 'left', title: 'car_inspection_side_left' },
  { side: 'right', title: 'car_inspection_side_right' },
  { side: 'back', title: 'car_inspection_back' },
] as const satisfies { side: Side; title: string }[];

/** The sides of the car in the order shown. `title` is a translation key. */
export const CAR_SIDES = SIDES.map((row) => ({
  ...row,
  parts: CAR_PARTS.filter(({ side }) => side === row.side),
}));

/** Translation key of a part's name. */
export const partKey = (slug: string) => slug.replaceAll('-', '_');

/** What a pick-up inspection consists of, in translation keys. */
export const GUIDELINES = [
  { title: 'inspection_popup_car_conditional', subtitle: 'inspection_upload_all_sides' },
  { title: 'inspection_popup_mileage', subtitle: 'inspection_popup_take_odometer_picture' },
] as const;

const camelCase = (slug: string) => slug.replace(/-(.)/g, (_, letter: string) => letter.toUpperCase());

/** All rims share a picture. */
export const partPicture = (slug: string): Picture | undefined =>
  slug.includes('-rim-') ? Images.rim : (Images as Record<string, Picture>)[camelCase(slug)];

export const isMarked = (damages: readonly CarPart[], { slug }: CarPart) =>
  damages.some((part) => part.slug === slug);

export const toggled = (damages: readonly CarPart[], part: CarPart): CarPart[] =>
  isMarked(damages, part) ? damages.filter(({ slug }) => slug !== part.slug) : [...damages, part];

/** Sides with a marked part and no photo that shows it. */
export const unprovenSides = (damages: readonly CarPart[], countPhotos: (side: Side) => number): Set<Side> =>
  new Set(damages.map(({ side }) => side).filter((side) => countPhotos(side) === 0));
