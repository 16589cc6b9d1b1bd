import { AsyncLocalStorage } from 'node:async_hooks';

interface Queue {
  last: Promise<unknown>;
}

const emptyQueue = (): Queue => ({ last: Promise.resolve() });

/** Moves wait for each other, also where whoever plays has left out an `await`. */
export class Turns {
  private readonly queue = emptyQueue();
  /** Moves in the midst of another one, as between the lines of a talk: they don't wait for its end. */
  private readonly midst = new AsyncLocalStorage<Queue>();
  private fault: unknown;

  inTurn<Options extends unknown[], Result>(act: (...options: Options) => Promise<Result> | Result) {
    return (...options: Options): Promise<Result> => {
      const queue = this.midst.getStore() ?? this.queue;
      const inner = emptyQueue();
      const play = async () => {
        const result = await act(...options);
        await inner.last;
        return result;
      };
      const move = queue.last.then(() => this.midst.run(inner, play));
      queue.last = move.catch((error: unknown) => {
        this.fault ??= error;
      });
      return move;
    };
  }

  /** Until all are over. Fails with what has gone wrong, also in a move for which nobody has waited. */
  async end(): Promise<void> {
    await this.queue.last;
    const { fault } = this;
    this.fault = undefined;
    if (fault) throw fault;
  }
}
