import {
  type Color,
  color,
  Label,
  LabelOutline,
  make,
  type Node,
  type NodeFields,
  node,
} from '@quorvane/stage';

interface TextStyle {
  fontSize: number;
  bold: boolean;
  color: Color;
  /** The outline of the letters. */
  edge?: { width: number; color: Color };
}

/** The colour of letters on coloured ground, which have an outline. */
export const CREAM = color('#fff8e6');
/** The colour of letters on paper, and of most outlines. */
export const BARK = color('#5a3015');

const STYLES = {
  /** On a ribbon. */
  title: { fontSize: 68, bold: true, color: CREAM, edge: { width: 7, color: color('#6b2320') } },
  /** On paper. */
  body: { fontSize: 52, bold: false, color: BARK },
  /** On a button, which may give the outline another colour. */
  button: { fontSize: 54, bold: true, color: CREAM, edge: { width: 6, color: BARK } },
  /** On a picture. */
  amount: { fontSize: 56, bold: true, color: CREAM, edge: { width: 6, color: BARK } },
} satisfies Record<string, TextStyle>;

interface TextFields extends Omit<NodeFields, 'color'> {
  label?: Partial<Pick<Label, 'string' | 'overflow' | 'wrap' | 'align' | 'verticalAlign' | 'fontSize'>>;
}

/** A node with a text in one of the game's styles. */
export function text(
  style: keyof typeof STYLES,
  { label, components = [], ...fields }: TextFields = {},
): Node {
  const { fontSize, bold, color, edge }: TextStyle = STYLES[style];
  const parts = [make(Label, { fontSize, bold, even: true, ...label }), ...components];
  return node({ ...fields, color, components: edge ? [...parts, make(LabelOutline, edge)] : parts });
}
