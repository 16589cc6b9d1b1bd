export const sheetSize = 2048;
/**
 * Pixels between frames: the repeated border of each, and an empty space. Even at a quarter of their size
 * they don't mix.
 */
const gap = 6;
/** The last of a row needs no gap behind it. */
const limit = sheetSize + gap;

export interface Box {
  width: number;
  height: number;
}

export interface Place<T extends Box> {
  item: T;
  x: number;
  y: number;
}

export interface Sheet<T extends Box> extends Box {
  places: Place<T>[];
}

/** The silhouette of what already lies in a sheet: steps from left to right. */
type Skyline = { x: number; y: number; width: number }[];

function lowestPlace(skyline: Skyline, width: number, height: number) {
  let best: { x: number; y: number } | undefined;
  for (const [i, { x }] of skyline.entries()) {
    if (x + width > limit) break;
    let y = 0;
    for (let k = i; k < skyline.length && skyline[k]!.x < x + width; k++) y = Math.max(y, skyline[k]!.y);
    if (y + height <= limit && (!best || y < best.y)) best = { x, y };
  }
  return best;
}

function raise(skyline: Skyline, x: number, y: number, width: number): Skyline {
  const end = x + width;
  const raised: Skyline = [];
  for (const step of skyline) {
    const stepEnd = step.x + step.width;
    if (step.x < x) raised.push({ ...step, width: Math.min(stepEnd, x) - step.x });
    if (step.x <= x && stepEnd > x) raised.push({ x, y, width });
    if (stepEnd > end) {
      const from = Math.max(step.x, end);
      raised.push({ x: from, y: step.y, width: stepEnd - from });
    }
  }
  return raised;
}

/** Fills sheets with the items in the given order. */
export function pack<T extends Box>(items: readonly T[]): Sheet<T>[] {
  const sheets: (Sheet<T> & { skyline: Skyline })[] = [];
  for (const item of items) {
    const [width, height] = [item.width + gap, item.height + gap];
    // Small ones still find room in the sheet before.
    let place: { x: number; y: number } | undefined;
    let sheet = sheets.slice(-2).find(({ skyline }) => {
      place = lowestPlace(skyline, width, height);
      return place;
    });
    if (!sheet || !place) {
      place = { x: 0, y: 0 };
      sheet = { width: 0, height: 0, places: [], skyline: [{ x: 0, y: 0, width: limit }] };
      sheets.push(sheet);
    }
    sheet.skyline = raise(sheet.skyline, place.x, place.y + height, width);
    sheet.places.push({ item, ...place });
    sheet.width = Math.max(sheet.width, place.x + item.width);
    sheet.height = Math.max(sheet.height, place.y + item.height);
  }
  return sheets.map(({ skyline: _, ...sheet }) => sheet);
}

/** Weights of the height against the width when items are sorted: the larger, the earlier tall ones come. */
const heightWeights = [1, 1.25, 1.5, 2, 2.5, 3, 4, 5, 12];

const orders: ((a: Box, b: Box) => number)[] = [
  () => 0,
  (a, b) => b.height - a.height,
  (a, b) => b.width * b.height - a.width * a.height,
  (a, b) => Math.max(b.width, b.height) - Math.max(a.width, a.height),
  ...heightWeights.map((weight) => (a: Box, b: Box) => b.width - a.width + weight * (b.height - a.height)),
];

/** Packs the items in several orders and returns the result with the fewest and smallest sheets. */
export function packTightly<T extends Box>(items: readonly T[]): Sheet<T>[] {
  const sizeOf = (sheets: Sheet<T>[]) => sheets.reduce((sum, { width, height }) => sum + width * height, 0);
  const [best = []] = orders
    .map((order) => pack([...items].sort(order)))
    .sort((a, b) => a.length - b.length || sizeOf(a) - sizeOf(b));
  return best;
}
