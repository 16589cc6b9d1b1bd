import { type AnyFunction, EventEmitter, type EventKey } from '@quorvane/corebits';
import { failWithFirst } from './inTurn';

class Failure {
  constructor(readonly error: unknown) {}
}

/**
 * For events that open and close things: a faulty listener keeps nobody else from hearing them. An emission
 * waits for everybody and then fails with the first fault.
 */
export class SteadyEmitter extends EventEmitter {
  private readonly guards = new WeakMap<AnyFunction, AnyFunction>();
  /** Emissions that somebody is still at work on. */
  private readonly underWay = new Set<Promise<unknown>>();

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
    this.underWay.add(emission);
    const results = await emission;
    this.underWay.delete(emission);
    failWithFirst(results.filter((result) => result instanceof Failure).map(({ error }) => error));
    return results;
  }

  /** Completes when everybody is done with what was emitted before, whatever came of it. */
  async settled(): Promise<void> {
    await Promise.all(this.underWay);
  }

  /** The same one each time, so that a listener can be taken back. */
  private guard(callback: AnyFunction): (...args: unknown[]) => unknown {
    const known = this.guards.get(callback);
    if (known) return known as (...args: unknown[]) => unknown;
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
