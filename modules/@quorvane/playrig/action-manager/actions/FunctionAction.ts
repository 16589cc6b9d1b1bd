import { Action } from '../Action';

/** Calls a function after the caller's synchronous code. */
export class FunctionAction extends Action {
  constructor(private readonly func: () => unknown) {
    super();
  }

  override async run(): Promise<unknown> {
    await Promise.resolve();
    return this.func();
  }
}
