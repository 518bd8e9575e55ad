import {
  as,
  either,
  id,
  list,
  mainList,
  maybe,
  number,
  type Of,
  record,
  type Shape,
  table,
  text,
} from 'App/base/shape';

export type CountryCode = 'MY' | 'ID';

/** Some services use numbers, others texts. */
export type Id = string | number;

/** One service may send an id as a number, and another one the same id as a text. A missing id is never the same as another. */
export const isSameId = (one: Id | undefined, other: Id | undefined): boolean =>
  one !== undefined && other !== undefined && String(one) === String(other);

/**
 * What Facebook or Apple has told of somebody who has no account yet. Comes with the refusal of their log-in, and fills in
 * the sign-up form.
 */
const Newcomer = record({
  email: maybe(text),
  userData: maybe(
    record({
      additionalData: maybe(
        record({ fullName: maybe(record({ givenName: maybe(text), familyName: maybe(text) })) }),
      ),
    }),
  ),
});

/** The body of every refusal, whichever service it comes from. */
export const ErrorBody = record({
  /** To be shown to the person. */
  message: maybe(text),
  /** Codes for the app, the one that counts first. */
  errors: maybe(list(text)),
  code: maybe(id),
  /** The insurance service's `errors`, and its own status: it refuses some requests with 200. */
  error: maybe(list(text)),
  statusCode: maybe(number),
  meta: maybe(Newcomer),
});
export type ErrorBody = Of<typeof ErrorBody>;

const FileWithId = record({ id, url: text });

/**
 * A stored file. Requests that name it carry the record whole, as it came. Some services send no `id` with a listing's photos:
 * there the address tells one from the other.
 */
export const Media = either(
  FileWithId,
  as(record({ url: text }), (file): Of<typeof FileWithId> => ({ ...file, id: file.url })),
);
export type Media = Of<typeof Media>;

export const pageOf = <T>(row: Shape<T>) =>
  record({ data: mainList(row), total: maybe(number), currentPage: maybe(number), lastPage: maybe(number) });
export type Page<T> = Of<ReturnType<typeof pageOf<T>>>;

/** For services that wrap each answer: { data: … }. */
export const inData = <T>(data: Shape<T>) => record({ data });

export const RatingSummary = record({ average: number, count: number });
export type RatingSummary = Of<typeof RatingSummary>;

/** The form that a storage service takes a file with; its fields are sent before the file. */
export const UploadForm = record({ url: text, fields: table(text), key: text, bucket: text });
export type UploadForm = Of<typeof UploadForm>;

export interface Position {
  lat: number;
  lng: number;
}

/** The wanted start and end of a booking. */
export interface Period {
  requestStartAt: string;
  requestEndAt: string;
}
