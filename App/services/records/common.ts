export type CountryCode = 'MY' | 'ID';

export interface ErrorBody {
  message?: string;
  errors?: string[];
  code?: string | number;
}

export interface Media {
  id: string;
  url: string;
}

export interface Page<T> {
  data: T[];
  total?: number;
  currentPage?: number;
  lastPage?: number;
}

export interface RatingSummary {
  average: number;
  count: number;
}

/** The form that a storage service takes a file with; its fields are sent before the file. */
export interface UploadForm {
  url: string;
  fields: Record<string, string>;
  key: string;
  bucket: string;
}

export interface Position {
  lat: number;
  lng: number;
}

/** The wanted start and end of a booking. */
export interface Period {
  requestStartAt: string;
  requestEndAt: string;
}
