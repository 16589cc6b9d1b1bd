import { Action } from '../Action';

export class FunctionAction extends Action {
  constructor(private readonly func: () => unknown) {
    super();
  }

  override async run(): Promise<unknown> {
    await Promise.resolve();
    return this.func();
  }
}
