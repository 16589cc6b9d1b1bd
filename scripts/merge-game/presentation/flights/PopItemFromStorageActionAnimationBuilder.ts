import type { State } from '@quorvane/tesselix/engine';
import { AnimationData, ChainAnimation, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import { runAction } from '#scripts/common/runAction';
import type { PoolClaim } from '../../entities/HMEntityPoolSystem';
import type { StorageViewComponent } from '../../panels/storage/StorageViewComponent';
import { AudioEffectsHelper } from '../toolkit/AudioEffectsHelper';

/** What left the storage is no item: something happens instead. */
export class PopItemFromStorageActionAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _storage: StorageViewComponent) {
    super({});
  }

  override build(state: State<Partial<PoolClaim>> | null): AnimationData[][] {
    const { action, options = {} } = state?.data ?? {};
    if (!action) return [[]];
    const chain = new ChainAnimation([
      AudioEffectsHelper.create('popFromStorage'),
      new FunctionAnimation(() => void this._storage.updateState()),
      new FunctionAnimation(() => void runAction(action, options)),
    ]);
    return [[new AnimationData(null, chain)]];
  }
}
