// The base of a board's views, and access to the view node of an entity.

import { Component, component, type Node } from '@quorvane/stage';
import { type ComponentKey, ComponentKeys, type Entity, type Grid, type RenderComponent } from '../../engine';

/** Base of everything that shows a part of a board. */
export abstract class ViewComponent extends Component {}

const RENDER: ComponentKey<RenderComponent<Node>> = ComponentKeys.render;

export const renderComponentOf = (entity: Entity): RenderComponent<Node> | null =>
  entity.getEnabledComponent(RENDER);

/** Returns the view node, which may be destroyed. Null before the first render or with rendering disabled. */
export const viewNodeOf = (entity: Entity): Node | null => renderComponentOf(entity)?.node ?? null;

/** Base of components that add something to a grid view after each render. No board has one yet. */
@component('GridViewDecoratorComponent')
export class GridViewDecoratorComponent extends ViewComponent {
  render(_grid: Grid): void {}
}
