/** The service has answered, and refused. */
export class HttpError extends Error {
  override readonly name = 'HttpError';

  constructor(
    readonly code: number,
    statusText: string,
  ) {
    super(`${code} ${statusText}`);
  }
}
