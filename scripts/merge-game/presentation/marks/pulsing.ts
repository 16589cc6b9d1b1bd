// Marks that pulse together with their items.

import { Component, component, type Node } from '@quorvane/stage';
import { CollectResourceOnTapComponent, type Entity } from '@quorvane/tesselix/engine';
import { PrefabRenderDecorator, SpriteEntityViewComponent } from '@quorvane/tesselix/view';
import { ForeverActionComponent, ForeverActions } from '../toolkit/ForeverActionComponent';
import { lockTypeOf } from '../toolkit/itemViews';

/** A mark that keeps its icon, and the item under it, moving while it is shown. */
@component('LightningViewComponent', { menu: 'MergeGame/LightningViewComponent' })
export class LightningViewComponent extends Component {
  /** Seconds of one bounce. */
  _duration = 1.36;
  icon: ForeverActionComponent | null = null;
  /** Whether the item itself pulses as well. */
  pulseEntityBody = true;
  protected readonly _pulseAnimation: ForeverActions = ForeverActions.bounce;
  #pulse: ForeverActionComponent | null = null;

  setPulseNode(node: Node | null | undefined): void {
    if (!node) return;
    this.#pulse = node.getComponent(ForeverActionComponent) ?? node.addComponent(ForeverActionComponent);
    this.#pulse.anims = [this._pulseAnimation];
  }

  show(): void {
    this.node.active = true;
    for (const part of this.#parts) part.runLoopAnim(this._duration);
  }

  hide(): void {
    for (const part of this.#parts) part.stopLoopAnim();
    this.node.active = false;
  }

  get #parts(): ForeverActionComponent[] {
    return [this.icon, this.#pulse].filter((part) => part?.node?.isValid) as ForeverActionComponent[];
  }
}

/** Marks a broken item, which the player can have repaired. */
@component('BrokenViewComponent', { menu: 'MergeGame/BrokenViewComponent' })
export class BrokenViewComponent extends LightningViewComponent {}

/** Prompts the player to collect the item. */
@component('ResourceAnimViewComponent', { menu: 'MergeGame/ResourceAnimViewComponent' })
export class ResourceAnimViewComponent extends LightningViewComponent {
  protected override readonly _pulseAnimation = ForeverActions.resourceBounce;
}

/** Makes the item's picture move with the mark if `pulseEntityBody` is set. */
export function letBodyPulse(view: LightningViewComponent | null, entityNode: Node): void {
  const picture = entityNode.getComponent(SpriteEntityViewComponent)?.getSprite()?.node;
  if (view?.pulseEntityBody) view.setPulseNode(picture);
}

export class BrokenRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity, entityNode: Node): void {
    const view = node.getComponent(BrokenViewComponent);
    letBodyPulse(view, entityNode);
    if (lockTypeOf(entity) === 'broken') view?.show();
    else view?.hide();
  }
}

export class ResourceAnimRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity, entityNode: Node): void {
    const view = node.getComponent(ResourceAnimViewComponent);
    letBodyPulse(view, entityNode);
    if (entity.hasEnabledComponent(CollectResourceOnTapComponent.KEY)) view?.show();
    else view?.hide();
  }
}
