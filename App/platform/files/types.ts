/** A file on the device: `uri` is an address that only this device can read. */
export interface DeviceFile {
  uri: string;
  type: string;
  name: string;
}

export interface PickedPhoto {
  path: string;
  sourceURL?: string;
  mime: string;
  size: number;
}

export interface PhotoBox {
  width: number;
  height: number;
  /** Of a JPEG, up to 100. */
  quality: number;
  type?: 'image/jpeg' | 'image/png';
}

/** What `resizePhoto` rejects with. */
export interface PhotoError extends Error {
  /** The file may be fine, but the browser lets web pages read no photos. Another browser will do. */
  isHidden?: boolean;
}

export interface FilesPort {
  /** A form with its parts in the given order; of files it holds the bytes. */
  buildForm(parts: readonly (readonly [name: string, value: string | DeviceFile])[]): Promise<FormData>;
  /** Asks the person, where nobody has asked yet, whether the camera may be used. */
  askForCamera(): Promise<boolean>;
  /** One new photo, or null when the person closed the camera. Rejects when the camera may not be used. */
  takePhoto(options?: { front?: boolean }): Promise<PickedPhoto | null>;
  /**
   * The photo for which the camera was opened at this time, and which the app never got: Android closes the app when the
   * camera needs the memory. Null if none was taken.
   */
  rescuedPhoto(openedAt: number): Promise<PickedPhoto | null>;
  /** Photos from the gallery; empty when none was chosen. */
  pickPhotos(options?: { multiple?: boolean }): Promise<PickedPhoto[]>;
  pickPdf(): Promise<DeviceFile | null>;
  /**
   * Draws the photo anew, the right way up, so that it fits inside the box; it is never enlarged. The copy is a JPEG unless
   * another type is given. The place and time that cameras write into photos are left out. Rejects with a `PhotoError` when
   * the device can't read the file as a picture, even if its name ends in ".jpg".
   */
  resizePhoto(uri: string, box: PhotoBox): Promise<DeviceFile>;
  /** Deletes the app's copy of a file that nobody needs any more. Its address can't be read from then on. */
  releaseFile(uri: string): void;
  /** Stores a file for the next start of the app, in place of one of the same name. Rejects where that fails. */
  keepFile(name: string, file: DeviceFile): Promise<void>;
  /** All stored files, with addresses that can be read now. */
  keptFiles(): Promise<{ name: string; file: DeviceFile }[]>;
  forgetFile(name: string): Promise<void>;
}
