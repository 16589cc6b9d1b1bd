import { Action, type ActionOptions } from '@quorvane/playrig';
import type { GameFlag } from '#scripts/common/GameFlags';
import { whileSceneLasts } from '#scripts/common/waits';
import { onePress } from '../windows/onePress';

interface Options extends ActionOptions {
  resource: number;
  /** How much is needed. */
  price: number;
  /** In spite of which the window opens. */
  ignoreBlockingGameFlags?: readonly GameFlag[];
}

/** A price takes taps until the window is there. */
const tellOnce = onePress((show: () => Promise<void>) => whileSceneLasts(show()));

/** The player is short of something. The slots are the resources, each with the window that helps. */
export class ShowNoResourceWindowAction extends Action {
  constructor(private readonly options: Options) {
    super(options);
  }

  override async run(): Promise<void> {
    await tellOnce(() => this.show());
  }

  private async show(): Promise<void> {
    const { resource, price, ignoreBlockingGameFlags } = this.options;
    // Without any the window keeps its own.
    const inSpite = ignoreBlockingGameFlags && { ignoreBlockingGameFlags };
    if (this.caller?.has(resource)) await this.caller.run(resource, { resource, price, ...inSpite });
  }
}
