/** Letters that appear together. */
const LETTERS_PER_STEP = 2;

const isHighSurrogate = (unit: number): boolean => unit >= 0xd800 && unit <= 0xdbff;

/** A line of speech that appears a few letters at a time. */
export class TypedLine {
  /** Letters that are still to come. */
  private left: number;
  private wait = 0;

  /** `pause` is the time between two steps, in seconds. */
  constructor(
    private readonly text: string,
    private readonly pause: number,
    private readonly show: (typed: string) => void,
  ) {
    this.left = text.length;
    this.update(0);
  }

  get isComplete(): boolean {
    return this.left === 0;
  }

  /** Makes the next step show all the rest. */
  hurry(): void {
    this.left = Math.min(this.left, 1);
  }

  update(dt: number): void {
    this.wait -= dt;
    const before = this.left;
    // A small tolerance, since sums of frame times miss round numbers.
    while (this.left > 0 && this.wait <= 1e-9) {
      this.left = Math.max(0, this.left - LETTERS_PER_STEP);
      this.wait += this.pause;
    }
    if (this.left === before) return;
    const end = this.text.length - this.left;
    this.show(this.text.slice(0, isHighSurrogate(this.text.charCodeAt(end - 1)) ? end + 1 : end));
  }
}
