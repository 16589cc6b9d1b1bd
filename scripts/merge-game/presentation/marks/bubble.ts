// The bubble around an item.

import {
  component,
  ease,
  elasticIn,
  elasticOut,
  fadeIn,
  fadeOut,
  type Node,
  scaleTo,
  tween,
} from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import {
  PrefabRenderDecorator,
  type ShownTimer,
  SpriteEntityViewComponent,
  TimerViewComponent,
} from '@quorvane/tesselix/view';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { ForeverActionComponent, ForeverActions } from '../toolkit/ForeverActionComponent';
import { SoloMotion } from '../toolkit/SoloMotion';

const POP_SECONDS = 0.4;

/** The bubble around an item. The item bounces while it is caught inside. */
@component('BubbleTimerViewComponent', { menu: 'MergeGame/BubbleTimerViewComponent' })
export class BubbleTimerViewComponent extends TimerViewComponent {
  _viewNode: Node | null = null;
  /** Seconds of one bounce. */
  _duration = 1.36;
  /** For the seconds left. Not used yet: nothing starts the countdown. */
  _timerLabel: LocalisedLabel | null = null;
  readonly #motion = new SoloMotion();
  #item: Node | null = null;

  /** Empty, because the inherited method hides views without a timer, even if `show` was called before. */
  override onLoad(): void {}

  setEntitySpriteNode(node: Node | null): void {
    this.#item = node;
  }

  async show(): Promise<void> {
    const bubble = this._viewNode;
    this.node.active = true;
    if (bubble) {
      bubble.active = true;
      bubble.scale = 0;
      bubble.opacity = 0;
      const grow = ease(scaleTo(POP_SECONDS, 1), elasticOut(1));
      if (!(await this.#motion.play(tween(bubble).parallel(fadeIn(POP_SECONDS), grow)))) return;
    }
    this.#bounce()?.runLoopAnim(this._duration);
  }

  override async stopTimer(): Promise<void> {
    this.unscheduleAll();
    await super.stopTimer();
  }

  protected override _show(): Promise<void> {
    return this.show();
  }

  protected override async _hide(): Promise<void> {
    const bubble = this._viewNode;
    if (this.node.active && bubble?.active) {
      const fade = ease(fadeOut(POP_SECONDS), elasticIn(1));
      const swell = ease(scaleTo(POP_SECONDS, 1.2), elasticIn(1));
      if (!(await this.#motion.play(tween(bubble).parallel(fade, swell)))) return;
    }
    if (!this.node.isValid) return;
    if (bubble) bubble.active = false;
    this.node.active = false;
    this.#item?.getComponent(ForeverActionComponent)?.stopLoopAnim();
  }

  protected override _startTimer(timer: ShownTimer): Promise<void> {
    this.unscheduleAll();
    return new Promise((resolve) => {
      const tick = (): void => {
        // Never shows 0: the bubble bursts a moment after its time is up.
        showRaw(this._timerLabel, Math.ceil(timer.timeLeft / 1000) || 1);
        if (!timer.isExpired) return;
        this.unschedule(tick);
        resolve();
      };
      this.schedule(tick, 1);
      tick();
    });
  }

  #bounce(): ForeverActionComponent | null {
    if (!this.#item?.isValid) return null;
    const loop =
      this.#item.getComponent(ForeverActionComponent) ?? this.#item.addComponent(ForeverActionComponent);
    loop.anims = [ForeverActions.bounce];
    return loop;
  }
}

const BUBBLES = ['bubble', 'bubbleAd'];

/** Tells the bubble which item it holds. Lock animations show and hide it. */
export class BubbleRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(name: string, node: Node, _entity: Entity, entityNode: Node): void {
    if (!BUBBLES.includes(name) || !entityNode.getComponent(SpriteEntityViewComponent)) return;
    node.getComponent(BubbleTimerViewComponent)?.setEntitySpriteNode(entityNode);
  }
}
