import { answer } from 'App/platform/standIn';
import { chooseFiles } from './chooseFiles';
import { keptInBrowser } from './keptInBrowser';
import { isPicture as isReadable, resizePhoto as resize } from './resizePhoto';
import type { DeviceFile, FilesPort, PickedPhoto } from './types';

const photoOf = (file: File): PickedPhoto => ({
  path: URL.createObjectURL(file),
  filename: file.name,
  // Unknown to some systems; whoever sends the photo has looked whether it is one.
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
  askForCamera: async () => answer('cameraAllowed'),
  takePhoto: async ({ front = false } = {}) => {
    if (!answer('cameraAllowed')) throw new Error('The camera may not be used');
    const [file] = await chooseFiles({ accept: 'image/*', capture: front ? 'user' : 'environment' });
    return file ? photoOf(file) : null;
  },
  pickPhotos: async ({ multiple = false } = {}) =>
    (await chooseFiles({ accept: 'image/*', multiple })).map(photoOf),
  pickPdf: async () => {
    const type = 'application/pdf';
    const [file] = await chooseFiles({ accept: type });
    return file ? { uri: URL.createObjectURL(file), type, name: file.name } : null;
  },
  isPicture: isReadable,
  resizePhoto: resize,
  releaseFile: (uri) => URL.revokeObjectURL(uri),
  ...keptInBrowser,
};

export const { buildForm, askForCamera, takePhoto, pickPhotos, pickPdf } = port;
export const { isPicture, resizePhoto, releaseFile, keepFile, keptFiles, forgetFile } = port;
