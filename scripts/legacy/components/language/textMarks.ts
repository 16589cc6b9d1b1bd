import { type Color, colorToHex, type SpriteFrame } from '@quorvane/stage';

interface Edge {
  color: Readonly<Color>;
  width: number;
}

interface SpanStyle {
  textColor: Readonly<Color>;
  outlineColor: Readonly<Color>;
  outlineWidth: number;
}

interface Pictures {
  names: readonly string[];
  frameOf(name: string): SpriteFrame | null | undefined;
  fontSize: number;
  /** Whether to make the pictures as high as `fontSize`; otherwise the label chooses their size. */
  withSize: boolean;
  isRightToLeft: boolean;
}

const RIGHT_TO_LEFT = '\u2067';
const LEFT_TO_RIGHT = '\u2066';
const END = '\u2069';

/** Marks the text as right-to-left, whatever surrounds it. Text that is already marked stays as it is. */
export function isolate(text: string): string {
  return text === '' || text.startsWith(RIGHT_TO_LEFT) ? text : RIGHT_TO_LEFT + text + END;
}

/** Puts the pictures in the places marked "{P}", one after the other. */
export function showPictures(text: string, pictures: Pictures): string {
  const { names, frameOf, fontSize, withSize, isRightToLeft } = pictures;
  return names.reduce((shown, name) => {
    const { width = 1, height = 1 } = frameOf(name)?.originalSize ?? {};
    const size = withSize ? `width=${Math.floor((fontSize / height) * width)} height=${fontSize}` : '';
    // A tap on the picture calls `handler` of a component on the label's node, if one has it.
    const picture = `${LEFT_TO_RIGHT}<img src='${name}' click='handler' ${size}/>${END}`;
    return (isRightToLeft ? swapAroundPicture(shown) : shown).replace('{P}', () => picture);
  }, text);
}

/** Swaps the texts around a picture: what stands before it is read after it. */
function swapAroundPicture(text: string): string {
  const [before, after, ...rest] = text.split('{P}');
  return after === undefined ? text : [`${after}{P}${before}`, ...rest].join('{P}');
}

/** Gives the words between "{C}" and "{/C}" their colours, one style for each pair. */
export function paintSpans(text: string, styles: readonly SpanStyle[]): string {
  return styles.reduce((painted, { textColor, outlineColor, outlineWidth }) => {
    const begin = `<outline color=${colorToHex(outlineColor)} width=${outlineWidth}><color =${colorToHex(textColor)}>`;
    return painted.replace('{C}', begin).replace('{/C}', '</color></outline>');
  }, text);
}

/** Removes the marks of the first span, and keeps its words. */
export const withoutSpan = (text: string): string => text.replace('{C}', '').replace('{/C}', '');

export const outlined = (text: string, { color, width }: Edge): string =>
  `<outline color=${colorToHex(color)} width=${width}>${text}</outline>`;
