/** Calls `onPress` for presses beside a dialog's content, but not when somebody selects a text and ends there. */
export function onPressBeside(dialog: HTMLDialogElement, onPress: () => void): void {
  let beganBeside = false;
  dialog.addEventListener('pointerdown', ({ target }) => {
    beganBeside = target === dialog;
  });
  dialog.addEventListener('click', ({ target }) => {
    if (target === dialog && beganBeside) onPress();
  });
}
