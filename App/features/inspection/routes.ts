import { lazyScreen, noHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

export const InspectionRoutes = {
  CarInspectionScreen: { screen: lazyScreen(() => import('./CarInspectionScreen')), options: noHeader },
  CarInspectionReturnScreen: {
    screen: lazyScreen(() => import('./CarInspectionReturnScreen')),
    options: noHeader,
  },
  CarInspectionDetailScreen: {
    screen: lazyScreen(() => import('./CarInspectionDetailScreen')),
    options: noHeader,
  },
  CarInspectionQRCodeScreen: {
    screen: lazyScreen(() => import('./CarInspectionQRCodeScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
