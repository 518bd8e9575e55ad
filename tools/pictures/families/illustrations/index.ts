/*
 * Joins four maps of named pictures into one lookup, built when the module loads.
 */
import { banners } from './banners';
import { payments } from './payments';
import { phones } from './phones';
import { states } from './states';

/**
 * On a duplicate key the later spread wins, so `banners` would replace an entry from `states`.
 */
export const illustrations: Record<string, string> = { ...states, ...phones, ...payments, ...banners };
