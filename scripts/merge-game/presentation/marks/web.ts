// The web over an item.

import {
  type Color,
  color,
  component,
  type Node,
  type Skeleton,
  type Sprite,
  tween,
  WHITE,
} from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import {
  PrefabRenderDecorator,
  SpineAnimation,
  SpriteEntityViewComponent,
  ViewComponent,
} from '@quorvane/tesselix/view';
import { lockTypeOf } from '../toolkit/itemViews';

/** Seconds until the box is open and the web appears. */
export const BOX_OPENING = 0.3;

/** The web over an item. The item is grey under it. */
@component('WebViewComponent', { menu: 'MergeGame/WebViewComponent' })
export class WebViewComponent extends ViewComponent {
  _color: Color = color('#bebebe');
  _boxAnimation: Skeleton | null = null;
  _webAnimation: Skeleton | null = null;
  /** The web at rest. */
  _webNode: Node | null = null;
  #item: Sprite | null = null;

  setEntitySprite(sprite: Sprite | null): void {
    this.#item = sprite;
  }

  show(): void {
    this.node.active = true;
    this.#tint(this._color);
  }

  hide(): void {
    this.node.active = false;
    this.#tint(WHITE);
  }

  /** Breaks a box open, and covers the item that was in it with a web. */
  async appearAnimation(): Promise<void> {
    if (this._webNode) this._webNode.active = false;
    playOnce(this._boxAnimation, 'broke');
    await tween(this.node).delay(BOX_OPENING).start().finished;
    await playOnce(this._webAnimation, 'animation');
    if (this._webNode?.isValid) this._webNode.active = true;
  }

  #tint(tone: Color): void {
    if (this.#item?.isValid) this.#item.node.color = tone;
  }
}

/** Plays the skeleton once, and shows it only while it plays. */
async function playOnce(skeleton: Skeleton | null, animationName: string): Promise<void> {
  if (!skeleton?.isValid) return;
  skeleton.node.active = true;
  await new SpineAnimation(skeleton, { animationName }).run();
  if (skeleton.isValid) skeleton.node.active = false;
}

/** Shows the web on an item that is locked by it. Otherwise the prefab stays hidden. */
export class WebRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(name: string, node: Node, entity: Entity, entityNode: Node): void {
    const sprite = entityNode.getComponent(SpriteEntityViewComponent);
    const web = node.getComponent(WebViewComponent);
    if (lockTypeOf(entity) !== name || !sprite || !web) return;
    web.setEntitySprite(sprite.getSprite());
    web.show();
  }
}
