/** Presses beside what a dialog holds. A text that is selected beyond its sheet ends with a click there, too. */
export function onPressBeside(dialog: HTMLDialogElement, onPress: () => void): void {
  let beganBeside = false;
  dialog.addEventListener('pointerdown', ({ target }) => {
    beganBeside = target === dialog;
  });
  dialog.addEventListener('click', ({ target }) => {
    if (target === dialog && beganBeside) onPress();
  });
}
