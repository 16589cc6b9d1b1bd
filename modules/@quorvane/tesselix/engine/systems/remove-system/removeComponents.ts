import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import { LimitEmitComponent } from '../emit-system/LimitEmitComponent';

/** The entity is gone once it has been activated. */
export class RemoveOnActivateComponent extends Component {
  static override readonly KEY: ComponentKey<RemoveOnActivateComponent> = ComponentKeys.removeOnActivate;
}

/** The entity is gone once it has emitted `maxEmitCount` times. */
export class RemoveOnEmitComponent extends LimitEmitComponent {
  static override readonly KEY: ComponentKey<RemoveOnEmitComponent> = ComponentKeys.removeOnEmit;
}

/** A merge next to it breaks the entity. */
export class RemoveOnMergeNeighborComponent extends Component {
  static override readonly KEY: ComponentKey<RemoveOnMergeNeighborComponent> =
    ComponentKeys.removeOnMergeNeighbor;
}

/** The entity is gone when its time is up, unless its lock was opened before. Comes in play, so it is saved. */
export class RemoveOnTimerExpiredComponent extends Component {
  static override readonly KEY: ComponentKey<RemoveOnTimerExpiredComponent> =
    ComponentKeys.removeOnTimerExpired;

  override serialize(): object {
    return {};
  }
}

/** Opening its lock uses the entity up. */
export class RemoveOnUnlockComponent extends Component {
  static override readonly KEY: ComponentKey<RemoveOnUnlockComponent> = ComponentKeys.removeOnUnlock;
}
