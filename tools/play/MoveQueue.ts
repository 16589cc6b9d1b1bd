import { AsyncLocalStorage } from 'node:async_hooks';

interface Queue {
  last: Promise<unknown>;
}

const emptyQueue = (): Queue => ({ last: Promise.resolve() });

/** Makes moves wait for each other, even where a caller has left out an `await`. */
export class MoveQueue {
  private readonly queue = emptyQueue();
  /**
   * The queue of the moves that are made during another one, for example between the lines of a talk. They
   * can't wait for that one to end.
   */
  private readonly innerQueue = new AsyncLocalStorage<Queue>();
  private fault: unknown;

  /** Returns a function that does the same, but waits for the moves before it. */
  inTurn<Options extends unknown[], Result>(act: (...options: Options) => Promise<Result> | Result) {
    return (...options: Options): Promise<Result> => {
      const queue = this.innerQueue.getStore() ?? this.queue;
      const inner = emptyQueue();
      const play = async () => {
        const result = await act(...options);
        await inner.last;
        return result;
      };
      const move = queue.last.then(() => this.innerQueue.run(inner, play));
      queue.last = move.catch((error: unknown) => {
        this.fault ??= error;
      });
      return move;
    };
  }

  /** Waits until all moves are over. Fails with the first error, even from a move that nobody waited for. */
  async end(): Promise<void> {
    await this.queue.last;
    const { fault } = this;
    this.fault = undefined;
    if (fault) throw fault;
  }
}
