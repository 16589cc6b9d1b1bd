import type { Font } from '../assets';
import { NodeEvent } from '../events';
import { BLACK, type Color } from '../geometry';
import { Change, Component, component, markChanged } from '../nodes';
import { onJoined, watched } from './fields';
import { RenderComponent } from './RenderComponent';
import { layOutText, type Overflow, type TextBlock } from './text/layout';
import { familyOf } from './text/measure';

export type TextAlign = 'left' | 'center' | 'right';
export type VerticalAlign = 'top' | 'center' | 'bottom';

/** One line, ready to be drawn around the node's anchor, y up. */
export interface TextLine {
  text: string;
  /** Its left end. */
  x: number;
  /** The middle of its height. */
  y: number;
  width: number;
}

/** A line takes this much of the font size where no line height is set. */
export const LINE = 1.2;

/** Shows a text in its node's colour. */
@component('Label')
export class Label extends RenderComponent {
  /** First of all: setting any other field throws it away. */
  #laidOut: { block: TextBlock; width: number; height: number } | null = null;
  @watched string = '';
  @watched fontSize = 40;
  @watched bold = false;
  @watched underline = false;
  /** A font or a family's name; none is the default one. */
  @watched font: Font | string | null = null;
  /** Breaks lines at the node's width, where the overflow leaves one. */
  @watched wrap = true;
  /** Breaks them so that the lines are about equally long. */
  @watched even = false;
  @watched align: TextAlign = 'center';
  @watched verticalAlign: VerticalAlign = 'center';
  @watched overflow: Overflow = 'none';
  $lineHeight = 0;

  get lineHeight(): number {
    return this.$lineHeight || Math.ceil(this.fontSize * LINE);
  }
  /** 0: follows the font size. */
  set lineHeight(value: number) {
    if (value === this.$lineHeight) return;
    this.$lineHeight = value;
    this.fieldChanged('lineHeight');
  }

  /** What the text was shrunk to. */
  get actualFontSize(): number {
    return this.block.fontSize;
  }
  /** The name under which the page knows the font. */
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

  override fieldChanged(field: string): void {
    if (!LOOKS_ONLY.has(field)) {
      this.#laidOut = null;
      this.fit();
    }
    this.redraw();
  }

  /** Gives the node the text's size as far as the overflow asks for it, so that it is right when read. */
  fit(): void {
    if (!this.node || !this.enabled) return;
    if (this.overflow === 'none') this.node.setSize(this.block.width, this.block.height);
    if (this.overflow === 'resizeHeight') this.node.height = this.block.height;
  }

  /** The text as laid out for the node's present size. */
  private get block(): TextBlock {
    const { width, height } = this.node;
    const known = this.#laidOut;
    const sameBox = this.overflow === 'none' || (known?.width === width && known.height === height);
    if (known && sameBox) return known.block;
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

export const SHARE_BEFORE = { left: 0, center: 0.5, right: 1 } as const;
const SHARE_ABOVE = { top: 0, center: 0.5, bottom: 1 } as const;
const LOOKS_ONLY: ReadonlySet<string> = new Set(['underline', 'align', 'verticalAlign']);

onJoined(Label, (label) => {
  if (label.string !== '') label.fit();
  label.node.on(NodeEvent.SIZE_CHANGED, () => label.overflow === 'resizeHeight' && label.fit(), label);
});

/** Draws the letters' edges in another colour. Stands beside a label. */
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
