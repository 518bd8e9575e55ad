import { readAnswer } from 'App/platform/standIn';
import { keptInBrowser } from './keptInBrowser';
import { resizePhoto as resize } from './resizePhoto';
import type { DeviceFile, FilesPort, PickedPhoto } from './types';

const DOUBLE_TAP = 500;
/** When a chooser was opened. Counts for a moment only, as not all browsers tell when it is closed without a choice. */
let openedAt = 0;

/** Opens the browser's chooser; empty when it was closed without a choice. */
async function chooseFiles(options: {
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
    // Part of the page, as browsers may otherwise drop it before the person has chosen.
    document.body.append(input);
    input.click();
  });
}

const photoOf = (file: File): PickedPhoto => ({
  path: URL.createObjectURL(file),
  // Some systems don't know the type. `resizePhoto` finds out whether it is a photo.
  mime: file.type || 'image/jpeg',
  size: file.size,
});

async function readFile({ uri, type, name }: DeviceFile): Promise<File> {
  const answer = await fetch(uri);
  return new File([await answer.arrayBuffer()], name, { type });
}

const port: FilesPort = {
  buildForm: async (parts) => {
    const values = await Promise.all(
      parts.map(([, value]) => (typeof value === 'string' ? value : readFile(value))),
    );
    const form = new FormData();
    parts.forEach(([name], index) => {
      form.append(name, values[index] ?? '');
    });
    return form;
  },
  askForCamera: async () => readAnswer('cameraAllowed'),
  takePhoto: async ({ front = false } = {}) => {
    if (!readAnswer('cameraAllowed')) throw new Error('The camera may not be used');
    const [file] = await chooseFiles({ accept: 'image/*', capture: front ? 'user' : 'environment' });
    return file ? photoOf(file) : null;
  },
  rescuedPhoto: async () => null,
  pickPhotos: async ({ multiple = false } = {}) =>
    (await chooseFiles({ accept: 'image/*', multiple })).map(photoOf),
  pickPdf: async () => {
    const type = 'application/pdf';
    const [file] = await chooseFiles({ accept: type });
    return file ? { uri: URL.createObjectURL(file), type, name: file.name } : null;
  },
  resizePhoto: resize,
  releaseFile: (uri) => URL.revokeObjectURL(uri),
  ...keptInBrowser,
};

export const { buildForm, askForCamera, takePhoto, rescuedPhoto, pickPhotos, pickPdf } = port;
export const { resizePhoto, releaseFile, keepFile, keptFiles, forgetFile } = port;
