// Shows how much a generator can still give.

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
  #most = 0;
  #used = 0;

  updateState(entity: Entity): void {
    this._cancelFadeOut();
    this.#count(entity);
    if (lockTypeOf(entity) !== null || !(this.#most > this.#used)) {
      this.hide();
      return;
    }
    if (this._progressBar) this._progressBar.progress = 1 - this.#used / this.#most;
    if (this.#used === 0) this._showFor(this._fadeAfterSeconds);
    else this.show(true);
  }

  #count(entity: Entity): void {
    const charge = entity.getEnabledComponent(ChargeComponent.KEY);
    if (charge) {
      this.#most = charge.maxPartCount;
      this.#used = charge.maxPartCount - charge.currentPartCount;
      return;
    }
    for (const key of [RemoveOnEmitComponent.KEY, LockOnEmitComponent.KEY]) {
      const limit = entity.getEnabledComponent(key);
      if (!limit || !Number.isFinite(limit.maxEmitCount)) continue;
      this.#most = limit.maxEmitCount;
      this.#used = limit.currentEmitCount;
    }
  }
}

export class EmitChargeBarRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity): void {
    node.getComponent(EmitChargeBarViewComponent)?.updateState(entity);
  }
}

/** Updates the bars when generators are full again at midnight. */
export class RefreshEmitCountAnimationBuilder extends GameActionBuilder {
  override build(state: State<readonly Partial<RefreshEmitCountRecord>[]> | null): AnimationData[][] {
    return (state?.data ?? []).flatMap(({ cell, entity }) => {
      const bar = cell?.isFill ? markOf(entity, 'emitChargeBar', EmitChargeBarViewComponent) : null;
      if (!bar || !entity) return [];
      return [[new AnimationData(entity, new FunctionAnimation(() => bar.updateState(entity)))]];
    });
  }
}
