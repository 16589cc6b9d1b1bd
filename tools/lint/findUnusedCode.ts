const TEST = /(\.(test|fixture)|\/test\w+)\.ts$/;
const EXPORT = /^export (?:abstract |async )?(?:class|const|function) (\w+)/m;
/** Imports of names that the code itself repeats, and types that share the name of an object. */
const PASSIVE = /^\s*(?:import(?! '|[^;]* as )|export declare) /;
/** In the comment on a declaration. Comments on its members are indented. */
const MARK = /^(?:\/\*\*| \*).*Not used yet/m;
const FILE_MARK = /^\/\/.*Not used yet/;

/** Splits a file into its declarations and statements, each with its comment. */
const split = (text: string) =>
  text.split(/(?<=[;}])\n+(?=[\w/@])/).map((part) => ({
    name: EXPORT.exec(part)?.[1],
    isMarked: MARK.test(part) || FILE_MARK.test(text),
    code: part.replace(/^ *(?:\/\/|\/?\*).*$/gm, ''),
  }));

/** Returns which imports and which of its own exports a file uses. Tests and marked code don't count. */
export function findUses(file: string, text: string): string[] {
  if (TEST.test(file)) return [];
  const parts = split(text);
  // `import *` and `import()` don't say which names they import.
  const isVague = /\bimport(\(| \* as \w+ from '[#.])/.test(text);
  const imports = isVague ? text : text.match(/^import (?!type)[^;]*/gm);
  const known = new Set(`${imports},${parts.map(({ name }) => name)}`.match(/\w+/g));
  return parts
    .filter(({ isMarked, code }) => !isMarked && !PASSIVE.test(code))
    .flatMap(({ name, code }) => {
      const words = code.match(/\w+/g) ?? [];
      return words.filter((word) => word !== name && known.has(word));
    });
}

/** Finds code in `scripts` that nothing uses and that doesn't say so, or the other way round. */
export function findUnusedCode(file: string, text: string, used: ReadonlySet<string>): string[] {
  if (!file.startsWith('scripts/') || TEST.test(file)) return [];
  return split(text)
    .filter(({ name, isMarked }) => name && used.has(name) === isMarked)
    .map(({ name, isMarked }) => `${file}: ${name} is ${isMarked ? 'used' : 'not used'}`);
}
