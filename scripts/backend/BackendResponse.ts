import { BackendErrorMessages } from './BackendConstants';

export interface BackendSuccess<T = unknown> {
  success: true;
  payload: T;
  timestamp?: unknown;
}

/** A request that failed. `UserBackendStorage` throws such failures. `code` is one of `BackendErrorCodes`. */
export interface BackendFailure {
  success: false;
  code: number;
  message: string;
  timestamp?: unknown;
}

export type BackendResponse<T = unknown> = BackendSuccess<T> | BackendFailure;

export const backendFailure = (
  code: number,
  message?: string | null,
  timestamp?: unknown,
): BackendFailure => ({
  success: false,
  code,
  message: message || (BackendErrorMessages[code] ?? ''),
  timestamp,
});

export const hasFailedWith = (failure: unknown, code: number): boolean =>
  (failure as Partial<BackendFailure> | null)?.code === code;
