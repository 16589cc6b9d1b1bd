import type { State } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { runAction } from '#scripts/common/runAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { NoResourceRecord } from '../../unlock/UnlockByResourcesSystem';

/** The player can't pay for a lock: the game offers what is missing. */
export class ShowNoResourceWindowActionBuilder extends GameActionBuilder {
  override build(state: State<Partial<NoResourceRecord>> | null): AnimationData[][] {
    const { type: resource, amount: price } = state?.data?.resourceData ?? {};
    void runAction(ACTIONS.SHOW_NO_RESOURCE_WINDOW, { resource, price });
    return [];
  }
}
