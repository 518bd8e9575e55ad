import { isControl, isField, nameOf, readPage, seeViews } from './play/page';
import type { startPhone } from './play/start';
import type { Placed, View } from './play/views';

/** Milliseconds: only for what never comes, as a busy machine may be slow. */
const PATIENCE = 60_000;
const LOOKS_EVERY = 50;
const TOUCH = 60;
/** People look before they press the next thing. */
const PAUSE = 200;

const sleep = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** A text is the whole name, in small or capital letters. */
type Name = string | RegExp;

const fits = (name: Name, text: string) =>
  typeof name === 'string' ? text.trim().toLowerCase() === name.toLowerCase() : name.test(text);

const isEnabled = ({ props }: View) =>
  (props.accessibilityState as { disabled?: boolean } | undefined)?.disabled !== true;

/** The hands and eyes of who walks through the app. Each waits until it finds what it looks for, and fails if it doesn't. */
export function createHands(openApp: () => ReturnType<typeof startPhone>) {
  let { phone, views, windows, dialogs, stop } = openApp();
  const read = () => readPage(views.tree(), dialogs.openDialog());

  async function waitFor<Found>(what: string, look: () => Found | undefined | false): Promise<Found> {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await sleep(LOOKS_EVERY)) {
      const found = look();
      if (found) return found;
    }
    throw new Error(`Never saw ${what}.`);
  }

  /** Windows that come or go let nobody touch anything. */
  const find = (isWanted: (view: View) => boolean) =>
    windows.areMoving() ? undefined : seeViews(views.tree()).findLast(([view]) => isWanted(view));

  let touches = 0;
  async function touch([view, around]: Placed) {
    const marker = around.findLast(({ type }) => /^MLRN(MarkerView|PointAnnotation)$/.test(type));
    // The map takes touches on its markers itself.
    if (marker) return views.send(marker, 'topPress');
    touches += 1;
    // Never twice at the same place: the app takes a second tap there for a slip of the finger.
    const point = { pageX: (touches * 60) % 360, pageY: 20, locationX: 5, locationY: 5 };
    const at = () => ({ ...point, identifier: 0, target: view.tag, timestamp: performance.now() });
    const start = at();
    views.send(view, 'topTouchStart', {
      ...start,
      touches: [start],
      changedTouches: [start],
      targetTouches: [start],
    });
    await sleep(TOUCH);
    const end = at();
    views.send(view, 'topTouchEnd', { ...end, touches: [], changedTouches: [end], targetTouches: [] });
  }

  const hands = {
    /** A control by its name, or a choice in a question of the system. */
    press: async (name: Name) => {
      const press = await waitFor(`"${name}" to press`, () => {
        const dialog = dialogs.openDialog();
        if (dialog) return dialog.choices.find(({ text }) => fits(name, text))?.choose;
        const control = find((view) => isControl(view) && isEnabled(view) && fits(name, nameOf(view)));
        return control && (() => touch(control));
      });
      phone.note(`press ${name}`);
      await press();
      await sleep(PAUSE);
    },
    /** With "stay", the field keeps the focus and the keyboard stays open. */
    type: async (label: Name, text: string, then?: 'stay') => {
      const [field] = await waitFor(`a field "${label}"`, () =>
        find((view) => isField(view) && fits(label, nameOf(view) || String(view.props.placeholder))),
      );
      phone.note(`type ${label}`);
      views.send(field, 'topFocus');
      views.send(field, 'topChange', { text, eventCount: Number(field.props.mostRecentEventCount ?? 0) + 1 });
      // Forms check a field when it is left. At the same moment they would not have its text yet.
      await sleep(TOUCH);
      if (then !== 'stay') views.send(field, 'topBlur');
      await sleep(PAUSE);
    },
    /** With the password that all members of the local back end have. */
    logIn: async (email: string) => {
      await hands.press('login / sign up');
      await hands.press('login');
      await hands.type('Email', email);
      await hands.type('Password', 'Korvi123!');
      await hands.press('login');
      await hands.wait('Popular cars');
    },
    /** Until the page holds the text. */
    wait: async (text: Name) => {
      await waitFor(`"${text}"`, () =>
        typeof text === 'string' ? read().includes(text) : text.test(read()),
      );
    },
    show: () => console.log(`\n${read()}\n`),
    read,
    /** Holds a code before the open camera. */
    scan: async (data: string) => {
      const [camera] = await waitFor('a camera', () => find(({ type }) => /ExpoCamera/.test(type)));
      views.send(camera, 'topOnBarcodeScanned', { type: 'qr', data, cornerPoints: [], bounds: {} });
    },
    /** Comes back from a mail or a chat, by one of the app's links. */
    openLink: (params: Record<string, string>) =>
      phone.tell('branch success', {
        error: null,
        uri: null,
        params: { '+clicked_branch_link': true, ...params },
      }),
    /** Another app is in front until `meanwhile` has ended. */
    leaveApp: async (meanwhile: () => Promise<void>) => {
      const turnTo = (state: 'background' | 'active') => {
        phone.note(`the app is ${state}`);
        phone.isInFront = state === 'active';
        phone.tell('appStateDidChange', { app_state: state });
      };
      turnTo('background');
      await meanwhile();
      await sleep(PAUSE);
      turnTo('active');
    },
    closeApp: () => stop(),
    /** Closes the app, and opens it again. */
    reopenApp: () => {
      stop();
      phone.note('close and open the app');
      ({ phone, views, windows, dialogs, stop } = openApp());
    },
    /** Presses what opens the camera, and opens the app again: Android, short of memory, has closed it for the camera. */
    loseAppToCamera: async (name: Name) => {
      let isClosed = false;
      phone.closeForCamera = () => {
        isClosed = true;
      };
      await hands.press(name);
      await waitFor('the camera', () => isClosed);
      hands.reopenApp();
    },
    /** By Android's own button. iPhones have none. */
    goBack: async () => {
      if (phone.os === 'ios') return hands.press('Back');
      phone.note('go back');
      phone.tell('hardwareBackPress');
      await sleep(PAUSE);
    },
  };
  return hands;
}

export type Hands = ReturnType<typeof createHands>;
