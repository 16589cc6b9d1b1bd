export type Json = Record<string, unknown>;

/**
 * As `jsonb` takes it: a zero character, or half of an emoji that was cut in two, would make the player's
 * record impossible to save.
 */
export const toJsonb = (value: unknown): string =>
  JSON.stringify(value).replace(/\\(u0000|ud[89a-f]..|.)/g, (written, code: string) =>
    code.length > 1 ? '\\ufffd' : written,
  );
