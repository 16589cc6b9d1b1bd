import { type AnyFunction, EventEmitter, type EventKey } from '@quorvane/corebits';
import { failWithFirst } from './runInOrder';

/** Takes the place of a listener's result if the listener has failed. */
class Failure {
  constructor(readonly error: unknown) {}
}

/**
 * For events that open and close things: an error in one listener doesn't keep the others from being called.
 * An emission waits for all listeners, then fails with the first error.
 */
export class FaultTolerantEmitter extends EventEmitter {
  private readonly guards = new WeakMap<AnyFunction, AnyFunction>();
  /** Emissions whose listeners are still running. */
  private readonly pending = new Set<Promise<unknown>>();

  override on<A extends unknown[]>(
    key: EventKey,
    callback: (...args: A) => unknown,
    context?: object | null,
    priority?: number,
  ): void {
    super.on(key, this.guard(callback), context, priority);
  }

  override remove(key?: EventKey | null, callback?: AnyFunction | null, context?: object | null): void {
    super.remove(key, callback && this.guard(callback), context);
  }

  override async emit(key: EventKey, ...args: unknown[]): Promise<unknown[]> {
    const emission = super.emit(key, ...args);
    this.pending.add(emission);
    const results = await emission;
    this.pending.delete(emission);
    failWithFirst(results.filter((result) => result instanceof Failure).map(({ error }) => error));
    return results;
  }

  /** Resolves when all listeners of earlier emissions are done, whether or not they failed. */
  async settled(): Promise<void> {
    await Promise.all(this.pending);
  }

  /** Returns the same guard each time, so that a listener can be removed. */
  private guard(callback: AnyFunction): (...args: unknown[]) => unknown {
    const existing = this.guards.get(callback);
    if (existing) return existing as (...args: unknown[]) => unknown;
    const guard = async function (this: unknown, ...args: unknown[]): Promise<unknown> {
      try {
        return await (callback as (...args: unknown[]) => unknown).apply(this, args);
      } catch (error) {
        return new Failure(error);
      }
    };
    this.guards.set(callback, guard);
    return guard;
  }
}
