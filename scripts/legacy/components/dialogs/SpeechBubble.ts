import { type Node, RichText } from '@quorvane/stage';
import type { DialogRequest } from '#scripts/common/DialogEvents';
import type { languageTranslator } from '../language/languageTranslator';
import { fitSpeech } from './speech';
import { TypedLine } from './TypedLine';

interface Parts {
  /** Holds the others. */
  field: Node | null;
  bubble: Node | null;
  text: languageTranslator | null;
  /** Between two steps of the typing, in seconds. */
  pause: number;
}

const countLines = (text: string): number => text.split('\n').length;

/** Writes the words of a dialog. */
export class SpeechBubble {
  private readonly width: number;
  private readonly height: number;
  private line: TypedLine | null = null;

  constructor(private readonly parts: Parts) {
    this.width = parts.bubble?.width ?? 0;
    this.height = parts.bubble?.height ?? 0;
    if (parts.field) parts.field.opacity = 0;
  }

  get isEmpty(): boolean {
    return !this.parts.text?.getLabel()?.string;
  }

  get isComplete(): boolean {
    return this.line?.isComplete ?? true;
  }

  open({ width, height, anchor }: DialogRequest): void {
    const { field, bubble, text } = this.parts;
    if (text) text.node.active = true;
    this.write('');
    if (!field || !bubble) return;
    field.opacity = 255;
    for (const part of [field, bubble]) part.setSize(width || this.width, height || this.height);
    const label = text?.getLabel();
    // Wrapped text leaves a margin.
    if (label instanceof RichText && label.maxWidth) label.maxWidth = 0.9 * field.width;
    // A smaller bubble stands at one side of the usual one: 0 is left, 1 right, 2 bottom, 3 top.
    const [x, y] = [(this.width - bubble.width) / 2, (this.height - bubble.height) / 2];
    if (anchor === 2) field.y = -y;
    else if (anchor === 3) field.y = y;
    else field.x = anchor === 0 ? -x : anchor === 1 ? x : 0;
  }

  /** Hides the last words, which would stand below the next speaker's name. */
  wipe(): void {
    if (this.parts.text) this.parts.text.node.opacity = 0;
  }

  say(speech: string): void {
    const { text, pause } = this.parts;
    if (text) text.node.opacity = 255;
    const fitting = text ? fitSpeech(text, speech) : speech;
    const lines = countLines(fitting);
    this.write('');
    // Room for the lines to come is there from the start, or the first ones would move up later.
    this.line = new TypedLine(fitting, pause, (typed) =>
      this.write(typed + '\n'.repeat(lines - countLines(typed))),
    );
  }

  /** Goes on writing. */
  update(dt: number): void {
    this.line?.update(dt);
    // Right-to-left text needs its direction marks again, as typing has replaced the text.
    if (this.isComplete) this.parts.text?.updateRichText();
  }

  hurry(): void {
    this.line?.hurry();
  }

  close(): void {
    const { field, text } = this.parts;
    this.line = null;
    if (text) text.node.active = false;
    if (field) field.opacity = 0;
  }

  private write(words: string): void {
    const label = this.parts.text?.getLabel();
    if (label) label.string = words;
  }
}
