import { Dimensions, useWindowDimensions } from 'react-native';

/** Width of the phone that the screens were designed for. */
const REFERENCE_WIDTH = 375;
/** The widest column that the app fills; a browser window or a tablet can be wider. */
export const COLUMN_WIDTH = 480;
const LARGEST = 1.25;

const window = Dimensions.get('window');

export const windowSize = { width: Math.min(window.width, COLUMN_WIDTH), height: window.height };

const factor = Math.min(Math.min(windowSize.width, windowSize.height) / REFERENCE_WIDTH, LARGEST);
const round = (size: number) => Math.round(size * 2) / 2;

export const scale = (size: number) => round(size * factor);

/** For small text: grows half as much as the screen. */
export const moderateScale = (size: number) => round(size + (size * factor - size) / 2);

/** Width of the column that the app fills, which follows the window. `Metrics.width` stays as it was at the start. */
export const useColumnWidth = () => Math.min(useWindowDimensions().width, COLUMN_WIDTH);
