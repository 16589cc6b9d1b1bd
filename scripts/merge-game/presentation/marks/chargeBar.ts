// The charge bar of a generator. No item has one yet.

import { component, type Node, type ProgressBar } from '@quorvane/stage';
import {
  ChargeComponent,
  type Entity,
  LockOnEmitComponent,
  type RefreshEmitCountRecord,
  RemoveOnEmitComponent,
  type State,
} from '@quorvane/tesselix/engine';
import {
  AnimationData,
  FunctionAnimation,
  GameActionBuilder,
  PrefabRenderDecorator,
} from '@quorvane/tesselix/view';
import { lockTypeOf, markOf } from '../toolkit/itemViews';
import { FadingViewComponent } from './FadingViewComponent';

/** Shows how much a generator can still give. On a full one it is shown only for a moment. */
@component('EmitChargeBarViewComponent', { menu: 'MergeGame/EmitChargeBarViewComponent' })
export class EmitChargeBarViewComponent extends FadingViewComponent {
  _progressBar: ProgressBar | null = null;
  _fadeAfterSeconds = 3;
  /** How often the generator can give something when it is full. */
  #capacity = 0;
  /** How many of these times are used up. */
  #used = 0;

  updateState(entity: Entity): void {
    this._cancelFadeOut();
    this.#readUse(entity);
    // Also hides the bar of a generator that is never used up: its `#used` is `NaN`.
    if (lockTypeOf(entity) !== null || !(this.#capacity > this.#used)) {
      this.hide();
      return;
    }
    if (this._progressBar) this._progressBar.progress = 1 - this.#used / this.#capacity;
    if (this.#used === 0) this._showFor(this._fadeAfterSeconds);
    else this.show(true);
  }

  #readUse(entity: Entity): void {
    const charge = entity.getEnabledComponent(ChargeComponent.KEY);
    if (charge) {
      this.#capacity = charge.maxPartCount;
      this.#used = charge.maxPartCount - charge.currentPartCount;
      return;
    }
    for (const key of [RemoveOnEmitComponent.KEY, LockOnEmitComponent.KEY]) {
      const limit = entity.getEnabledComponent(key);
      if (!limit || !Number.isFinite(limit.maxEmitCount)) continue;
      this.#capacity = limit.maxEmitCount;
      this.#used = limit.currentEmitCount;
    }
  }
}

export class EmitChargeBarRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity): void {
    node.getComponent(EmitChargeBarViewComponent)?.updateState(entity);
  }
}

/** Updates the bars of generators whose counts start again at midnight. */
export class RefreshEmitCountAnimationBuilder extends GameActionBuilder {
  override build(state: State<readonly Partial<RefreshEmitCountRecord>[]> | null): AnimationData[][] {
    return (state?.data ?? []).flatMap(({ cell, entity }) => {
      // `isFill` is about the cell: the generator may have left it.
      const bar = cell?.isFill ? markOf(entity, 'emitChargeBar', EmitChargeBarViewComponent) : null;
      if (!bar || !entity) return [];
      return [[new AnimationData(entity, new FunctionAnimation(() => bar.updateState(entity)))]];
    });
  }
}
