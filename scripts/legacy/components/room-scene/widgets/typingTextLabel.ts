import { Component, component } from '@quorvane/stage';
import type { languageTranslator } from '../../language/languageTranslator';

/** Characters that a tick reveals. */
const STEP = 2;

/** Types a text into a label, as on a typewriter. */
@component('typingTextLabel')
export class typingTextLabel extends Component {
  text: languageTranslator | null = null;
  /** Ticks a second; 0 shows the whole text at once. */
  lettersPerSecond = 120;

  #textToRender = '';
  #hiddenCharacters = 0;
  #onTextEnd: (() => void) | null = null;
  #timer: ReturnType<typeof setTimeout> | undefined;

  override onDestroy(): void {
    clearTimeout(this.#timer);
  }

  /** Replaces a text that is still being typed, whose `onEnd` is then never called. */
  typeText(text: string, onEnd?: () => void): void {
    this.#textToRender = text;
    this.#hiddenCharacters = text.length;
    this.#onTextEnd = () => {
      onEnd?.();
      this.text?.updateRichText();
    };
    this.tick();
  }

  printingInProgress(): boolean {
    return this.#hiddenCharacters > 0;
  }

  /** Shows the rest of the text at the next tick. */
  forceShowAllText(): void {
    if (this.printingInProgress()) this.#hiddenCharacters = 1;
  }

  private tick(): void {
    clearTimeout(this.#timer);
    if (!this.isValid) return;
    if (this.#hiddenCharacters > 0) {
      const isInstant = this.lettersPerSecond <= 0;
      this.#hiddenCharacters = isInstant ? 0 : Math.max(0, this.#hiddenCharacters - STEP);
      const label = this.text?.getLabel();
      if (label)
        label.string = this.#textToRender.slice(0, this.#textToRender.length - this.#hiddenCharacters);
    }
    if (this.#hiddenCharacters > 0) {
      this.#timer = setTimeout(() => this.tick(), 1000 / this.lettersPerSecond);
      return;
    }
    const end = this.#onTextEnd;
    this.#onTextEnd = null;
    end?.();
  }
}
