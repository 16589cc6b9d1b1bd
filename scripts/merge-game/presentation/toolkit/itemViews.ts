// Finds what shows an item on the board.

import { type AbstractComponentClass, type Action, type Component, type Node, tween } from '@quorvane/stage';
import { type Entity, LockComponent } from '@quorvane/tesselix/engine';
import {
  type Animation,
  DummyAnimation,
  EntityViewComponent,
  SpriteEntityViewComponent,
  TweenAnimation,
  viewNodeOf,
} from '@quorvane/tesselix/view';

type Item = Entity | null | undefined;

/** The item's view node, or null if it is gone. */
export function itemNode(item: Item): Node | null {
  const node = item ? viewNodeOf(item) : null;
  return node?.isValid ? node : null;
}

export function itemView(item: Item): EntityViewComponent | null {
  return itemNode(item)?.getComponent(EntityViewComponent) ?? null;
}

/** The component of a decorator: a named part of the item's view, such as its "web" or its "timer". */
export function markOf<T extends Component>(
  item: Item,
  decorator: string,
  type: AbstractComponentClass<T>,
): T | null {
  return itemView(item)?.getDecorator(decorator)?.getComponent(type) ?? null;
}

/** The item's own picture. */
export function pictureNode(item: Item): Node | null {
  return itemNode(item)?.getComponent(SpriteEntityViewComponent)?.getSprite()?.node ?? null;
}

/** The type of the item's current lock, if any. */
export const lockTypeOf = (item: Entity | null | undefined): string | null =>
  item?.getEnabledComponent(LockComponent.KEY)?.type ?? null;

/** Plays actions on a node, even while it is hidden. Without a node, it ends at once. */
export const motionOf = (node: Node | null, ...steps: Action[]): Animation =>
  node ? new TweenAnimation(tween<Node>().append(...steps), node) : new DummyAnimation();
