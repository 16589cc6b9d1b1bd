import type { EmitRecord, World } from '@quorvane/tesselix/engine';
import { AnimationData, DummyAnimation, EmitAnimationCreator, GroupAnimation } from '@quorvane/tesselix/view';
import { EmitChargeBarViewComponent } from '../marks/EmitChargeBarViewComponent';
import type { SpitOutOptions } from '../toolkit/ActionUtils';
import { AudioEffectsHelper } from '../toolkit/AudioEffectsHelper';
import { gridOf } from '../toolkit/boardPlaces';
import { markOf } from '../toolkit/itemViews';
import { spitOutItem } from './spitOutItem';

/** The new item jumps out of its generator. */
export class EmitOnTapAnimationCreator extends EmitAnimationCreator {
  static readonly ACTION_TAG = 1238;

  constructor(
    private readonly _world: World,
    private readonly _options: SpitOutOptions = {},
  ) {
    super();
  }

  override create({ emitterEntity, newEntity, targetCell }: EmitRecord): AnimationData[] {
    markOf(emitterEntity, 'emitChargeBar', EmitChargeBarViewComponent)?.updateState(emitterEntity);
    const grid = gridOf(this._world);
    if (!grid) return [];
    const flight = spitOutItem({
      grid,
      item: newEntity,
      emitter: emitterEntity,
      cell: targetCell,
      options: this._options,
      tag: EmitOnTapAnimationCreator.ACTION_TAG,
    });
    if (flight.length === 0) return [];
    const steps = [...flight, AudioEffectsHelper.create('emitEntity'), new DummyAnimation()];
    return [new AnimationData(newEntity, new GroupAnimation(steps, true))];
  }
}
