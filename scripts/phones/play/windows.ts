import type { Phone } from './phone';

/** Milliseconds that a window takes to fade in or out. */
const FADES = 350;

/** A window of the app, or something of the system's own that lies over it. */
interface Cover {
  name: string;
  /** Of the view that is its content. */
  tag?: number;
}

/**
 * iPhones keep all that covers the app in one pile: windows, the camera, the gallery. A new window can only come out of the
 * one on top, and only the top one can go. What is asked of them at another time they drop without a word.
 */
export function playWindows(phone: Phone) {
  let pile: Cover[] = [];
  let moving = 0;
  const move = (duration: number, onEnd: () => void) => {
    if (duration === 0) return onEnd();
    moving += 1;
    phone.later(() => {
      moving -= 1;
      onEnd();
    }, duration);
  };
  const remove = (cover: Cover, duration: number, onGone = () => {}) =>
    move(duration, () => {
      pile = pile.filter((other) => other !== cover);
      onGone();
    });

  return {
    /** Meanwhile the phone takes no touches. */
    areMoving: () => moving > 0,
    /** `around` are the tags of the views that the window is a part of. */
    open: (tag: number, name: string, around: number[], isAnimated: boolean, onShown: () => void) => {
      const other = pile.find((cover) => !around.includes(cover.tag ?? 0));
      if (phone.os === 'ios' && other)
        return phone.report(`iPhones never show "${name}": it opens while "${other.name}" is still there.`);
      pile.push({ name, tag });
      move(isAnimated ? FADES : 0, onShown);
    },
    close: (tag: number, isAnimated: boolean, onGone: () => void) => {
      const cover = pile.find((other) => other.tag === tag);
      if (!cover) return;
      const above = pile[pile.indexOf(cover) + 1];
      if (phone.os === 'ios' && above)
        phone.report(
          `iPhones freeze: "${cover.name}" closes under "${above.name}", stays there unseen and takes every touch.`,
        );
      remove(cover, isAnimated ? FADES : 0, onGone);
    },
    /** The system has handed over what the app wanted from it, and slides away. */
    leaveSystem: (name: string, duration: number) => {
      const cover = { name };
      pile.push(cover);
      remove(cover, duration);
    },
  };
}

export type Windows = ReturnType<typeof playWindows>;
