// What shows a part of a board, and where an entity keeps its view.

import { Component, component, type Node } from '@quorvane/stage';
import { type ComponentKey, ComponentKeys, type Entity, type Grid, type RenderComponent } from '../../engine';

/** Base of everything that shows a part of a board. */
export abstract class ViewComponent extends Component {}

const RENDER: ComponentKey<RenderComponent<Node>> = ComponentKeys.render;

export const renderComponentOf = (entity: Entity): RenderComponent<Node> | null =>
  entity.getEnabledComponent(RENDER);

/** What is seen of the entity; null as long as it was not drawn. */
export const viewNodeOf = (entity: Entity): Node | null => renderComponentOf(entity)?.node ?? null;

/** Adds something to a grid view after each render. */
@component('GridViewDecoratorComponent')
export class GridViewDecoratorComponent extends ViewComponent {
  render(_grid: Grid): void {}
}
