import type { Node } from '@quorvane/stage';
import type { Entity } from '../../engine';
import { AnimationFactory, AnimationResolver } from '../animation-items';
import { EntityViewComponent } from '../entity-views';
import { renderComponentOf } from '../grid/viewNode';
import type { EntityRenderDecorator } from './EntityRenderDecorator';
import type { PrefabFactory } from './PrefabFactory';

export interface EntityRendererOptions {
  prefabFactory: PrefabFactory;
  /** By the names that render components list. */
  entityDecorators?: Readonly<Record<string, EntityRenderDecorator>>;
  /** Whether new nodes are switched on. */
  nodeActivity?: boolean;
  /** Draws anew what already has a node. */
  forceRender?: boolean;
}

/** Gives an entity its view node, once. Whoever asks for it puts the node into the scene. */
export class EntityRenderer {
  protected readonly _prefabFactory: PrefabFactory;
  protected readonly _entityDecorators: Readonly<Record<string, EntityRenderDecorator>>;
  protected readonly _nodeActivity: boolean;
  protected readonly _forceRender: boolean;

  constructor(options: EntityRendererOptions) {
    const { prefabFactory, entityDecorators = {}, nodeActivity = true, forceRender = false } = options;
    this._prefabFactory = prefabFactory;
    this._entityDecorators = entityDecorators;
    this._nodeActivity = nodeActivity;
    this._forceRender = forceRender;
  }

  render(entity: Entity): void {
    const component = renderComponentOf(entity);
    if (!component) return;
    const old = component.node;
    // An item that comes back to the board may still hold the node that was destroyed when it left.
    if (old?.isValid && !this._forceRender) return;
    const node = this._prefabFactory.createNode(entity.type);
    node.active = this._nodeActivity;
    if (old) {
      node.position = old.position;
      old.destroy();
    }
    component.node = node;
    const view = node.getComponent(EntityViewComponent);
    if (view) view.entity = entity;
    this._applyStaticAnimations(entity);
    this._decorate(entity, component.decorators, node);
  }

  protected _applyStaticAnimations(entity: Entity): void {
    const items = new AnimationFactory(entity).getAnimationItems(AnimationResolver.TYPE_STATIC);
    for (const item of items) item.apply();
  }

  protected _decorate(entity: Entity, names: readonly string[], node: Node): void {
    for (const name of names) {
      const decorator = this._entityDecorators[name];
      if (decorator) decorator.decorate(name, entity, node);
      else console.warn(`Сущность ${entity.type} использует декоратор ${name}, которого не существует!`);
    }
  }
}
