/** The service answered, but refused the request. */
export class HttpError extends Error {
  override readonly name = 'HttpError';

  constructor(
    readonly code: number,
    statusText: string,
  ) {
    super(`${code} ${statusText}`);
  }
}
