// Real recipes nest about a dozen levels deep, so a path this long means a circular dependency.
const MAX_DEPTH = 250;

/** The keys and positions that led to the value being resolved, for use in error messages. */
export class ResolutionPath {
  private readonly steps: string[] = [];

  /** Adds the step while `resolve` runs, then drops it and everything entered since. */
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
    if (this.steps.length > MAX_DEPTH) throw new Error(`Circular dependency: ${this.circle()}`);
  }

  /** Returns an error with the text, followed by the path if there is one. */
  failure(text: string): Error {
    return new Error(this.steps.length ? `${text} (in ${this.steps.join(' > ')})` : text);
  }

  /** Returns the shortest cycle that the last steps repeat. */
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
