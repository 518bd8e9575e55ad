/*
 * Takes uploads in two ways and serves the stored bytes. Files can come straight to uploadMedia,
 * or in steps: a visitor gets a form with a fresh key, posts the file with its fields to the
 * storage route, and the file can then be read under that key. openForms ties the first two steps
 * together, and world.files ties storing to reading.
 */
import { randomUUID } from 'node:crypto';
import { HOUR } from '../server/clock';
import { saveFile, savePicture } from '../server/files';
import { refuse } from '../server/refusal';
import { Content, found, member, open, type Route, visitor } from '../server/route';
import { stateOf } from '../server/state';
import type { StoredFile } from '../server/world';

/** Forms that were handed out and not used yet, by the key under which their file will lie. */
const openForms = stateOf(() => new Map<string, Record<string, string>>());

/** Anything else that was uploaded could be a page with a script of its own. */
const SHOWN = /^(image\/(jpeg|png|webp|gif|heic)|video\/mp4|application\/pdf)$/;

/**
 * A path with no file ends in found. A type outside the list, such as text/html, goes out as plain
 * bytes, so that a browser does not run it as a page.
 */
const show = (file: StoredFile | undefined) => {
  const { type, bytes } = found(file, 'File');
  return new Content(SHOWN.test(type) ? type : 'application/octet-stream', bytes, HOUR / 1000);
};

/** A storage address takes this form only, and only with the file after its fields. */
const formFields = (key: string, name: string, type: string) => ({
  'Content-Disposition': `inline; filename="${encodeURIComponent(name)}"`,
  'Content-Type': type,
  key,
  AWSAccessKeyId: 'local-access-key',
  'x-amz-security-token': randomUUID(),
  policy: Buffer.from(JSON.stringify({ conditions: [{ key }] })).toString('base64'),
  signature: randomUUID(),
});

export const mediaRoutes: Route[] = [
  member('uploadMedia', 'POST', '/core/v1/media', (call) => {
    const files = call.parts.flatMap((part) =>
      'file' in part && part.name === 'files[]' ? [part.file] : [],
    );
    if (files.length === 0) throw refuse(422, 'No file came', { errors: ['files'] });
    return files.map((file) =>
      file.type === 'application/pdf' ? saveFile(call, file) : savePicture(call, file),
    );
  }),
  open('GET', '/media/files/:id', ({ world, path }) => show(world.files.get(path))),
  visitor('getUploadMediaURL', 'GET', '/media/upload-url', ({ world, query, origin }) => {
    const { file_name: name, content_type: type, path = 'korvi/common-media' } = query;
    if (!name || !type) throw refuse(422, 'The file has no name or type');
    // The random part keeps two files of the same name apart. The name itself goes only into the
    // Content-Disposition field.
    const key = `${path}/${randomUUID()}`;
    const fields = formFields(key, name, type);
    openForms(world).set(key, fields);
    return { url: `${origin}/media/storage`, fields, bucket: 'korvi-local', key };
  }),
  open('POST', '/media/storage', ({ world, body, parts }) => {
    const fields = openForms(world).get(String(body.key));
    const last = parts.at(-1);
    // Each field that was handed out must come back unchanged, while extra ones are ignored. An
    // unknown or used key has no fields, which makes this falsy as well.
    const isWhole = fields && Object.entries(fields).every(([name, value]) => body[name] === value);
    if (!isWhole || !last || !('file' in last) || last.name !== 'file') throw refuse(403, 'Access denied');
    // A form works once: a second post with its key gets 403. A refused post has thrown before
    // this line, so its form stays open.
    openForms(world).delete(String(body.key));
    // The key under which the file is stored is the full request path, because the GET route below
    // looks it up by path. The type equals the one named when the form was requested, since the
    // fields were just compared.
    world.files.set(`/media/storage/${body.key}`, {
      type: String(body['Content-Type']),
      bytes: last.file.bytes,
    });
  }),
  open('GET', '/media/storage/*', ({ world, path }) => show(world.files.get(path))),
];
