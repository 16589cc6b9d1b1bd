export type Json = Record<string, unknown>;

/**
 * As `jsonb` takes it: a zero character, or half of an emoji that was cut in two, would make the player's
 * record impossible to save.
 */
export const toJsonb = (value: unknown): string =>
  JSON.stringify(value).replace(/\\(u0000|ud[89a-f]..|.)/g, (written, code: string) =>
    code.length > 1 ? '\\ufffd' : written,
  );

export const isDeeper = (value: unknown, levels: number): boolean =>
  typeof value === 'object' &&
  value !== null &&
  (levels === 0 || Object.values(value).some((one) => isDeeper(one, levels - 1)));
