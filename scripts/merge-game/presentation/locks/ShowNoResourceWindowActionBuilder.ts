import type { ActionManager } from '@quorvane/playrig';
import type { State } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import type { NoResourceRecord } from '../../unlock/UnlockByResourcesSystem';
import { startAction } from '../wrappers/startAction';

export interface ShowNoResourceOptions {
  actionManager: Pick<ActionManager, 'run'>;
  action: string;
}

/** The player can't pay for a lock: the game offers what is missing. */
export class ShowNoResourceWindowActionBuilder extends GameActionBuilder {
  constructor(private readonly _options: ShowNoResourceOptions) {
    super({});
  }

  override build(state: State<Partial<NoResourceRecord>> | null): AnimationData[][] {
    const { type: resource, amount: price } = state?.data?.resourceData ?? {};
    startAction(this._options.actionManager, this._options.action, { resource, price });
    return [];
  }
}
