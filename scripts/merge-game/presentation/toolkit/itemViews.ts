import type { AbstractComponentClass, Component, Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { EntityViewComponent, SpriteEntityViewComponent, viewNodeOf } from '@quorvane/tesselix/view';

type Item = Entity | null | undefined;

/** The item's view node, as long as it is there. */
export function itemNode(item: Item): Node | null {
  const node = item ? viewNodeOf(item) : null;
  return node?.isValid ? node : null;
}

export function itemView(item: Item): EntityViewComponent | null {
  return itemNode(item)?.getComponent(EntityViewComponent) ?? null;
}

/** The component of one of the item's decorators. */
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
