// Real tables nest a dozen levels; whatever comes this deep needs itself.
const DEEPEST = 250;

/** The keys and places that led to what is being resolved, so that a failure can say where it happened. */
export class ResolutionPath {
  private readonly steps: string[] = [];

  /** Steps down while `resolve` runs, and back up over everything it entered. */
  within<T>(step: string, resolve: () => T): T {
    const depth = this.steps.length;
    try {
      this.enter(step);
      return resolve();
    } finally {
      this.steps.length = depth;
    }
  }

  enter(step: string): void {
    this.steps.push(step);
    if (this.steps.length > DEEPEST) throw new Error(`Recipe needs itself: ${this.circle()}`);
  }

  /** The fixed text first; the way that led there only when there was one. */
  failure(text: string): Error {
    return new Error(this.steps.length ? `${text} (in ${this.steps.join(' > ')})` : text);
  }

  /** The shortest stretch that the last steps repeat. */
  private circle(): string {
    const last = this.steps.length - 1;
    let length = 1;
    while (length < last / 2 && !this.repeats(length)) length++;
    return this.steps.slice(last - length).join(' > ');
  }

  private repeats(length: number): boolean {
    const tail = this.steps.slice(-length);
    return tail.every((step, i) => step === this.steps[this.steps.length - 2 * length + i]);
  }
}
