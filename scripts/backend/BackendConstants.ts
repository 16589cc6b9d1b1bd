export const BackendStatusCodes = {
  /** No reply yet. */
  UNKNOWN_STATUS: 0,
  /** The backend replies, even if it refuses what was asked. */
  NORMAL_STATUS: 1,
  /** The backend refuses requests, because there were too many. */
  DELAYED_STATUS: 2,
  /** No reply, an unreadable one, or a failure without a known reason. */
  NOT_ALLOWED_STATUS: 3,
} as const;

export const BackendErrorCodes = {
  /** There were too many requests. */
  BACKEND_REQUESTS_DELAYED_ERROR_CODE: -1,
  NOT_RESPONSE_ERROR_CODE: 0,
  UNKNOWN_ERROR_CODE: 1,
  /** Another copy of the game has saved the record since. */
  UPDATE_COUNTER_CONFLICT_ERROR_CODE: 2,
  USER_ALREADY_BINDED_ERROR_CODE: 3,
  USER_NOT_BINDED_ERROR_CODE: 4,
  USER_NOT_FOUND_ERROR_CODE: 5,
  USER_AUTH_NOT_FOUND_ERROR_CODE: 6,
  INVALID_USER_ID_ERROR_CODE: 7,
  INVALID_REQUEST_USER_DATA_ERROR_CODE: 8,
  INVALID_USER_AUTH_TYPE_ERROR_CODE: 9,
  INVALID_USER_BIND_ACTION_ERROR_CODE: 10,
  USER_VALIDATE_ERROR_CODE: 11,
  INVALID_USER_AUTH_PLATFORM_ERROR_CODE: 12,
} as const;

export const BackendErrorMessages: Readonly<Record<number, string>> = {
  [-1]: 'requests delayed',
  0: 'not response',
  1: 'unknown error',
  2: 'user update counter invalid',
  3: 'user already binded',
  4: 'user not binded',
  5: 'user not found',
  6: 'user auth not found',
  7: 'invalid user id',
  8: 'invalid request user data',
  9: 'invalid user auth type',
  10: 'invalid user bind action',
  11: 'user validate error',
  12: 'invalid user auth platform',
};
