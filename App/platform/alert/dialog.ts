/*
 * Shows a question as a modal dialog element and answers with the index of a button. A button
 * press goes straight to answerWith, which takes the dialog and its back listener away before it
 * resolves. Escape, the back button and, where allowed, a press beside the dialog go through
 * leave, which keeps the dialog open when onLeave is null. The buttons' own onPress is not called
 * here; that is left to whoever receives the index.
 */
import { onBackButton } from 'App/platform/backButton';
import { onPressBeside } from 'App/platform/modal/pressBeside';
import { ignoreQuickTap } from 'App/platform/taps';
import type { AlertButton } from './types';

interface Question {
  look: 'alert' | 'sheet';
  title?: string;
  message?: string;
  buttons: AlertButton[];
  /** The answer when somebody leaves by Escape or the phone's back gesture. With null they can't. */
  onLeave: number | null;
  /**
   * Lets a press beside the dialog leave as well, with onLeave as the answer.
   */
  closesOutside: boolean;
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
  // The id keeps a second dialog from adding the style again. dialogStyle is declared further
  // down, which works because this runs only when a dialog is opened, after the module has been
  // evaluated.
  if (!document.getElementById(id)) document.head.append(element('style', { id, textContent: dialogStyle }));
}

/** Answers with the index of the button that was pressed. */
export function openDialog(question: Question): Promise<number> {
  const { look, title, message, buttons, onLeave, closesOutside } = question;
  addStyle();
  return new Promise((resolve) => {
    const answerWith = (choice: number) => {
      // Cleared before close(), whose close event would otherwise run the handler below and answer
      // again, or try to reopen a dialog that has been removed.
      dialog.onclose = null;
      dialog.close();
      dialog.remove();
      stopListening();
      ignoreQuickTap();
      resolve(choice);
    };
    const leave = () => {
      if (onLeave !== null) answerWith(onLeave);
      // True even when leaving is refused: the press is then used up here, and listeners added
      // earlier, such as a screen's, are not asked.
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
    // 'Update' and 'A new version is ready' become 'Update. A new version is ready'. A sheet
    // without title and message is named after its choices, as in 'Use Camera, Choose from
    // Gallery, Cancel'.
    const label = [title, message].filter(Boolean).join('. ') || buttons.map(({ text }) => text).join(', ');
    dialog.setAttribute('aria-label', label);
    if (look === 'alert') dialog.setAttribute('role', 'alertdialog');
    if (closesOutside) onPressBeside(dialog, leave);
    // Not by the "cancel" event: at the second Escape browsers close a dialog even if the page refuses.
    dialog.onkeydown = (event) => {
      // Keys pressed inside the dialog don't bubble up to listeners on the page or window. For
      // Escape, preventDefault also holds back the browser's own closing, so that leave alone
      // decides.
      event.stopPropagation();
      if (event.key !== 'Escape') return;
      event.preventDefault();
      leave();
    };
    // Reached only when the dialog was closed by something other than answerWith, which clears
    // this handler. Without a way out the dialog opens again; otherwise it counts as leaving.
    dialog.onclose = () => (onLeave === null ? dialog.showModal() : leave());
    // showModal throws for a dialog that is not in the document, so it is added first.
    document.body.append(dialog);
    dialog.showModal();
    ignoreQuickTap();
  });
}

const dialogStyle = `
.platform-dialog {
  box-sizing: border-box;
  padding: 0;
  border: 0;
  color: #333;
  background: #fff;
  font: 16px/1.4 QuattrocentoSans-Regular, system-ui, sans-serif;
  overflow-wrap: anywhere;
}
.platform-dialog::backdrop { background: rgba(0, 0, 0, 0.45); }
.platform-dialog.alert { width: min(calc(100% - 48px), 340px); border-radius: 12px; }
.platform-dialog.sheet { width: min(100%, 480px); max-width: none; margin-bottom: 0; border-radius: 16px 16px 0 0; }
.platform-dialog .texts:not(:empty) { padding: 24px 24px 12px; }
.platform-dialog h2 { margin: 0 0 8px; font: 500 18px/1.3 Rubik-Medium, system-ui, sans-serif; }
.platform-dialog p { margin: 0; color: #555; white-space: pre-line; }
.platform-dialog .choices { display: flex; justify-content: flex-end; gap: 8px; padding: 8px 16px 16px; }
.platform-dialog .stacked { flex-direction: column; }
.platform-dialog button {
  min-height: 44px;
  padding: 8px 16px;
  border: 0;
  border-radius: 8px;
  color: #8552f2;
  background: none;
  font: 500 15px/1.3 Rubik-Medium, system-ui, sans-serif;
  cursor: pointer;
}
.platform-dialog button.cancel { color: #555; }
.platform-dialog button.destructive { color: #ef0024; }
.platform-dialog button:hover, .platform-dialog button:active { background: #f5f0ff; }
.platform-dialog button:focus-visible { outline: 2px solid #8552f2; outline-offset: -2px; }
.platform-dialog.sheet .choices { flex-direction: column; gap: 0; padding: 8px 8px max(8px, env(safe-area-inset-bottom)); }
.platform-dialog.sheet button { min-height: 52px; }
.platform-dialog.sheet button.cancel { margin-top: 4px; }
@media (prefers-reduced-motion: no-preference) {
  .platform-dialog.alert { animation: platform-dialog-appear 0.15s ease-out; }
  .platform-dialog.sheet { animation: platform-dialog-rise 0.22s ease-out; }
}
@keyframes platform-dialog-appear { from { opacity: 0; transform: scale(0.96); } }
@keyframes platform-dialog-rise { from { transform: translateY(100%); } }
`;
