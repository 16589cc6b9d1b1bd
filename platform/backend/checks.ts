import { BackendErrorCodes, BackendErrorMessages } from '#scripts/backend/BackendConstants';
import { Refusal } from './Refusal';

export type Json = Record<string, unknown>;

/** An account that a player signs in with. */
export interface Account {
  type: string;
  userId: string;
}

const { INVALID_REQUEST_USER_DATA_ERROR_CODE, INVALID_USER_AUTH_TYPE_ERROR_CODE } = BackendErrorCodes;

export const refuse = (code: number, status?: number): never => {
  throw new Refusal(code, BackendErrorMessages[code] ?? '', status);
};

export function recordFrom(value: unknown): Json {
  if (typeof value === 'object' && value !== null && !Array.isArray(value)) return value as Json;
  return refuse(INVALID_REQUEST_USER_DATA_ERROR_CODE);
}

export function accountFrom(value: unknown): Account {
  const { type, userId } = recordFrom(value);
  if (!isName(type) || !isName(userId)) return refuse(INVALID_USER_AUTH_TYPE_ERROR_CODE);
  return { type, userId };
}

export function accountsFrom(value: unknown): Account[] {
  if (!Array.isArray(value)) return refuse(INVALID_REQUEST_USER_DATA_ERROR_CODE);
  return value.map(accountFrom);
}

const isName = (value: unknown): value is string =>
  typeof value === 'string' && value.length > 0 && value.length <= 500;

export const isSameAccount = (a: Account, b: Account): boolean => a.type === b.type && a.userId === b.userId;

export const shareAccount = (a: readonly Account[], b: readonly Account[]): boolean =>
  a.some((one) => b.some((other) => isSameAccount(one, other)));

export const joinAccounts = (a: readonly Account[], b: readonly Account[]): Account[] => [
  ...a,
  ...b.filter((one) => !a.some((other) => isSameAccount(one, other))),
];
