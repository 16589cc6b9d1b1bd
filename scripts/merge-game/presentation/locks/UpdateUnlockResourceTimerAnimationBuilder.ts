import type { State, UpdateUnlockResourceRecord } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import type { EntityInfoComponent } from '../../panels/item-info/EntityInfoComponent';

/** The shorter the wait, the cheaper it is to end it: the panel keeps up with the price. */
export class UpdateUnlockResourceTimerAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _entityInfo: EntityInfoComponent) {
    super({});
  }

  override build(state: State<readonly UpdateUnlockResourceRecord[]> | null): AnimationData[][] {
    const shown = this._entityInfo.getCurrentEntity();
    if (!shown) return [];
    return (state?.data ?? [])
      .filter(({ entity }) => entity === shown)
      .map(({ updatedResource }) => {
        const update = (): unknown => this._entityInfo.updateUnlockInfo(updatedResource);
        return [new AnimationData(null, new FunctionAnimation(update))];
      });
  }
}
