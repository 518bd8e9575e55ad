/*
 * Gathers the parts of the theme, both as one `Theme` object and as separate exports.
 */
import { ApplicationStyles } from './ApplicationStyles';
import { Colors } from './Colors';
import { Fonts } from './Fonts';
import { Images } from './images';
import { Metrics } from './Metrics';

export const Theme = { ApplicationStyles, Colors, Fonts, Images, Metrics } as const;
export { ApplicationStyles, Colors, Fonts, Images, Metrics };
