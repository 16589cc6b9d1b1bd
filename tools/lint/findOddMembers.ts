const MODIFIERS = '(?:(?:static|readonly|async|get|set|override|abstract|declare) )*';
const HIDDEN = new RegExp(`^  ${MODIFIERS}#(\\w+)`, 'gm');
/** Private and protected members without an underscore. Those that override another one keep its name. */
const BARE = new RegExp(
  `\\b(?:private|protected) (?!override|declare)${MODIFIERS}([a-z]\\w*)\\s*[!?]?[:=(;<]`,
  'g',
);
/** Here private and protected members need an underscore: in the engine of the boards, and in their code. */
const BOARDS = /^(modules\/@quorvane\/tesselix|scripts\/(merge-game|board-game|precise-throw|art-gallery))\//;

const isComponent = (text: string): boolean => /@component\(|extends \w*(Component|Widget)\b/.test(text);

/** `#x` is for what a copy of a component must not take along, or what belongs to a member `x`. */
function isNeeded(name: string, text: string): boolean {
  return isComponent(text) || new RegExp(`^\\s+[\\w ]*\\b${name}\\s*[!?]?[:=(;<,]`, 'm').test(text);
}

/** Returns the members that don't follow the naming rules of their folder, each as "file: name". */
export function findOddMembers(file: string, text: string): string[] {
  if (/\.(test|fixture)\.ts$/.test(file)) return [];
  const hidden = [...text.matchAll(HIDDEN)]
    .filter(([, name]) => !isNeeded(name, text))
    .map(([, name]) => `#${name}`);
  const bare = BOARDS.test(file) ? [...text.matchAll(BARE)].map(([, name]) => name) : [];
  return [...new Set([...hidden, ...bare])].map((name) => `${file}: ${name}`);
}
