import { Component, component, Label } from '@quorvane/stage';

interface LetterSize {
  fontSize: number;
  lineHeight: number;
}

/** Types a text into the label beside it, letter by letter. It pauses while its node is hidden. */
@component('TypableTextComponent', { menu: 'UI-Kit/TypableText/TypableTextComponent' })
export class TypableTextComponent extends Component {
  /** Seconds before each step; 0 shows texts at once. */
  _typeDelay = 0.05;
  /** After a skip, each step types this many times as many characters; 0 shows the rest in one step. */
  _skipTypeStepMultiplier = 2;
  /** An invisible label of the same size that shrinks its text, to find font size and lines in advance. */
  _measurer: Label | null = null;
  /**
   * Whether the label's node keeps its size, and what doesn't fit is cut off. Applied by the setter, and with
   * a measurer whenever a text begins.
   */
  _saveOriginSize = true;
  /** Characters in a step. */
  _typeStep = 1;

  #untyped = '';
  /** `_typeDelay` and `_typeStep` as they apply to the current text; a skip changes them. */
  #delay = 0;
  #step = 1;
  /** Seconds until the next step. */
  #wait = 0;
  /** Functions that resolve the promises which `type` has returned. */
  #waiting: (() => void)[] = [];
  /** The label's font size and line height before the measurer shrank them, and after. */
  #unshrunk: LetterSize | null = null;
  #shrunk: LetterSize | null = null;

  get saveOriginSize(): boolean {
    return this._saveOriginSize;
  }
  set saveOriginSize(value: boolean) {
    this._saveOriginSize = value;
    if (value && this.#label) this.#label.overflow = 'clamp';
  }

  get #label(): Label | null {
    return this.node?.getComponent(Label) ?? null;
  }

  /**
   * Resolves when the text is fully shown, or when the component is destroyed before that. If another text
   * replaces it, that one is awaited.
   */
  type(text: string): Promise<void> {
    const label = this.#label;
    if (!label || !this.isValid) return Promise.resolve();
    if (this._typeDelay <= 0) {
      label.string = text;
      this.#finish();
      return Promise.resolve();
    }
    label.string = '';
    this.#untyped = text;
    if (!text) {
      this.#finish();
      return Promise.resolve();
    }
    this.#measure(label, text);
    // Uses the measurer's line breaks, so that a long word doesn't jump to the next line while it is typed.
    if (this._measurer) this.#untyped = this._measurer.lines.map((line) => line.text).join('\n');
    this.#delay = this._typeDelay;
    this.#step = this._typeStep;
    this.#wait = this.#delay;
    return new Promise((resolve) => this.#waiting.push(resolve));
  }

  /** Speeds up the current typing. */
  skip(): void {
    this.#delay = 0;
    this.#step = this._typeStep * this._skipTypeStepMultiplier;
  }

  isTyping(): boolean {
    return this._typeDelay > 0 && this.#untyped !== '';
  }

  override update(dt: number): void {
    // The measurer's node may have changed its size.
    this.#shrink();
    if (!this.#untyped) return;
    this.#wait -= dt;
    if (this.#wait > EPSILON) return;
    this.#wait = Math.max(0, this.#wait + this.#delay);
    this.#typeStep();
  }

  override onDestroy(): void {
    this.#finish();
  }

  #typeStep(): void {
    const count = Math.trunc(this.#step) || this.#untyped.length;
    const label = this.#label;
    if (label) label.string += this.#untyped.slice(0, count);
    this.#untyped = this.#untyped.slice(count);
    if (!this.#untyped) this.#finish();
  }

  #finish(): void {
    this.#untyped = '';
    for (const resolve of this.#waiting.splice(0)) resolve();
  }

  #measure(label: Label, text: string): void {
    const measurer = this._measurer;
    if (!measurer) return;
    if (this._saveOriginSize) label.overflow = 'clamp';
    // Each text starts from the label's own font size, or one long speech would make all later ones small.
    // That is what the label has now, unless it is still shrunk for the text before.
    const { fontSize, lineHeight } = label;
    const untouched = this.#shrunk?.fontSize === fontSize && this.#shrunk.lineHeight === lineHeight;
    this.#unshrunk = (untouched && this.#unshrunk) || { fontSize, lineHeight };
    measurer.lineHeight = this.#unshrunk.lineHeight;
    measurer.fontSize = this.#unshrunk.fontSize;
    measurer.string = text;
    this.#shrink();
  }

  #shrink(): void {
    const label = this.#label;
    if (!label || !this._measurer) return;
    const { actualFontSize, fontSize, lineHeight } = this._measurer;
    label.fontSize = actualFontSize;
    label.lineHeight = Math.ceil((lineHeight * actualFontSize) / fontSize - EPSILON);
    this.#shrunk = { fontSize: label.fontSize, lineHeight: label.lineHeight };
  }
}

/** A tolerance, because sums of frame times and shrunk line heights miss round numbers slightly. */
const EPSILON = 1e-9;
