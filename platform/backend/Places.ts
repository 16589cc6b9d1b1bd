/** Lets a limited number of tasks run at the same time. The others wait their turn. */
export class Places {
  private taken = 0;
  private readonly waiting: (() => void)[] = [];

  constructor(private readonly count: number) {}

  get areAllFree(): boolean {
    return this.taken === 0;
  }

  async inTurn<T>(work: () => T): Promise<Awaited<T>> {
    if (this.taken === this.count) await new Promise<void>((resolve) => this.waiting.push(resolve));
    else this.taken++;
    try {
      return await work();
    } finally {
      // The place goes straight to the next task in line.
      const next = this.waiting.shift();
      if (next) next();
      else this.taken--;
    }
  }
}
