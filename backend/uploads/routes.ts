/*
 * Takes uploads in and hands them out again, by two ways. A member can post files straight to the
 * media route, which stores them through saveFile or savePicture. Otherwise a caller first fetches
 * a form with a fresh key, then posts its fields and the file to the storage route, which checks
 * them against openForms. Both ways end in the same files map, which the GET routes read by path.
 */
import { randomUUID } from 'node:crypto';
import { HOUR } from 'backend/base/clock';
import { found, refuse } from 'backend/base/refusal';
import { Content, open, type Route, visitor } from 'backend/base/route';
import { stateOf } from 'backend/base/world';
import { member } from 'backend/person/signIns';
import { files, type StoredFile, saveFile, savePicture } from './files';

/** The fields of each storage form that was handed out and not used yet, by the key of its future file. */
const openForms = stateOf(() => new Map<string, Record<string, string>>());

/** Files of these types are shown. Others are only downloaded: an uploaded page could run its own script. */
const SHOWN = /^(image\/(jpeg|png|webp|gif|heic)|video\/mp4|application\/pdf)$/;

/**
 * A type outside SHOWN, such as text/html, goes out as application/octet-stream.
 */
const show = (file: StoredFile | undefined) => {
  const { type, bytes } = found(file, 'File');
  return new Content(SHOWN.test(type) ? type : 'application/octet-stream', bytes, HOUR / 1000);
};

/** The storage service takes a file only with exactly these fields before it. */
const formFields = (key: string, name: string, type: string) => ({
  'Content-Disposition': `inline; filename="${encodeURIComponent(name)}"`,
  'Content-Type': type,
  key,
  AWSAccessKeyId: 'local-access-key',
  'x-amz-security-token': randomUUID(),
  policy: Buffer.from(JSON.stringify({ conditions: [{ key }] })).toString('base64'),
  signature: randomUUID(),
});

export const uploadsRoutes: Route[] = [
  member('uploadMedia', 'POST', '/core/v1/media', (call) => {
    const sent = call.parts.flatMap((part) => ('file' in part && part.name === 'files[]' ? [part.file] : []));
    if (sent.length === 0) throw refuse(422, 'No file came', { errors: ['files'] });
    // A PDF would fail the check of the first bytes in savePicture, so it goes to saveFile
    // directly.
    return sent.map((file) =>
      file.type === 'application/pdf' ? saveFile(call, file) : savePicture(call, file),
    );
  }),
  open('GET', '/media/files/:id', ({ world, path }) => show(files(world).get(path))),
  visitor('getUploadMediaURL', 'GET', '/media/upload-url', ({ world, query, origin }) => {
    const { file_name: name, content_type: type, path = 'korvi/common-media' } = query;
    if (!name || !type) throw refuse(422, 'The file has no name or type');
    const key = `${path}/${randomUUID()}`;
    const fields = formFields(key, name, type);
    openForms(world).set(key, fields);
    return { url: `${origin}/media/storage`, fields, bucket: 'korvi-local', key };
  }),
  open('POST', '/media/storage', ({ world, body, parts }) => {
    const fields = openForms(world).get(String(body.key));
    const last = parts.at(-1);
    // An unknown or already used key has no fields, which makes this falsy. Additional body fields
    // do no harm, but each one handed out must come back unchanged.
    const isWhole = fields && Object.entries(fields).every(([name, value]) => body[name] === value);
    if (!isWhole || !last || !('file' in last) || last.name !== 'file') throw refuse(403, 'Access denied');
    // Makes the form good for one upload. A refused post has thrown before this line, so its form
    // stays open for another try.
    openForms(world).delete(String(body.key));
    files(world).set(`/media/storage/${body.key}`, {
      type: String(body['Content-Type']),
      bytes: last.file.bytes,
    });
  }),
  open('GET', '/media/storage/*', ({ world, path }) => show(files(world).get(path))),
];
