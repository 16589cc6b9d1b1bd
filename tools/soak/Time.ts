type Callback = (...args: unknown[]) => void;

interface Timer {
  id: number;
  at: number;
  /** Milliseconds between two calls. Missing for a timer that fires once. */
  every?: number;
  ring: () => void;
}

/** Lets everything go on that only waits for promises. */
const settle = (): Promise<void> => new Promise((resolve) => setImmediate(resolve));

/** The time of one run of the game. It passes only in `pass`, so timers never fire once the run is over. */
export class Time {
  private readonly timers = new Map<number, Timer>();
  private lastId = 0;

  constructor(
    /** Milliseconds since 1970. */
    public now: number,
  ) {}

  /** Replaces the machine's own globals for the game. */
  readonly globals = {
    setTimeout: (ring: Callback, wait = 0, ...args: unknown[]) => this.add(ring, wait, args),
    setInterval: (ring: Callback, wait = 0, ...args: unknown[]) => this.add(ring, wait, args, wait),
    clearTimeout: (id?: number) => this.remove(id),
    clearInterval: (id?: number) => this.remove(id),
    performance: { now: () => this.now, mark: () => {}, measure: () => {} },
    Date: this.dateClass(),
    AbortSignal: {
      timeout: (wait: number): AbortSignal => {
        const controller = new AbortController();
        this.add(() => controller.abort(), wait, []);
        return controller.signal;
      },
    },
  };

  async pass(milliseconds: number): Promise<void> {
    const end = this.now + milliseconds;
    await settle();
    for (let next = this.nextBefore(end); next; next = this.nextBefore(end)) {
      this.now = Math.max(this.now, next.at);
      if (next.every === undefined) this.timers.delete(next.id);
      else next.at = this.now + Math.max(1, next.every);
      next.ring();
      await settle();
    }
    this.now = end;
  }

  private nextBefore(end: number): Timer | undefined {
    let first: Timer | undefined;
    for (const timer of this.timers.values()) {
      if (timer.at <= end && (!first || timer.at < first.at)) first = timer;
    }
    return first;
  }

  private add(callback: Callback, wait: number, args: unknown[], every?: number): number {
    const id = ++this.lastId;
    this.timers.set(id, { id, at: this.now + Math.max(0, wait || 0), every, ring: () => callback(...args) });
    return id;
  }

  private remove(id?: number): void {
    if (id !== undefined) this.timers.delete(id);
  }

  private dateClass(): DateConstructor {
    const now = () => this.now;
    return class extends Date {
      constructor(...args: unknown[]) {
        super(...((args.length > 0 ? args : [now()]) as [number]));
      }
      static override now = now;
    } as unknown as DateConstructor;
  }
}
