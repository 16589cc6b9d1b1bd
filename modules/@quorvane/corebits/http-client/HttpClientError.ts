export const HttpClientError = {
  ERROR_TYPE_CLIENT: 'ERROR_TYPE_CLIENT',
  ERROR_TYPE_SERVER: 'ERROR_TYPE_SERVER',
  ERROR_TYPE_UNAUTHORIZED: 'ERROR_TYPE_UNAUTHORIZED',
  ERROR_TYPE_TIMEOUT: 'ERROR_TYPE_TIMEOUT',
  ERROR_TYPE_OTHER: 'ERROR_TYPE_OTHER',
} as const;

export type HttpClientErrorType = (typeof HttpClientError)[keyof typeof HttpClientError];

export class HttpClientRequestError extends Error {
  static readonly NAME = 'HttpClientRequestError';

  constructor(
    readonly type: HttpClientErrorType,
    message = '',
    /** The HTTP status, when there was a reply. */
    readonly code: number | null = null,
  ) {
    super(message);
    this.name = `${HttpClientRequestError.NAME}:${type}`;
  }
}
