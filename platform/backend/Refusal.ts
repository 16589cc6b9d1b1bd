/** Ends a request with one of the backend's error codes. */
export class Refusal extends Error {
  override readonly name = 'Refusal';

  constructor(
    readonly code: number,
    message: string,
    /** The HTTP status, which older callers go by. */
    readonly status = 400,
  ) {
    super(message);
  }
}
