import type { Entity } from '../../engine';
import type { EntityViewComponent } from '../entity-views';
import type { AnimationData } from '../game-actions';

export interface LockedEntity {
  lockType: string;
  entity: Entity;
  entityView: EntityViewComponent;
}

/** Shows one kind of lock closing. */
export class LockAnimationCreator {
  create(_locked: LockedEntity): AnimationData[] {
    throw new Error('Method not implemented');
  }
}
