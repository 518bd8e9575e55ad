import { list } from 'App/base/shape';
import { createClient } from 'App/platform/http';
import type { HttpResponse } from 'App/platform/http/types';
import { type Clients, sharedHeaders } from '../clients';
import { type ApiProblem, getProblemKind } from '../problem';
import { Media, UploadForm } from '../records';

/** As `getProblemKind`, but a cancelled upload counts as failed too: the file has not arrived. */
const problemOf = (answer: HttpResponse<unknown>): ApiProblem =>
  getProblemKind(answer) ?? { kind: 'unknown', temporary: true };

export const uploadsOperations = ({ core, media }: Clients) => ({
  /** Files under "files[]"; the answer holds one record a file, in their order. */
  uploadMedia: (form: FormData) => core.post(list(Media), 'media', form),
  /** Asks where a file may be sent, and with which form fields. */
  getUploadMediaURL: async (fileName: string, contentType: string, folder = 'korvi/common-media') => {
    const query = { file_name: fileName, content_type: contentType, path: folder };
    const answer = await media.get(UploadForm, 'upload-url', query);
    if (answer.ok) return { kind: 'ok', data: answer.data } as const;
    return { ...problemOf(answer), data: answer.data };
  },
  /** Sends the file to the storage service, which must not see the member's token. */
  uploadMediaCommon: async (url: string, form: FormData) => {
    const answer = await createClient({ baseAddress: url, headers: sharedHeaders }).post('', form);
    return answer.ok ? ({ kind: 'ok', files: answer.data } as const) : problemOf(answer);
  },
});
