/*
 * Maps names to pictures, each a drawing with an optional tint. Drawings from the icon package are
 * given a tint here, while those from the app's own assets carry none. One drawing can therefore
 * serve under several names, as the crosshairs do in purple and in green.
 */
import { Colors } from '../Colors';
import type { Picture } from './picture';

/**
 * `satisfies` checks each entry against `Picture` yet keeps the exact keys, so a misspelt name
 * fails to compile. The paths are written out in full because bundlers resolve `require` from
 * literal strings and could not follow a path put together at run time.
 */
export const chauffeur = {
  WM_Icon: { source: require('../../../Assets/Images/WM_Icon.svg') },
  wm_banner: { source: require('../../../Assets/Images/wm_banner.svg') },
  service_by_mubla: { source: require('../../../Assets/Images/service_by_mubla.svg') },
  pickup_point: { source: require('../../../Assets/Images/pickup_point.svg') },
  pickup_purple: { source: require('@mdi/svg/svg/map-marker.svg'), tint: Colors.primary },
  crosshair_purple: { source: require('@mdi/svg/svg/crosshairs-gps.svg'), tint: Colors.primary },
  current_location_green: { source: require('@mdi/svg/svg/crosshairs-gps.svg'), tint: Colors.green },
  wm_bookmark: { source: require('@mdi/svg/svg/bookmark-outline.svg'), tint: Colors.primary },
  wm_bookmark_solid: { source: require('@mdi/svg/svg/bookmark.svg'), tint: Colors.primary },
  wm_dropoff_point: { source: require('../../../Assets/Images/wm_dropoff_point.svg') },
  pencil: { source: require('@mdi/svg/svg/pencil.svg'), tint: Colors.darkGreyLighter },
  clock_primary: { source: require('@mdi/svg/svg/clock-outline.svg'), tint: Colors.primary },
  chat: { source: require('@mdi/svg/svg/chat.svg'), tint: Colors.primary },
  comment: { source: require('@mdi/svg/svg/comment-text-outline.svg'), tint: Colors.primary },
  live_chat: { source: require('@mdi/svg/svg/face-agent.svg'), tint: Colors.primary },
  alert_icon: { source: require('@mdi/svg/svg/alert-circle.svg'), tint: Colors.statusWarning },
  avatar: { source: require('../../../Assets/Images/avatar.svg') },
} as const satisfies Record<string, Picture>;
