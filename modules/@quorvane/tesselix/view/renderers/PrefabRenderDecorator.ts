import type { Node } from '@quorvane/stage';
import type { Entity } from '../../engine';
import { EntityViewComponent } from '../entity-views';
import { EntityRenderDecorator } from './EntityRenderDecorator';
import type { PrefabFactory } from './PrefabFactory';

export interface PrefabRenderDecoratorOptions {
  /** The factory's key of what is added. */
  prefab: string;
  factory: PrefabFactory;
}

/** Puts a prefab into the entity's view, where it is found again by the decorator's name. */
export class PrefabRenderDecorator extends EntityRenderDecorator {
  protected readonly _prefab: string;
  protected readonly _factory: PrefabFactory;

  constructor({ prefab, factory }: PrefabRenderDecoratorOptions) {
    super();
    this._prefab = prefab;
    this._factory = factory;
  }

  override decorate(name: string, entity: Entity, entityNode: Node): void {
    const view = entityNode.getComponent(EntityViewComponent);
    if (!view) throw new Error(`Not found EntityViewComponent for adding decorator: ${name}`);
    const node = this._factory.createNode(this._prefab);
    this._prepareDecorator(name, node, entity, entityNode);
    view.addDecorator(name, node);
  }

  /** Before the node joins the view. */
  protected _prepareDecorator(_name: string, _node: Node, _entity: Entity, _entityNode: Node): void {}
}
