interface Size {
  width: number;
  height: number;
}

/**
 * Arranges things of one size in rows so that they are as large as the area allows. Returns how many stand in
 * a full row (`length`), how many rows there are, and the scale of the things.
 */
export function rowsThatFit(
  count: number,
  { width, height }: Size,
  area: Size,
  spacing: number,
  maxScale: number,
): { length: number; rows: number; scale: number } {
  const layouts = Array.from({ length: count }, (_, index) => {
    const length = Math.ceil(count / (index + 1));
    const rows = Math.ceil(count / length);
    const across = area.width / (length * (width + spacing) - spacing);
    const down = area.height / (rows * (height + spacing) - spacing);
    return { length, rows, scale: Math.min(maxScale, across, down) };
  });
  return layouts.reduce((best, each) => (each.scale > best.scale ? each : best), {
    length: count,
    rows: 1,
    scale: 0,
  });
}
