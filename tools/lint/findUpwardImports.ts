import { posix } from 'node:path';
import { layers, walls } from './layers';

/** Returns all spellings of a pattern, as `{a,b}` stands for both. */
function spell(pattern: string): string[] {
  const choice = /\{([^}]*)\}/.exec(pattern);
  if (!choice) return [pattern];
  return choice[1].split(',').flatMap((one) => spell(pattern.replace(choice[0], one)));
}

const places = layers.flatMap((patterns, layer) =>
  patterns.flatMap(spell).map((place) => {
    const path = place.replace(/[.@]/g, '\\$&').replace('*', '[^/]*');
    return { layer, length: place.length, pattern: new RegExp(`^${path}(/|\\.|$)`) };
  }),
);

function layerOf(path: string): number | undefined {
  const fitting = places.filter(({ pattern }) => pattern.test(path));
  return fitting.sort((a, b) => b.length - a.length)[0]?.layer;
}

/** Everything is within "", the root of the project. */
const isWithin = (path: string, place: string): boolean => place === '' || `${path}/`.startsWith(`${place}/`);

function isWalled(file: string, target: string, isType: boolean): boolean {
  return walls.some(
    ({ from, except = [], to, isOpenToTypes = false }) =>
      isWithin(file, from) &&
      isWithin(target, to) &&
      !(isType && isOpenToTypes) &&
      !except.some((place) => isWithin(file, place)),
  );
}

/** Returns the path of an imported file, from the root of the project. */
export function resolve(file: string, specifier: string): string {
  if (specifier.startsWith('.')) return posix.join(posix.dirname(file), specifier);
  if (specifier.startsWith('#')) return specifier.slice(1);
  return specifier.startsWith('@quorvane/') ? `modules/${specifier}` : specifier;
}

export const IMPORT = /^(?:import|export)\s+(type\s)?([^'";]*?from\s+)?'([^']+)'/gm;

const isOnlyTypes = (names: string | undefined): boolean => {
  const list = /\{([^}]*)\}/
    .exec(names ?? '')?.[1]
    .split(',')
    .filter((name) => name.trim());
  return Boolean(list?.length) && list!.every((name) => /^\s*type\s/.test(name));
};

/** Returns the forbidden imports, each as "file: import". Tests may import everything. */
export function findUpwardImports(file: string, text: string): string[] {
  if (/\.(test|fixture)\.ts$/.test(file)) return [];
  const own = layerOf(file) ?? 0;
  return [...text.matchAll(IMPORT)]
    .filter(([, type, names, specifier]) => {
      const target = resolve(file, specifier);
      const isType = Boolean(type) || isOnlyTypes(names);
      if (isWalled(file, target, isType)) return true;
      const mayNameTypes =
        (file.startsWith('assets/') && !target.startsWith('tools/')) ||
        (file.startsWith('scripts/') && target.startsWith('scripts/'));
      if (mayNameTypes && isType) return false;
      return (layerOf(target) ?? own) < own;
    })
    .map(([, , , specifier]) => `${file}: ${specifier}`);
}
