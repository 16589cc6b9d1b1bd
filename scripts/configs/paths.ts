type Path = string | readonly (string | number)[];

/** A "." escaped with a backslash belongs to the segment. */
function segments(path: Path): string[] {
  if (typeof path !== 'string') return path.map(String);
  return path.split(/(?<!\\)\./).map((part) => part.replaceAll('\\.', '.'));
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

const unsafe = new Set(['__proto__', 'constructor', 'prototype']);

/** Where a value stands: its holder and key. A missing segment is tried joined with the next ones. */
function locate(root: unknown, path: string[]): { holder: Record<string, unknown>; key: string } | undefined {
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
  return found?.holder[found.key] ?? defaultValue;
}

/** Flags, numbers, dates, functions and null always count; texts, lists and records only with something in them. */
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
  if (parts.some((part) => unsafe.has(part))) throw new Error(`Not a settable path: ${parts.join('.')}`);
  const last = parts.pop();
  if (last === undefined) return;
  let holder = root;
  for (const part of parts) {
    const next = holder[part];
    if (isRecord(next)) {
      holder = next;
      continue;
    }
    if (value === undefined) return;
    const created: Record<string, unknown> = {};
    holder[part] = created;
    holder = created;
  }
  const present = holder[last];
  if (value === undefined) delete holder[last];
  else if (options.merge && isRecord(present) && isRecord(value)) Object.assign(present, value);
  else holder[last] = value;
}
