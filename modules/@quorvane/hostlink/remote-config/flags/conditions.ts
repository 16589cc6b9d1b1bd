type Wanted = Record<string, unknown>;

/** Maps attribute names (with dots for nested ones) to wanted values; keys such as "$or" join conditions. */
export type Condition = Readonly<Wanted>;

const joins: Record<string, (record: unknown, wanted: never) => boolean> = {
  // As in the flag service, an empty list holds.
  $or: (record, all: Condition[]) => all.length === 0 || all.some((one) => meets(record, one)),
  $nor: (record, all: Condition[]) => !all.some((one) => meets(record, one)),
  $and: (record, all: Condition[]) => all.every((one) => meets(record, one)),
  $not: (record, one: Condition) => !meets(record, one),
};

const comparisons: Record<string, (actual: never, wanted: never) => boolean> = {
  $eq: (actual: unknown, wanted: unknown) => actual === wanted,
  $ne: (actual: unknown, wanted: unknown) => actual !== wanted,
  $lt: (actual: number, wanted: number) => actual < wanted,
  $lte: (actual: number, wanted: number) => actual <= wanted,
  $gt: (actual: number, wanted: number) => actual > wanted,
  $gte: (actual: number, wanted: number) => actual >= wanted,
  $in: (actual: unknown, wanted: unknown) => Array.isArray(wanted) && wanted.includes(actual),
  $nin: (actual: unknown, wanted: unknown) => Array.isArray(wanted) && !wanted.includes(actual),
  $exists: (actual: unknown, wanted: unknown) => (actual !== null) === Boolean(wanted),
  $not: (actual: unknown, wanted: unknown) => !matches(actual, wanted),
  $regex: (actual: string, wanted: string) => new RegExp(wanted).test(actual),
};

export function meets(record: unknown, condition: Condition): boolean {
  return Object.entries(condition).every(([name, wanted]) =>
    joins[name] ? joins[name](record, wanted as never) : matches(attribute(record, name), wanted),
  );
}

function matches(actual: unknown, wanted: unknown): boolean {
  if (isComparison(wanted)) {
    return Object.entries(wanted).every(
      // A comparison that this version doesn't know counts as unmet.
      ([name, value]) => comparisons[name]?.(actual as never, value as never) ?? false,
    );
  }
  if (typeof wanted === 'object') return JSON.stringify(actual) === JSON.stringify(wanted);
  if (actual === null) return false;
  if (typeof wanted === 'number') return Number(actual) === wanted;
  return typeof wanted === 'boolean' ? Boolean(actual) === wanted : String(actual) === wanted;
}

function isComparison(wanted: unknown): wanted is Wanted {
  const names = typeof wanted === 'object' && wanted !== null ? Object.keys(wanted) : [];
  return names.length > 0 && names.every((name) => name.startsWith('$'));
}

function attribute(record: unknown, path: string): unknown {
  let value = record;
  for (const name of path.split('.')) {
    value = typeof value === 'object' && value !== null ? (value as Wanted)[name] : null;
  }
  return value ?? null;
}
