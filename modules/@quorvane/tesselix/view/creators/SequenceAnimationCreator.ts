// Creators of animations for new items and closing locks, and one that plays others in stages.

import type { EmitRecord, Entity } from '../../engine';
import { type Animation, ChainAnimation, GroupAnimation } from '../animations';
import type { EntityViewComponent } from '../entity-views';
import type { AnimationData } from '../game-actions';

/** Shows how one new item comes out of its generator. */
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

/** Shows one kind of lock closing. */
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

/** Plays what several creators make of the same arguments, stage after stage. */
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
