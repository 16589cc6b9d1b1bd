import { BackendErrorMessages } from '#scripts/backend/BackendConstants';

/** Ends a request with one of the backend's error codes. */
export class Refusal extends Error {
  override readonly name = 'Refusal';

  constructor(
    /** One of `BackendErrorCodes`, or 0 for callers that only look at the status. */
    readonly code: number,
    message: string,
    /** The HTTP status. */
    readonly status = 400,
  ) {
    super(message);
  }
}

export const refuse = (code: number, status?: number): never => {
  throw new Refusal(code, BackendErrorMessages[code] ?? '', status);
};
