import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { refuse } from './Refusal';

export type Json = Record<string, unknown>;

/** A record has some twenty. What goes much deeper breaks the tools that write and read it. */
const MAX_DEPTH = 100;
/** Commas, brackets and backslashes. Somebody who has bought all there is in all rooms comes to two thirds of them. */
const MAX_MARKS = 100_000;

/** For a text that nobody has parsed yet: a million brackets would keep everybody waiting. */
export function isIntricate(json: string): boolean {
  let depth = 0;
  let marks = 0;
  let isInWords = false;
  for (let at = 0; at < json.length; at++) {
    const letter = json[at];
    if (isInWords && letter === '\\') {
      marks++;
      at++;
    } else if (letter === '"') isInWords = !isInWords;
    else if (isInWords) continue;
    else if (letter === ',') marks++;
    else if (letter === '[' || letter === '{') {
      marks++;
      depth++;
    } else if (letter === ']' || letter === '}') depth--;
    if (depth > MAX_DEPTH || marks > MAX_MARKS) return true;
  }
  return false;
}

/** No game counts so far. */
const MOST = 1e30;
/** How `JSON.stringify` writes what is huge or tiny. Words may look the same. */
const MAYBE_LONG = /\de[+-]\d\d/;

/** `jsonb` writes numbers out: the six bytes of 1e-300 would be 302 for whoever reads the record. */
function withoutLongNumber(_key: string, value: unknown): unknown {
  if (typeof value !== 'number') return value;
  const size = Math.abs(value);
  if (size > MOST) refuse(BackendErrorCodes.INVALID_REQUEST_USER_DATA_ERROR_CODE);
  // What is so small was left over by a calculation.
  return size < 1 / MOST ? 0 : value;
}

/**
 * As `jsonb` takes it: a zero character, or half of an emoji that was cut in two, would make the player's
 * record impossible to save.
 */
export function toJsonb(value: unknown): string {
  const json = JSON.stringify(value);
  const short = MAYBE_LONG.test(json) ? JSON.stringify(value, withoutLongNumber) : json;
  return short.replace(/\\(u0000|ud[89a-f]..|.)/g, (written, code: string) =>
    code.length > 1 ? '\\ufffd' : written,
  );
}
