import {
  type Asset,
  type AssetType,
  bundles,
  type Node,
  type Skeleton,
  SkeletonData,
  SpriteFrame,
} from '@quorvane/stage';
import { type Entity, RenderComponent, type State } from '@quorvane/tesselix/engine';
import {
  EntityRenderDecorator,
  type EntityRenderer,
  EntityViewComponent,
  PrefabRenderDecorator,
  type PrefabRenderDecoratorOptions,
  Renderer,
  SpriteEntityViewComponent,
  type SpritePathResolver,
} from '@quorvane/tesselix/view';
import { SpineEntityViewComponent } from '#scripts/merge-game/presentation/items/effects';
import type { SimpleOrientedGraph } from '../graph/Graph';
import { VectorComponent } from '../graph/links';
import type { GraphViewComponent } from './views/GraphViewComponent';

/** Draws the dice board's ring of cells as soon as it is laid out. */
export class GraphRenderer extends Renderer {
  constructor(
    private readonly _graphView: GraphViewComponent,
    private readonly _entityRenderer: EntityRenderer,
  ) {
    super();
  }

  override render({ data: graph }: State<SimpleOrientedGraph>): void {
    this._graphView.renderGraph(graph, this._entityRenderer);
    const component = graph.getEnabledComponent(RenderComponent.KEY);
    if (component) component.node = this._graphView.node;
  }
}

/** Returns an asset that the bundle has already loaded. */
function loaded<Type extends Asset>(name: string, path: string, type: AssetType<Type>): Type | null {
  const bundle = bundles.get(name);
  if (!bundle) console.warn(`Bundle not found: ${name}`);
  return bundle?.get(path, type) ?? null;
}

/** Shows a skeleton from a bundle on the node's view. Returns null when either is missing. */
function showSkeleton(node: Node, bundle: string, path: string): Skeleton | null {
  const data = loaded(bundle, path, SkeletonData);
  const spine = node.getComponent(SpineEntityViewComponent)?.getSpine();
  if (data && spine) {
    spine.skeletonData = data;
    return spine;
  }
  // The message has a fixed form, with the path twice.
  console.warn(`View not found: ${path}, ${path}`);
  return null;
}

interface ResolveOptions {
  factory: { createNode(name: string): Node };
  /** Finds the name of the prefab. */
  resolver: SpritePathResolver;
}

/** Adds a prefab that is chosen for each entity. */
export class ResolvePrefabRenderDecorator extends EntityRenderDecorator {
  constructor(private readonly _options: ResolveOptions) {
    super();
  }

  override decorate(key: string, entity: Entity, entityNode: Node): void {
    const view = entityNode.getComponent(EntityViewComponent);
    if (!view) throw new Error(`Not found EntityViewComponent for adding decorator: ${key}`);
    const { factory, resolver } = this._options;
    view.addDecorator(key, factory.createNode(resolver.getSpritePath(entity)));
  }
}

interface SpriteOptions extends PrefabRenderDecoratorOptions {
  bundle: string;
  /** If left out, the picture is named after the entity's type. */
  spritePathResolver?: SpritePathResolver;
}

export class SpritePrefabRenderDecorator extends PrefabRenderDecorator {
  constructor(private readonly _sprite: SpriteOptions) {
    super(_sprite);
  }

  protected override _prepareDecorator(_key: string, node: Node, entity: Entity): void {
    const view = node.getComponent(SpriteEntityViewComponent);
    if (!view) return;
    const path = this._sprite.spritePathResolver?.getSpritePath(entity) ?? entity.type;
    const frame = loaded(this._sprite.bundle, path, SpriteFrame);
    if (frame) view.setSpriteFrame(frame);
    else console.warn(`SpriteFrame not found: ${path}`);
  }
}

interface SkeletonOptions {
  bundle: string;
  /** If left out, the skeleton is named after the entity's type. */
  spinePathResolver?: SpritePathResolver;
}

type SpineOptions = PrefabRenderDecoratorOptions & SkeletonOptions;

export class SpinePrefabRenderDecorator extends PrefabRenderDecorator {
  constructor(private readonly _spine: SpineOptions) {
    super(_spine);
  }

  protected override _prepareDecorator(_key: string, node: Node, entity: Entity): void {
    const path = this._spine.spinePathResolver?.getSpritePath(entity) ?? entity.type;
    const skeleton = showSkeleton(node, this._spine.bundle, path);
    if (skeleton) this._prepareSpine(entity, skeleton);
  }

  protected _prepareSpine(_entity: Entity, _skeleton: Skeleton): void {}
}

/** Skins by cell type; where a cell is turned, by the direction that leads to it, such as "0,-1". */
export type CellSkins = Readonly<Record<string, string | Readonly<Record<string, string>>>>;

export class BoardGameCellRenderDecorator extends SpinePrefabRenderDecorator {
  private readonly _skins: CellSkins;

  constructor(options: SpineOptions & { skins: CellSkins }) {
    super(options);
    this._skins = options.skins;
  }

  protected override _prepareSpine(cell: Entity, skeleton: Skeleton): void {
    const skins = this._skins[cell.type];
    const direction = String(cell.getEnabledComponentByClass(VectorComponent)?.vector);
    const skin = typeof skins === 'object' ? skins[direction] : skins;
    if (skin) skeleton.defaultSkin = skin;
  }
}

/** The player's piece is a skeleton itself, without a prefab in between. */
export class BoardGamePlayerRenderDecorator extends EntityRenderDecorator {
  constructor(private readonly _options: SkeletonOptions) {
    super();
  }

  override decorate(_key: string, entity: Entity, node: Node): void {
    const { bundle, spinePathResolver } = this._options;
    const skeleton = showSkeleton(node, bundle, spinePathResolver?.getSpritePath(entity) ?? entity.type);
    if (skeleton) skeleton.defaultSkin = 'standart_front';
  }
}
