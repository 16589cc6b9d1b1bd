import { type EntityRecord, LockComponent, type State } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { service } from '../../../common/services';
import { config } from '../../../configs/config';

export interface MarkMergeItemOptions {
  /** Types that are no items. */
  excludeTypes?: readonly string[];
}

/** Remembers which kinds of items the player has seen. What lies under a web counts when it is free. */
export class MarkMergeItemActionBuilder extends GameActionBuilder {
  private readonly _excludeTypes: readonly string[];

  constructor({ excludeTypes = [] }: MarkMergeItemOptions = {}) {
    super({});
    this._excludeTypes = excludeTypes;
  }

  override build(state: State<readonly EntityRecord[]> | null): AnimationData[][] {
    const seen = (state?.data ?? []).filter(({ entity }) => this._isSeen(entity));
    const ids = seen.map(({ entity }) => config.merge.items[entity.type]);
    for (const id of new Set(ids)) if (typeof id === 'number') service('userStorage').markMergeItemOpened(id);
    return [];
  }

  private _isSeen(entity: EntityRecord['entity'] | undefined): boolean {
    if (!entity || this._excludeTypes.includes(entity.type)) return false;
    return entity.getComponent(LockComponent.KEY)?.type !== 'web';
  }
}
