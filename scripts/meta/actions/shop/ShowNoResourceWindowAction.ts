import { Action, type ActionOptions } from '@quorvane/playrig';
import type { GameFlag } from '#scripts/common/GameFlags';
import { whileSceneLasts } from '#scripts/common/waits';
import { onePress } from '../windows/onePress';

interface Options extends ActionOptions {
  resource: number;
  /** How much is needed. */
  price: number;
  /** Flags that don't keep the window from opening. */
  ignoreBlockingGameFlags?: readonly GameFlag[];
}

/** The player can tap the price again until the window opens; only the first tap counts. */
const showOnce = onePress((show: () => Promise<void>) => whileSceneLasts(show()));

/** Shows the window that helps with a resource the player is short of. The slots are the resources. */
export class ShowNoResourceWindowAction extends Action<Options> {
  override async run(): Promise<void> {
    await showOnce(() => this.show());
  }

  private async show(): Promise<void> {
    const { resource, price, ignoreBlockingGameFlags } = this.options;
    // If omitted, the window keeps its own flags.
    const flagOptions = ignoreBlockingGameFlags && { ignoreBlockingGameFlags };
    if (this.caller?.has(resource)) await this.caller.run(resource, { resource, price, ...flagOptions });
  }
}
