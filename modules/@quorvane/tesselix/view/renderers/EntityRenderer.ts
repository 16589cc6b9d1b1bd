// Views of entities: their pictures, and what is added to them.

import type { Node } from '@quorvane/stage';
import type { Cell, Entity } from '../../engine';
import { AnimationFactory, AnimationResolver } from '../animation-items';
import { EntityViewComponent } from '../entity-views';
import { CellViewComponent } from '../grid';
import { renderComponentOf } from '../grid/ViewComponent';
import type { PrefabFactory } from './PrefabFactory';

/** Finds the path of an entity's image. */
export class SpritePathResolver {
  getSpritePath(entity: Entity): string {
    return String(entity.type);
  }
}

const LEVELLED = /([\w-]+)-(\d+)$/;

export class SpriteGroupHelper {
  /** The folder of an item's pictures: "pool-pump" for "pool-pump-2". */
  static getSpriteGroup<Type extends string | null | undefined>(type: Type): Type | string {
    return type?.match(LEVELLED)?.[1] ?? type;
  }
}

/** Subclasses add something to a new view, if the entity's render component lists the decorator's name. */
export class EntityRenderDecorator {
  decorate(_name: string, _entity: Entity, _entityNode: Node): void {}
}

/** Holes are drawn above the ground, so that their edges cover those of their neighbours. */
const HOLE_Z_INDEX = 2;

/** Alternates the pictures of the cells like a checkerboard. */
export class CellRenderDecorator extends EntityRenderDecorator {
  override decorate(_name: string, cell: Cell, cellNode: Node): void {
    if (cell.isEnabled) cellNode.getComponent(CellViewComponent)?.setSpriteFrame((cell.row + cell.col) % 2);
    else cellNode.zIndex = HOLE_Z_INDEX;
  }
}

export interface PrefabRenderDecoratorOptions {
  /** The factory's key of the prefab to add. */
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

  /** Called before the node is added to the view. */
  protected _prepareDecorator(_name: string, _node: Node, _entity: Entity, _entityNode: Node): void {}
}

export interface EntityRendererOptions {
  prefabFactory: PrefabFactory;
  /** Keyed by the names that render components list. */
  entityDecorators?: Readonly<Record<string, EntityRenderDecorator>>;
  /** Whether new nodes are switched on. */
  nodeActivity?: boolean;
  /** Redraws entities that already have a node. */
  forceRender?: boolean;
}

/** Gives an entity its view node, once. The caller adds the node to the scene. */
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

  /** Gives a new view the look that its "static" animations describe. */
  protected _applyStaticAnimations(entity: Entity): void {
    const items = new AnimationFactory(entity).getAnimationItems(AnimationResolver.TYPE_STATIC);
    for (const item of items) item.apply();
  }

  protected _decorate(entity: Entity, names: readonly string[], node: Node): void {
    for (const name of names) {
      const decorator = this._entityDecorators[name];
      if (decorator) decorator.decorate(name, entity, node);
      // "Entity … uses decorator …, which doesn't exist!"
      else console.warn(`Сущность ${entity.type} использует декоратор ${name}, которого не существует!`);
    }
  }
}
