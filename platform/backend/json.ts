export type Json = Record<string, unknown>;

/**
 * As `jsonb` takes it: a zero character, or half of an emoji that was cut in two, would make the player's
 * record impossible to save.
 */
export const toJsonb = (value: unknown): string =>
  JSON.stringify(value).replace(/\\(u0000|ud[89a-f]..|.)/g, (written, code: string) =>
    code.length > 1 ? '\\ufffd' : written,
  );

/** For a text that nobody has parsed yet: a million brackets would keep everybody waiting. */
export function isDeeper(json: string, levels: number): boolean {
  let depth = 0;
  let isInWords = false;
  for (let at = 0; at < json.length; at++) {
    const letter = json[at];
    if (isInWords && letter === '\\') at++;
    else if (letter === '"') isInWords = !isInWords;
    else if (isInWords) continue;
    else if (letter === '[' || letter === '{') depth++;
    else if (letter === ']' || letter === '}') depth--;
    if (depth > levels) return true;
  }
  return false;
}
