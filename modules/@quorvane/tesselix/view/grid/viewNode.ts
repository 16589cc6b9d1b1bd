import type { Node } from '@quorvane/stage';
import { type ComponentKey, ComponentKeys, type Entity, type RenderComponent } from '../../engine';

const RENDER: ComponentKey<RenderComponent<Node>> = ComponentKeys.render;

export const renderComponentOf = (entity: Entity): RenderComponent<Node> | null =>
  entity.getEnabledComponent(RENDER);

/** What is seen of the entity; null as long as it was not drawn. */
export const viewNodeOf = (entity: Entity): Node | null => renderComponentOf(entity)?.node ?? null;
