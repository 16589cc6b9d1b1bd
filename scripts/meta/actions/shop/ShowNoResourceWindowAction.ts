import { Action, type ActionOptions } from '@quorvane/playrig';

interface Options extends ActionOptions {
  resource: number;
  /** How much is needed. */
  price: number;
}

/** The player is short of something. The slots are the resources, each with the window that helps. */
export class ShowNoResourceWindowAction extends Action {
  constructor(private readonly options: Options) {
    super(options);
  }

  override async run(): Promise<void> {
    const { resource, price } = this.options;
    if (this.caller?.has(resource)) await this.caller.run(resource, { resource, price });
  }
}
