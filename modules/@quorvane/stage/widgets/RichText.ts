import type { Atlas, Font } from '../assets';
import { NodeEvent } from '../events';
import { rectContains } from '../geometry';
import type { TouchEvent } from '../input';
import { type Component, component } from '../nodes';
import { watched } from './fields';
import { DEFAULT_LINE_HEIGHT, SHARE_BEFORE, type TextAlign } from './Label';
import { RenderComponent } from './RenderComponent';
import { RichTextPiece } from './RichTextPiece';
import { flowText } from './text/flow';
import { parseMarkup } from './text/markup';
import { familyOf } from './text/measure';

/** A text with colours, outlines and pictures inside; its node takes its size. */
@component('RichText')
export class RichText extends RenderComponent {
  @watched string = '';
  @watched fontSize = 40;
  @watched bold = false;
  /** A font or the name of a family; null means the default one. */
  @watched font: Font | string | null = null;
  @watched align: TextAlign = 'left';
  /** The width at which lines are broken, and then also the node's; 0 means no limit. */
  @watched maxWidth = 0;
  /** Where `<img>` finds its pictures. */
  @watched atlas: Atlas | null = null;
  /** What `lineHeight` was set to. A `#lineHeight` would not be copied with the node. */
  $lineHeight = 0;
  #pieces: RichTextPiece[] | null = null;
  #lineWidths: number[] = [];

  get lineHeight(): number {
    return this.$lineHeight || Math.ceil(this.fontSize * DEFAULT_LINE_HEIGHT);
  }
  /** 0: follows the font size. */
  set lineHeight(value: number) {
    if (value === this.$lineHeight) return;
    this.$lineHeight = value;
    this.fieldChanged('lineHeight');
  }

  get fontFamily(): string {
    return familyOf(this.font);
  }

  /** In reading order. They are valid until the text is laid out again. */
  get pieces(): readonly RichTextPiece[] {
    this.#pieces ??= this.layOut();
    return this.#pieces;
  }

  override $joined(): void {
    // An empty text leaves its node the size that it was given.
    if (this.string !== '') this.fit();
  }

  override fieldChanged(field: string): void {
    if (field !== 'align') {
      this.#pieces = null;
      this.fit();
    }
    this.redraw();
  }

  fit(): void {
    if (!this.node || !this.enabled) return;
    this.#pieces ??= this.layOut();
    const width = this.maxWidth || Math.max(0, ...this.#lineWidths);
    this.node.setSize(width, this.#lineWidths.length * this.lineHeight);
    this.listenForTaps();
  }

  override onEnable(): void {
    this.listenForTaps();
  }
  override onDisable(): void {
    this.node.off(NodeEvent.TOUCH_END, this.tapped, this);
  }

  /** Returns the left end of a line's text, at half the height of the line. */
  lineStart(line: number): { x: number; y: number } {
    const box = this.node.ownBox();
    const freeWidth = box.width - this.#lineWidths[line];
    return {
      x: box.x + freeWidth * SHARE_BEFORE[this.align],
      y: box.y + box.height - (line + 0.5) * this.lineHeight,
    };
  }

  pieceChanged(): void {
    this.redraw();
  }

  private layOut(): RichTextPiece[] {
    const lines = flowText({
      runs: parseMarkup(this.string),
      style: { family: this.fontFamily, size: this.fontSize, bold: this.bold },
      maxWidth: this.maxWidth || Number.POSITIVE_INFINITY,
      frameOf: (name) => this.atlas?.frame(name) ?? null,
    });
    this.#lineWidths = lines.map((line) => line.width);
    return lines.flatMap(({ pieces }, line) => pieces.map((piece) => new RichTextPiece(piece, line, this)));
  }

  /** Listens only if there is something to tap; otherwise touches have to reach what lies behind the text. */
  private listenForTaps(): void {
    this.node.off(NodeEvent.TOUCH_END, this.tapped, this);
    if (this.isRunning && this.pieces.some((piece) => this.answering(piece))) {
      this.node.on(NodeEvent.TOUCH_END, this.tapped, this);
    }
  }

  private tapped(event: TouchEvent): void {
    const point = this.node.toLocal(event.location);
    const piece = this.pieces.find(({ click, box }) => click !== '' && rectContains(box, point));
    const owner = piece && this.answering(piece);
    if (owner) Reflect.get(owner, piece.click).call(owner, event);
  }

  /** Returns the component on this node that has the method for a tap on the piece. */
  private answering({ click }: RichTextPiece): Component | undefined {
    if (click === '') return undefined;
    return this.node.components.find((part) => typeof Reflect.get(part, click) === 'function');
  }
}
