import { isWindow, nameOf } from './page';
import { INSETS, type Phone, POSITION, SCREEN } from './phone';
import { sizeOf, type View, type Views, walkViews } from './views';
import type { Windows } from './windows';

/** Milliseconds that a map needs to load. */
const MAP_LOADS = 300;

/** What the phone has told a view so far. */
interface Told {
  size?: string;
  /** Set while the view is a window that is open. */
  window?: { isAnimated: boolean };
}

/** What views hear from the phone without anybody's touch: how large they are, that they are there, that a map has loaded. */
export function playReactions(phone: Phone, views: Views, windows: Windows) {
  const known = new Map<number, Told>();

  const greet = (view: View) => {
    if (view.type === 'RNCSafeAreaProvider')
      views.send(view, 'topInsetsChange', { insets: INSETS, frame: { x: 0, y: 0, ...SCREEN } });
    if (view.type === 'RNSScreen') {
      views.send(view, 'topWillAppear');
      views.send(view, 'topAppear');
    }
    if (/^MLRN.*MapView$/.test(view.type)) phone.later(() => loadMap(view), MAP_LOADS);
  };
  const loadMap = (view: View) => {
    const { latitude, longitude } = POSITION;
    views.send(view, 'topDidFinishLoadingMap');
    views.send(view, 'topRegionDidChange', {
      center: [longitude, latitude],
      zoom: 11,
      bounds: [longitude - 1, latitude - 1, longitude + 1, latitude + 1],
      userInteraction: false,
    });
  };
  const tellSize = (view: View, told: Told) => {
    const [width, height] = sizeOf(view);
    const size = `${width} x ${height}`;
    if (!view.props.onLayout || told.size === size) return;
    told.size = size;
    views.send(view, 'topLayout', { layout: { x: 0, y: 0, width, height } });
  };

  return () => {
    const placed = [...walkViews(views.tree())];
    const shown = new Map(placed.map(([view]) => [view.tag, view]));

    // The system takes the inner windows away first.
    for (const [tag, told] of [...known].reverse()) {
      const view = shown.get(tag);
      if (told.window && view?.props.visible !== true) {
        windows.close(tag, told.window.isAnimated, () => view && views.send(view, 'topDismiss'));
        told.window = undefined;
      }
      if (!view) known.delete(tag);
    }
    for (const [view, around] of placed) {
      const told = known.get(view.tag) ?? {};
      if (!known.has(view.tag)) {
        known.set(view.tag, told);
        greet(view);
      }
      tellSize(view, told);
      if (isWindow(view) && view.props.visible === true && !told.window) {
        const isAnimated = view.props.animationType !== 'none';
        told.window = { isAnimated };
        const tags = around.map(({ tag }) => tag);
        windows.open(view.tag, nameOf(view), tags, isAnimated, () => views.send(view, 'topShow'));
      }
    }
  };
}
