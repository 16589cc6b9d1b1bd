const MODIFIERS = '(?:(?:static|readonly|async|get|set|override|abstract|declare) )*';
const HIDDEN = new RegExp(`^  ${MODIFIERS}#(\\w+)`, 'gm');
/** An heir keeps the name that his parent chose. */
const BARE = new RegExp(
  `\\b(?:private|protected) (?!override|declare)${MODIFIERS}([a-z]\\w*)\\s*[!?]?[:=(;<]`,
  'g',
);
/** Their members carry an underscore, as those that their engine calls by name. */
const BOARDS = /^(modules\/@quorvane\/tesselix|scripts\/(merge-game|board-game|precise-throw|art-gallery))\//;

const isComponent = (text: string): boolean => /@component\(|extends \w*(Component|Widget)\b/.test(text);

/** `#x` is what the copy of a component doesn't take along, or stands behind a member `x`. */
function isNeeded(name: string, text: string): boolean {
  return isComponent(text) || new RegExp(`^\\s+[\\w ]*\\b${name}\\s*[!?]?[:=(;<,]`, 'm').test(text);
}

/** Members whose name has another habit than their house, each as "file: name". */
export function findOddMembers(file: string, text: string): string[] {
  if (/\.(test|fixture)\.ts$/.test(file)) return [];
  const hidden = [...text.matchAll(HIDDEN)]
    .filter(([, name]) => !isNeeded(name, text))
    .map(([, name]) => `#${name}`);
  const bare = BOARDS.test(file) ? [...text.matchAll(BARE)].map(([, name]) => name) : [];
  return [...new Set([...hidden, ...bare])].map((name) => `${file}: ${name}`);
}
