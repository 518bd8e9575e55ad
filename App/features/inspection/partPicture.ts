/*
 * Finds the picture for a car part's slug, or undefined if there is none.
 */
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';

/**
 * 'front-bumper' becomes 'frontBumper'.
 */
const camelCase = (slug: string) => slug.replace(/-(.)/g, (_, letter: string) => letter.toUpperCase());

/** Rims look alike. */
export const partPicture = (slug: string): Picture | undefined =>
  slug.includes('-rim-') ? Images.rim : (Images as Record<string, Picture>)[camelCase(slug)];
