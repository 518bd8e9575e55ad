import { Dimensions } from 'react-native';

/** The phone that the screens were drawn for: sizes are unchanged on it. */
const REFERENCE_WIDTH = 375;
/** The widest column that the app fills; a browser window or a tablet can be wider. */
export const COLUMN_WIDTH = 480;
const LARGEST = 1.25;

const window = Dimensions.get('window');

export const windowSize = { width: Math.min(window.width, COLUMN_WIDTH), height: window.height };

const factor = Math.min(Math.min(windowSize.width, windowSize.height) / REFERENCE_WIDTH, LARGEST);
const round = (size: number) => Math.round(size * 2) / 2;

export const scale = (size: number) => round(size * factor);

/** Follows the screen by half as much: for small text. */
export const moderateScale = (size: number) => round(size + (size * factor - size) / 2);
