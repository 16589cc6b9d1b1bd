import type { SpriteFrame } from '../assets';
import type { Color, Rect } from '../geometry';
import type { FlowPiece } from './text/flow';
import type { Outline } from './text/markup';

/** The text that a piece belongs to. Where its lines are depends on its node's box. */
interface PieceOwner {
  /** The line's left end and vertical middle, around the node's anchor. */
  lineStart(line: number): { x: number; y: number };
  pieceChanged(): void;
}

/** A part of one line with a single style: letters or a picture. */
export class RichTextPiece {
  /** Null means the node's colour. */
  readonly color: Color | null;
  readonly outline: Outline | null;
  readonly frame: SpriteFrame | null;
  /** The method that a tap on a picture calls. */
  readonly click: string;
  readonly width: number;
  readonly height: number;
  private readonly offset: number;
  #string: string;

  constructor(
    piece: FlowPiece,
    private readonly line: number,
    private readonly owner: PieceOwner,
  ) {
    this.color = piece.color;
    this.outline = piece.outline;
    this.frame = piece.frame;
    this.click = piece.click;
    this.width = piece.width;
    this.height = piece.height;
    this.offset = piece.x;
    this.#string = piece.text;
  }

  get string(): string {
    return this.#string;
  }
  /** Doesn't lay the text out again, as callers only add direction marks, which have no width. */
  set string(value: string) {
    this.#string = value;
    this.owner.pieceChanged();
  }

  /** The left end, around the node's anchor. */
  get x(): number {
    return this.owner.lineStart(this.line).x + this.offset;
  }
  /** The middle of the height, around the node's anchor. */
  get y(): number {
    return this.owner.lineStart(this.line).y;
  }

  get box(): Rect {
    return { x: this.x, y: this.y - this.height / 2, width: this.width, height: this.height };
  }
}
