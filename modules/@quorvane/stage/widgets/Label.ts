import type { Font } from '../assets';
import { NodeEvent } from '../events';
import { BLACK, type Color } from '../geometry';
import { Change, Component, component, markChanged } from '../nodes';
import { watched } from './fields';
import { RenderComponent } from './RenderComponent';
import { layOutText, type Overflow, type TextBlock } from './text/layout';
import { familyOf } from './text/measure';

export type TextAlign = 'left' | 'center' | 'right';
export type VerticalAlign = 'top' | 'center' | 'bottom';

/** One line of the text. Its coordinates are relative to the node's anchor, and y grows upwards. */
export interface TextLine {
  text: string;
  /** Its left end. */
  x: number;
  /** The middle of its height. */
  y: number;
  width: number;
}

/** The default line height, as a multiple of the font size. */
export const DEFAULT_LINE_HEIGHT = 1.2;

/** Shows a text in its node's colour. */
@component('Label')
export class Label extends RenderComponent {
  /** Must be declared first, because setting any other field resets it. */
  #laidOut: { block: TextBlock; width: number; height: number } | null = null;
  @watched string = '';
  @watched fontSize = 40;
  @watched bold = false;
  @watched underline = false;
  /** A font or the name of a family; null means the default one. */
  @watched font: Font | string | null = null;
  /** Breaks lines at the node's width. Overflow `none` never does, and `resizeHeight` always. */
  @watched wrap = true;
  /** Makes wrapped lines about equally long, or breaks them after a sentence. Overflow `clamp` ignores it. */
  @watched even = false;
  @watched align: TextAlign = 'center';
  @watched verticalAlign: VerticalAlign = 'center';
  @watched overflow: Overflow = 'none';
  /** What `lineHeight` was set to. A `#lineHeight` would not be copied with the node. */
  $lineHeight = 0;

  get lineHeight(): number {
    return this.$lineHeight || Math.ceil(this.fontSize * DEFAULT_LINE_HEIGHT);
  }
  /** 0: follows the font size. */
  set lineHeight(value: number) {
    if (value === this.$lineHeight) return;
    this.$lineHeight = value;
    this.fieldChanged('lineHeight');
  }

  /** The font size to which the text was shrunk. */
  get actualFontSize(): number {
    return this.block.fontSize;
  }
  /** The font's name in CSS. */
  get fontFamily(): string {
    return familyOf(this.font);
  }

  get lines(): TextLine[] {
    const { lines, lineHeight, height } = this.block;
    const box = this.node.ownBox();
    const top = box.y + box.height - (box.height - height) * SHARE_ABOVE[this.verticalAlign];
    return lines.map(({ text, width }, i) => ({
      text,
      width,
      x: box.x + (box.width - width) * SHARE_BEFORE[this.align],
      y: top - (i + 0.5) * lineHeight,
    }));
  }

  override $joined(): void {
    // An empty text leaves its node the size that it was given.
    if (this.string !== '') this.fit();
    this.node.on(NodeEvent.SIZE_CHANGED, () => this.overflow === 'resizeHeight' && this.fit(), this);
  }

  override fieldChanged(field: string): void {
    if (!LOOKS_ONLY.has(field)) {
      this.#laidOut = null;
      this.fit();
    }
    this.redraw();
  }

  /**
   * Gives the node the text's size, as far as `overflow` requires it, so that the size is right when read.
   */
  fit(): void {
    if (!this.node || !this.enabled) return;
    if (this.overflow === 'none') this.node.setSize(this.block.width, this.block.height);
    if (this.overflow === 'resizeHeight') this.node.height = this.block.height;
  }

  /** The text as laid out for the node's current size. */
  private get block(): TextBlock {
    const { width, height } = this.node;
    const lastLayout = this.#laidOut;
    const sameBox = this.overflow === 'none' || (lastLayout?.width === width && lastLayout.height === height);
    if (lastLayout && sameBox) return lastLayout.block;
    const block = layOutText({
      text: this.string,
      style: { family: this.fontFamily, size: this.fontSize, bold: this.bold },
      lineHeight: this.lineHeight,
      wrap: this.wrap,
      overflow: this.overflow,
      even: this.even,
      box: { width, height },
    });
    this.#laidOut = { block, width, height };
    return block;
  }
}

/** The share of the free width that lies left of a line. */
export const SHARE_BEFORE = { left: 0, center: 0.5, right: 1 } as const;
/** The share of the free height that lies above the text. */
const SHARE_ABOVE = { top: 0, center: 0.5, bottom: 1 } as const;
/** Fields that change neither the lines nor their size. */
const LOOKS_ONLY: ReadonlySet<string> = new Set(['underline', 'align', 'verticalAlign']);

/** Draws the edges of a label's letters in another colour. It belongs on the label's node. */
@component('LabelOutline')
export class LabelOutline extends Component {
  /** 0 draws none. */
  @watched width = 1;
  @watched color: Readonly<Color> = BLACK;

  override get enabled(): boolean {
    return super.enabled;
  }
  override set enabled(value: boolean) {
    super.enabled = value;
    this.fieldChanged();
  }

  fieldChanged(): void {
    if (this.node) markChanged(this.node, Change.CONTENT);
  }
}
