/*
 * Maps the names of the inspection screens to their components and options. Each screen is
 * imported by a function, so its code can load when it is first needed; the imports above bring in
 * types alone.
 */
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type { InspectionDetailParams } from './CarInspectionDetailScreen';
import type { InspectionCodeParams } from './CarInspectionQRCodeScreen';
import type { InspectionParams } from './CarInspectionScreen';

/**
 * With satisfies the table is checked while its exact route names stay known.
 */
export const InspectionRoutes = {
  CarInspectionScreen: {
    screen: lazyScreen<InspectionParams>(() => import('./CarInspectionScreen')),
    options: noHeader,
  },
  CarInspectionReturnScreen: {
    screen: lazyScreen<InspectionParams>(() => import('./CarInspectionReturnScreen')),
    options: noHeader,
  },
  CarInspectionDetailScreen: {
    screen: lazyScreen<InspectionDetailParams>(() => import('./CarInspectionDetailScreen')),
    options: noHeader,
  },
  CarInspectionQRCodeScreen: {
    screen: lazyScreen<InspectionCodeParams>(() => import('./CarInspectionQRCodeScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
