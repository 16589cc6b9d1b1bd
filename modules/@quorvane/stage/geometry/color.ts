/** Each part goes from 0 to 255. */
export interface Color {
  r: number;
  g: number;
  b: number;
}

export const WHITE: Readonly<Color> = Object.freeze({ r: 255, g: 255, b: 255 });
export const BLACK: Readonly<Color> = Object.freeze({ r: 0, g: 0, b: 0 });

/** Reads `#rrggbb` and `#rgb`, with or without the `#`. The opacity in `#rrggbbaa` is ignored. */
export function color(hex: string): Color {
  const digits = hex.replace('#', '');
  const full = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits.slice(0, 6);
  if (!/^[0-9a-f]{6}$/i.test(full)) throw new Error(`"${hex}" is not a colour`);
  const value = Number.parseInt(full, 16);
  return { r: value >> 16, g: (value >> 8) & 255, b: value & 255 };
}

export function colorToHex(c: Color): string {
  return `#${[c.r, c.g, c.b].map(toHexByte).join('')}`;
}

function toHexByte(part: number): string {
  return Math.round(Math.max(0, Math.min(255, part)))
    .toString(16)
    .padStart(2, '0');
}
