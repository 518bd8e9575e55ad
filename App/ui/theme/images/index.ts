/*
 * Merges the picture tables of the families into one lookup and derives from it the union of valid
 * picture names.
 */
import { carParts } from './carParts';
import { chauffeur } from './chauffeur';
import { controls } from './controls';
import { features } from './features';
import { Images as firstPage } from './firstPage';
import { guest } from './guest';
import { homeTiles } from './homeTiles';
import { illustrations } from './illustrations';
import { insurance } from './insurance';
import { listing } from './listing';
import { menus } from './menus';
import { payments } from './payments';
import type { Picture } from './picture';
import { tabBar } from './tabBar';
import { testimonials } from './testimonials';
import { verification } from './verification';

/**
 * Where two families use the same key, the later spread wins without any error, so keep keys
 * unique across the tables.
 */
const families = {
  ...firstPage,
  ...verification,
  ...listing,
  ...illustrations,
  ...homeTiles,
  ...guest,
  ...insurance,
  ...chauffeur,
  ...payments,
  ...features,
  ...carParts,
  ...tabBar,
  ...menus,
  ...controls,
  ...testimonials,
};

export type ImageKey = keyof typeof families;

/**
 * The annotation makes `tint` readable on every entry, also on those declared without one, while
 * unknown keys stay compile errors.
 */
export const Images: Readonly<Record<ImageKey, Picture>> = families;
