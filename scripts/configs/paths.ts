type Path = string | readonly (string | number)[];

/** A "." escaped with a backslash belongs to the segment. */
function segments(path: Path): string[] {
  if (typeof path !== 'string') return path.map(String);
  return path.split(/(?<!\\)\./).map((part) => part.replaceAll('\\.', '.'));
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

const unsafe = new Set(['__proto__', 'constructor', 'prototype']);

interface Place {
  holder: Record<string, unknown>;
  key: string;
}

/** Finds where a value is stored. Keys may contain dots: a segment that leads nowhere joins the next one. */
function locate(root: unknown, path: string[]): Place | undefined {
  if (!isRecord(root)) return undefined;
  let key = '';
  for (const [index, part] of path.entries()) {
    key = index === 0 ? part : `${key}.${part}`;
    if (!Object.hasOwn(root, key)) continue;
    if (index === path.length - 1) return { holder: root, key };
    const found = locate(root[key], path.slice(index + 1));
    if (found) return found;
  }
  return undefined;
}

export function getByPath(root: unknown, path: Path, defaultValue?: unknown): unknown {
  const found = locate(root, segments(path));
  const value = found?.holder[found.key];
  return value === undefined ? defaultValue : value;
}

/** Empty strings and lists don't count, nor records in which no value does. False, 0 and null do. */
function counts(value: unknown): boolean {
  if (value === undefined) return false;
  if (typeof value === 'string' || Array.isArray(value)) return value.length > 0;
  if (!isRecord(value) || value instanceof Date) return true;
  return Object.values(value).some(counts);
}

export function hasByPath(root: unknown, path: Path): boolean {
  const found = locate(root, segments(path));
  return found !== undefined && counts(found.holder[found.key]);
}

export function setByPath(
  root: Record<string, unknown>,
  path: Path,
  value: unknown,
  options: { merge?: boolean } = {},
): void {
  const parts = segments(path);
  if (parts.some((part) => unsafe.has(part)))
    throw new Error(`Cannot set the path ${parts.join('.')}: it contains a forbidden name`);
  const place = locate(root, parts) ?? create(root, parts, value);
  if (!place) return;
  const { holder, key } = place;
  const current = holder[key];
  if (value === undefined) delete holder[key];
  else if (options.merge && isRecord(current) && isRecord(value)) Object.assign(current, value);
  else holder[key] = value;
}

/** Creates the records along the path, if need be in place of other values. With no `value`, does nothing. */
function create(root: Record<string, unknown>, path: string[], value: unknown): Place | undefined {
  const key = path.at(-1);
  if (key === undefined || value === undefined) return undefined;
  let holder = root;
  for (const part of path.slice(0, -1)) {
    const next = holder[part];
    const record = isRecord(next) ? next : {};
    holder[part] = record;
    holder = record;
  }
  return { holder, key };
}
