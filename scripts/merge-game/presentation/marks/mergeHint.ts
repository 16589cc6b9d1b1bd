// The glow of an item on which the dragged one can be used: to merge, unlock, fuel or boost it.

import { Component, component, type Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { PrefabRenderDecorator, SpriteEntityViewComponent } from '@quorvane/tesselix/view';
import { ForeverActionComponent } from '../toolkit/ForeverActionComponent';

/** Seconds from no glow to full glow. */
const GLOW_SECONDS = 0.3;
const MIN_GLOW = 0.001;
const OPACITY = 200;
const SWELLING = 0.2;

/** Makes the item glow and swell as a dragged item that can be used on it comes nearer. */
@component('GlowMergeHintAnimComponent', { menu: 'MergeGame/GlowMergeHintAnimComponent' })
export class GlowMergeHintAnimComponent extends Component {
  _spineAnim: Node | null = null;
  #desired = 0;
  #actual = 0;
  #item: Node | null = null;

  /** 0 to 1. */
  setIntensity(intensity: number): void {
    this.#desired = intensity;
  }

  setEntityNode(node: Node | null): void {
    this.#item = node;
  }

  override update(dt: number): void {
    const glow = this._spineAnim;
    if (!glow || (this.#desired === 0 && !glow.active)) return;
    const difference = this.#desired - this.#actual;
    if (Math.abs(difference) > MIN_GLOW)
      this.#actual += Math.sign(difference) * Math.min(Math.abs(difference), dt / GLOW_SECONDS);
    const isLit = this.#actual >= MIN_GLOW;
    glow.active = isLit;
    glow.scale = isLit ? this.#actual : 0;
    if (isLit) glow.opacity = OPACITY * this.#actual;
    this.#swell(isLit ? 1 + SWELLING * this.#actual : 1);
  }

  #swell(scale: number): void {
    const item = this.#item;
    const isPulsing = item?.getComponent(ForeverActionComponent)?.actionLaunched;
    if (item?.isValid && !isPulsing) item.scale = scale;
  }
}

/** Makes the item's picture swell with the glow around it. */
export class AnimRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(name: string, node: Node, _entity: Entity, entityNode: Node): void {
    const picture = entityNode.getComponent(SpriteEntityViewComponent)?.getSprite()?.node;
    if (name !== 'mergeHintGlowAnim' || !picture) return;
    node.getComponent(GlowMergeHintAnimComponent)?.setEntityNode(picture);
  }
}
