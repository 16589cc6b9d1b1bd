import type { Container } from 'pixi.js';
import type { RichText, RichTextPiece } from '../../widgets';
import type { Part } from '../batch/Part';
import { Quad } from '../batch/Quad';
import { textureOf } from '../textures';
import { NO_PARTS, type Picture } from './Picture';
import { storedBox } from './spriteMesh';
import { TextQuad } from './TextQuad';
import { textScale } from './textScale';

export class RichTextPicture implements Picture {
  parts: readonly Part[] = NO_PARTS;
  private readonly lettering: TextQuad;

  constructor(
    private readonly text: RichText,
    private readonly container: Container,
  ) {
    this.lettering = new TextQuad(container);
  }

  update(): void {
    const { text, lettering } = this;
    const words = text.pieces.filter((piece) => !piece.frame && piece.string.trim() !== '');
    if (words.length > 0) {
      lettering.write({
        letters: words.map(({ string, x, y, width, color, outline }) => {
          return { text: string, x, y, width, color: color ?? text.node.color, outline, underline: false };
        }),
        family: text.fontFamily,
        size: text.fontSize,
        bold: text.bold,
        scale: textScale(text.node),
        clip: null,
      });
    }
    const quads = text.pieces.flatMap((piece) => this.quadOf(piece) ?? []);
    this.parts = words.length > 0 ? [lettering.quad, ...quads] : quads;
  }

  destroy(): void {
    this.lettering.destroy();
  }

  private quadOf({ frame, box }: RichTextPiece): Quad | null {
    const texture = frame && textureOf(frame);
    if (!frame || !texture) return null;
    const quad = new Quad(this.container);
    const { x, y, width, height } = storedBox(frame, box);
    quad.lay(x, y, width, height);
    quad.texture = texture;
    return quad;
  }
}
