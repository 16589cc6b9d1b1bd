/** Runs pieces of work one after another. One that fails doesn't hold up the next. */
export class SerialQueue {
  /** How many are running or waiting. */
  size = 0;
  private last: Promise<unknown> = Promise.resolve();

  run<T>(work: () => Promise<T>): Promise<T> {
    this.size++;
    const result = this.last.then(work).finally(() => this.size--);
    this.last = result.catch(() => {});
    return result;
  }
}
