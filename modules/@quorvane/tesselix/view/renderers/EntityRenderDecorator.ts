import type { Node } from '@quorvane/stage';
import type { Entity } from '../../engine';

/** Adds to a new view what the entity's render component asks for by the decorator's name. */
export class EntityRenderDecorator {
  decorate(_name: string, _entity: Entity, _entityNode: Node): void {}
}
