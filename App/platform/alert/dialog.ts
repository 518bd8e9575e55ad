import { onBackButton } from 'App/platform/backButton';
import { onPressBeside } from 'App/platform/modal/pressBeside';
import { endDoubleTap } from 'App/platform/taps';
import { dialogStyle } from './dialogStyle';
import type { AlertButton } from './types';

type Choice = number | 'dismissed';

interface Question {
  look: 'alert' | 'sheet';
  title?: string;
  message?: string;
  buttons: AlertButton[];
  /** What Escape and the phone's back gesture answer; null keeps the dialog open. */
  onLeave: Choice | null;
  closesOutside: boolean;
}

let last: Promise<unknown> = Promise.resolve();

/** One dialog at a time: the next one opens when the one before it is answered. */
export function askInDialog(question: Question): Promise<Choice> {
  const result = last.then(() => open(question));
  last = result;
  return result;
}

function element<K extends keyof HTMLElementTagNameMap>(
  tag: K,
  properties: Partial<HTMLElementTagNameMap[K]>,
  ...children: Node[]
): HTMLElementTagNameMap[K] {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...children);
  return made;
}

function addStyle(): void {
  const id = 'platform-dialog-style';
  if (!document.getElementById(id)) document.head.append(element('style', { id, textContent: dialogStyle }));
}

function open({ look, title, message, buttons, onLeave, closesOutside }: Question): Promise<Choice> {
  addStyle();
  return new Promise((resolve) => {
    const answerWith = (choice: Choice) => {
      dialog.onclose = null;
      dialog.close();
      dialog.remove();
      stopListening();
      endDoubleTap();
      resolve(choice);
    };
    const leave = () => {
      if (onLeave !== null) answerWith(onLeave);
      return true;
    };
    const stopListening = onBackButton(leave);
    const texts = [
      ...(title ? [element('h2', { textContent: title })] : []),
      ...(message ? [element('p', { textContent: message })] : []),
    ];
    const choices = buttons.map(({ text, style = 'default' }, index) =>
      element('button', {
        type: 'button',
        className: style,
        textContent: text,
        onclick: () => answerWith(index),
      }),
    );
    const dialog = element(
      'dialog',
      { className: `platform-dialog ${look}` },
      element('div', { className: 'texts' }, ...texts),
      element('div', { className: buttons.length > 2 ? 'choices stacked' : 'choices' }, ...choices),
    );
    const label = [title, message].filter(Boolean).join('. ') || buttons.map(({ text }) => text).join(', ');
    dialog.setAttribute('aria-label', label);
    if (look === 'alert') dialog.setAttribute('role', 'alertdialog');
    if (closesOutside) onPressBeside(dialog, leave);
    // Browsers let a second Escape through even where "cancel" events are refused.
    dialog.onkeydown = (event) => {
      event.stopPropagation();
      if (event.key !== 'Escape') return;
      event.preventDefault();
      leave();
    };
    dialog.onclose = () => (onLeave === null ? dialog.showModal() : leave());
    document.body.append(dialog);
    dialog.showModal();
    endDoubleTap();
  });
}
