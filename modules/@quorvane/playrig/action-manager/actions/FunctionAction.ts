import { Action } from '../Action';

/** Calls a function, but only after the synchronous code that follows the call of `run`. */
export class FunctionAction extends Action {
  constructor(private readonly func: () => unknown) {
    super();
  }

  override async run(): Promise<unknown> {
    await Promise.resolve();
    return this.func();
  }
}
