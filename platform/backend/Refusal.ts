import { BackendErrorMessages } from '#scripts/backend/BackendConstants';

/** Ends a request with one of the backend's error codes. */
export class Refusal extends Error {
  override readonly name = 'Refusal';

  constructor(
    readonly code: number,
    message: string,
    /** The HTTP status. The older client doesn't look at the code. */
    readonly status = 400,
  ) {
    super(message);
  }
}

export const refuse = (code: number, status?: number): never => {
  throw new Refusal(code, BackendErrorMessages[code] ?? '', status);
};
