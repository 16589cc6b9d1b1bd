// Base classes for animations of new and of locked items, and a creator that combines others.

import type { EmitRecord, Entity } from '../../engine';
import { type Animation, ChainAnimation, GroupAnimation } from '../animations';
import type { EntityViewComponent } from '../entity-views';
import type { AnimationData } from '../game-actions';

/** Subclasses create the animation of a new item that comes out of its generator. */
export class EmitAnimationCreator {
  create(_record: EmitRecord): AnimationData[] {
    throw new Error('Method not implemented');
  }
}

export interface LockedEntity {
  lockType: string;
  entity: Entity;
  entityView: EntityViewComponent;
}

/** Subclasses create the animation of an item that gets a certain kind of lock. */
export class LockAnimationCreator {
  create(_locked: LockedEntity): AnimationData[] {
    throw new Error('Method not implemented');
  }
}

interface Creator<Args extends unknown[]> {
  create(...args: Args): Animation;
}

export interface CreatorStage<Args extends unknown[]> {
  creators: readonly Creator<Args>[];
  /** The next stage starts when the first animation of this one is over. */
  async?: boolean;
}

/** Combines the animations that several creators make of the same arguments: they play stage after stage. */
export class SequenceAnimationCreator<Args extends unknown[]> {
  constructor(private readonly _stages: readonly (readonly Creator<Args>[] | CreatorStage<Args>)[]) {}

  create(...args: Args): ChainAnimation {
    return new ChainAnimation(
      this._stages.map((stage) => {
        const { creators, async: isAsync = false } = 'creators' in stage ? stage : { creators: stage };
        return new GroupAnimation(
          creators.map((creator) => creator.create(...args)),
          isAsync,
        );
      }),
    );
  }
}
