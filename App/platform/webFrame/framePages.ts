import type { FrameCommands, FrameSteps } from './types';

interface NavigateEvent extends Event {
  navigationType: 'push' | 'replace' | 'reload' | 'traverse';
  hashChange: boolean;
  /** Of a form that is posted. */
  formData: FormData | null;
  destination: { url: string };
}

type FrameWindow = Pick<Window, 'location'> & { navigation?: EventTarget };

/**
 * The pages that a frame has been to. The browser would put them into one history with the app's screens, where the
 * way back from a screen would get lost among them: so each page takes the place of the one before, and the frame has
 * a history of its own.
 */
export function framePages(onLeave: () => void) {
  const pages: string[] = [];
  let view: FrameWindow | null = null;
  let at = -1;

  const go = (step: number) => {
    const address = pages[at + step];
    if (!address) return;
    at += step;
    onLeave();
    view?.location.replace(address);
  };
  const keepPlace = (event: Event) => {
    const { navigationType, hashChange, formData, destination } = event as NavigateEvent;
    if (hashChange || !/^https?:/.test(destination.url)) return;
    onLeave();
    if (navigationType !== 'push' || formData || !event.cancelable) return;
    event.preventDefault();
    view?.location.replace(destination.url);
  };

  const commands: FrameCommands = { goBack: () => go(-1), goForward: () => go(1) };
  return {
    ...commands,
    /** To be called with each page that has loaded. */
    arrive(window: FrameWindow): FrameSteps {
      view = window;
      window.navigation?.addEventListener('navigate', keepPlace);
      if (window.location.href !== pages[at]) {
        at += 1;
        pages.splice(at, pages.length, window.location.href);
      }
      return { back: at > 0, forward: at < pages.length - 1 };
    },
  };
}
