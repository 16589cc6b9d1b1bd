// The views of entities.

import {
  component,
  type Node,
  type NodeFields,
  node,
  record,
  type Sprite,
  type SpriteFrame,
} from '@quorvane/stage';
import type { Entity } from '../../engine';
import { ViewComponent } from '../grid/ViewComponent';

/** The root of an entity's view. It finds its decorators by key, wherever they are in the view. */
@component('EntityViewComponent', { menu: 'Tesselix/EntityViewComponent' })
export class EntityViewComponent extends ViewComponent {
  _holders: NodeHolder[] = [];
  entity: Entity | null = null;

  protected _decorators = new Map<string, Node>();

  getDecorator(key: string): Node | null {
    return this._decorators.get(key) ?? null;
  }

  /** A decorator that already has this key stays visible, but can no longer be found. */
  addDecorator(key: string, node: Node): void {
    this._getNodeHolder(key).addChild(node);
    this._decorators.set(key, node);
  }

  /** Removes the decorator from the view without destroying it. */
  removeDecorator(key: string): void {
    this.getDecorator(key)?.removeFromParent();
    this._decorators.delete(key);
  }

  protected _getNodeHolder(key: string): Node {
    const holder = this._holders.find((each) => each.key === key);
    if (!holder?.place) return holder?.node ?? this.node;
    const place = this.node.child(holder.place.name) ?? node(holder.place);
    if (!place.parent) this.node.addChild(place);
    return place;
  }
}

/** Where an entity's view adds the decorator with this key. */
@record
export class NodeHolder {
  key = '';
  node: Node | null = null;
  /** Used instead of `node`: describes a node to create when needed. Places of the same name are one node. */
  place: (NodeFields & { name: string }) | null = null;

  constructor(fields: Partial<NodeHolder> = {}) {
    Object.assign(this, fields);
  }
}

/** An entity that is seen as one picture. */
@component('SpriteEntityViewComponent', { menu: 'Tesselix/SpriteEntityViewComponent' })
export class SpriteEntityViewComponent extends ViewComponent {
  /** Has to be on a child node, since a merge moves that node's anchor. */
  _sprite: Sprite | null = null;

  getSprite(): Sprite | null {
    return this._sprite;
  }

  getSpriteFrame(): SpriteFrame | null {
    return this._sprite?.spriteFrame ?? null;
  }

  setSpriteFrame(frame: SpriteFrame | null): void {
    if (this._sprite) this._sprite.spriteFrame = frame;
  }
}

/** The small image of an entity, taken from a sprite or set directly. */
@component('EntityThumbViewComponent', { menu: 'Tesselix/EntityThumbViewComponent' })
export class EntityThumbViewComponent extends ViewComponent {
  _sprite: Sprite | null = null;
  /** Only used without a sprite. */
  _spriteFrame: SpriteFrame | null = null;

  getSpriteFrame(): SpriteFrame | null {
    return this._sprite ? this._sprite.spriteFrame : this._spriteFrame;
  }
}
