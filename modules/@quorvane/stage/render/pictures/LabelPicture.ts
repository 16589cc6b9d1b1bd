import type { Container } from 'pixi.js';
import { WHITE } from '../../geometry';
import { type Label, LabelOutline } from '../../widgets';
import { type Part, toTint } from '../batch/Part';
import { NO_PARTS, type Picture } from './Picture';
import { TextQuad } from './TextQuad';
import { textScale } from './textScale';

/** A tint would darken pictures that players write in names. */
const EMOJI = /\p{Extended_Pictographic}|\p{Regional_Indicator}|\u20e3/u;

export class LabelPicture implements Picture {
  parts: readonly Part[] = NO_PARTS;
  private readonly lettering: TextQuad;
  /** Always the same list, because another one would rebuild the batch. */
  private readonly shown: readonly Part[];

  constructor(
    private readonly label: Label,
    container: Container,
  ) {
    this.lettering = new TextQuad(container);
    this.shown = [this.lettering.quad];
  }

  update(): void {
    const { label, lettering } = this;
    const { node } = label;
    const lines = label.lines.filter(({ text }) => text.trim() !== '');
    this.parts = lines.length > 0 ? this.shown : NO_PARTS;
    if (lines.length === 0) return;
    const edge = node.getComponent(LabelOutline);
    const outline = edge?.enabled && edge.width > 0 ? { color: edge.color, width: edge.width } : null;
    const { r, g, b } = node.color;
    // White letters can take any tint without being redrawn; outlines and emoji must keep their own colours.
    const isPainted = outline !== null || EMOJI.test(label.string);
    const color = isPainted ? { r, g, b } : WHITE;
    lettering.write({
      letters: lines.map((line) => ({ ...line, color, outline, underline: label.underline })),
      family: label.fontFamily,
      size: label.actualFontSize,
      bold: label.bold,
      scale: textScale(node),
      clip: label.overflow === 'clamp' ? node.ownBox() : null,
    });
    lettering.quad.tint = isPainted ? 0xffffff : toTint(r, g, b);
    lettering.quad.batcherName = label.material === 'gray' ? 'gray' : 'default';
  }

  destroy(): void {
    this.lettering.destroy();
  }
}
