/*
 * Keeps the system's questions in a stack, where a walk can read and answer them instead of a
 * person. The alert modules of Android and iOS and the iOS action sheet each turn their own
 * arguments into the same `Dialog`, and `openDialog` hands out the top one.
 */
import type { NativeModule } from './modules';
import type { Phone } from './phone';

/** A question that the system itself asks for the app. It lies over everything until it is answered. */
export interface Dialog {
  texts: string[];
  choices: { text: string; choose: () => void }[];
  /** Android takes an alert away when the next one comes. */
  takeAway?: () => void;
}

interface Texts {
  title?: string;
  message?: string;
}

interface AndroidAlert extends Texts {
  items?: string[];
  buttonPositive?: string;
  buttonNegative?: string;
  buttonNeutral?: string;
}

interface IosAlert extends Texts {
  /** Each holds one text under its number. */
  buttons?: Record<string, string>[];
}

/**
 * A choice whose text is undefined is a button that the app didn't ask for, and `ask` drops it.
 */
type Choice = [text: string | undefined, answer: () => void];

export function playDialogs(phone: Phone) {
  /** The last one lies on top. */
  const open: Dialog[] = [];
  const ask = ({ title, message }: Texts, choices: Choice[], onTakenAway?: () => void) => {
    // Takes the dialog off the stack first and answers through `phone.later`, so a question that
    // the answer leads to doesn't find this one still open.
    const end = (answer: () => void) => () => {
      open.splice(open.indexOf(dialog), 1);
      phone.later(answer);
    };
    const dialog: Dialog = {
      texts: [title, message].filter((text) => text !== undefined),
      choices: choices.flatMap(([text, answer]) => (text === undefined ? [] : { text, choose: end(answer) })),
      takeAway: onTakenAway && end(onTakenAway),
    };
    open.push(dialog);
  };

  const modules: Record<string, NativeModule> = {
    DialogManagerAndroid: {
      getConstants: () => ({
        buttonClicked: 'clicked',
        dismissed: 'dismissed',
        buttonPositive: -1,
        buttonNegative: -2,
        buttonNeutral: -3,
      }),
      showAlert: (alert: AndroidAlert, _: unknown, answer: (action: string, button?: number) => void) => {
        // The app never hears of it.
        if (!phone.isInFront) return;
        // Only Android's alerts pass `onTakenAway`, so the older one closes and answers
        // "dismissed", while iOS dialogs pile up.
        open.at(-1)?.takeAway?.();
        const choice = (text: string | undefined, button: number): Choice => [
          text,
          () => answer('clicked', button),
        ];
        // `map` passes the index as the button: the second item answers 1. The negative numbers
        // must equal those in `getConstants`.
        const choices = [
          ...(alert.items ?? []).map(choice),
          choice(alert.buttonPositive, -1),
          choice(alert.buttonNegative, -2),
          choice(alert.buttonNeutral, -3),
        ];
        ask(alert, choices, () => answer('dismissed'));
      },
    },
    AlertManager: {
      alertWithArgs: (alert: IosAlert, answer: (button: string) => void) => {
        // [{ 0: 'No' }, { 1: 'Yes' }] becomes [['0', 'No'], ['1', 'Yes']], and choosing "Yes"
        // answers the text '1'.
        const buttons = (alert.buttons ?? []).flatMap((button) => Object.entries(button));
        ask(
          alert,
          buttons.map(([button, text]): Choice => [text, () => answer(button)]),
        );
      },
    },
    ActionSheetManager: {
      showActionSheetWithOptions: (sheet: Texts & { options: string[] }, answer: (index: number) => void) =>
        ask(
          sheet,
          sheet.options.map((text, index): Choice => [text, () => answer(index)]),
        ),
    },
  };
  return { modules, openDialog: () => open.at(-1) ?? null };
}
