import type { ComponentType, ReactNode, Ref } from 'react';

export interface Point {
  latitude: number;
  longitude: number;
}

/** The centre, and how many degrees fit into height and width. */
export interface Region extends Point {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker extends Point {
  id: string;
  view: ReactNode;
  /** Read out. */
  label?: string;
  /** Without it a touch reaches the map below. */
  onPress?: () => void;
  /** The part of the view that stands on the point. */
  anchor?: 'center' | 'bottom';
  /** How far above its point the view stands. */
  rise?: number;
}

/** Both animate; a duration of 0 jumps. */
export interface MapHandle {
  showRegion: (region: Region, duration?: number) => void;
  fitPoints: (points: readonly Point[], margin: number, duration?: number) => void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** The address of the map's style: `settings.MAP_STYLE_URL`. */
  mapStyle: string;
  /** Read once; later moves go through the handle. */
  firstRegion: Region;
  /** People can neither move nor zoom the map. */
  isFixed?: boolean;
  /** How much of the map's edges other views cover. */
  insets?: { top: number; right: number; bottom: number; left: number };
  markers?: readonly MapMarker[];
  /** Markers that would lie on one another become a badge, which zooms in when it is pressed. */
  clusters?: { radius: number; badge: (count: number) => ReactNode; label: (count: number) => string };
  /** The radius is in metres. */
  circle?: { center: Point; radius: number; fill: string; outline: string };
  route?: { points: readonly Point[]; color: string; width: number };
  ownPosition?: Point | null;
  onReady?: () => void;
  /** Called when the map could not be drawn. A new `key` tries again. */
  onFailure?: () => void;
  /** Called by a press on the map, but not on a marker. */
  onPress?: (point: Point) => void;
  /** Called after each move. */
  onRegionChange?: (region: Region, byHand: boolean) => void;
  /** Called by each touch, on markers too. */
  onTouch?: () => void;
}

export interface MapPort {
  /** Fills its parent. */
  MapView: ComponentType<MapViewProps>;
}
