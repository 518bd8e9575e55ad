const DOUBLE_TAP = 500;
/** Since when a chooser is open. Not all browsers tell when one is closed without a choice. */
let openedAt = 0;

/** Opens the browser's chooser; empty when it was closed without a choice. */
export async function chooseFiles(options: {
  accept: string;
  multiple?: boolean;
  capture?: string;
}): Promise<File[]> {
  if (Date.now() - openedAt < DOUBLE_TAP) return [];
  openedAt = Date.now();
  return new Promise((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', hidden: true, ...options });
    const finish = () => {
      openedAt = 0;
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.onchange = finish;
    input.oncancel = finish;
    // Outside the page it could be collected before the person has chosen.
    document.body.append(input);
    input.click();
  });
}
