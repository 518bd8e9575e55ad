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
 * The pages that a frame has shown. The browser would add them to the history of the app's screens, and the way back
 * from a screen would lead through all of them. So in the browser's history each page replaces the one before, and
 * the frame's own history is kept here.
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
  const replacePage = (event: Event) => {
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
      window.navigation?.addEventListener('navigate', replacePage);
      if (window.location.href !== pages[at]) {
        at += 1;
        pages.splice(at, pages.length, window.location.href);
      }
      return { back: at > 0, forward: at < pages.length - 1 };
    },
  };
}
