import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { refuse } from './Refusal';

export type Json = Record<string, unknown>;

/** No record is nested nearly as deep. Much deeper ones break the tools that write and read them. */
const MAX_DEPTH = 100;
/** Commas, opening brackets, backslashes. A player who has bought everything reaches two thirds of this. */
const MAX_MARKS = 100_000;

/** Checks a text before it is parsed: a million brackets would keep everybody waiting. */
export function isTooComplex(json: string): boolean {
  let depth = 0;
  let marks = 0;
  let isInString = false;
  for (let at = 0; at < json.length; at++) {
    const letter = json[at];
    if (isInString && letter === '\\') {
      marks++;
      at++;
    } else if (letter === '"') isInString = !isInString;
    else if (isInString) continue;
    else if (letter === ',') marks++;
    else if (letter === '[' || letter === '{') {
      marks++;
      depth++;
    } else if (letter === ']' || letter === '}') depth--;
    if (depth > MAX_DEPTH || marks > MAX_MARKS) return true;
  }
  return false;
}

/** No number in the game gets this large. */
const MAX_NUMBER = 1e30;
/** How `JSON.stringify` writes huge and tiny numbers. Text may look the same. */
const MAYBE_LONG = /\de[+-]\d\d/;

/** `jsonb` writes numbers out in full: the six bytes of 1e-300 would become 302 when the record is read. */
function withoutLongNumber(_key: string, value: unknown): unknown {
  if (typeof value !== 'number') return value;
  const size = Math.abs(value);
  if (size > MAX_NUMBER) refuse(BackendErrorCodes.INVALID_REQUEST_USER_DATA_ERROR_CODE);
  // Such a small number is left over from a calculation.
  return size < 1 / MAX_NUMBER ? 0 : value;
}

/**
 * Returns JSON that `jsonb` accepts: a zero character, or half of an emoji that was cut in two, would make
 * the player's record impossible to save.
 */
export function toJsonb(value: unknown): string {
  const json = JSON.stringify(value);
  const short = MAYBE_LONG.test(json) ? JSON.stringify(value, withoutLongNumber) : json;
  // `JSON.stringify` never escapes whole emojis, only halves. `.` skips the other escapes: the `u0000` after
  // an escaped backslash is ordinary text.
  return short.replace(/\\(u0000|ud[89a-f]..|.)/g, (written, code: string) =>
    code.length > 1 ? '\\ufffd' : written,
  );
}
