import { useWindowDimensions } from 'react-native';
import { COLUMN_WIDTH } from './scale';

/** Of the column that the app fills. It follows the window; `Metrics.width` is that of the start. */
export const useColumnWidth = () => Math.min(useWindowDimensions().width, COLUMN_WIDTH);
