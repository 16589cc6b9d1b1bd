import {
  type ComponentKey,
  DataLoader,
  Entity,
  type EntitySystem,
  type Options,
  type World,
} from '@quorvane/tesselix/engine';
import type { EntityRepositoryComponent } from './EntityRepositoryComponent';
import type { SimpleOrientedGraph, SimpleOrientedGraphVertex, VertexLinks } from './Graph';
import { CellLinkComponent, GraphLinkComponent, VertexLinkComponent } from './links';

export interface EntityOptions extends Options {
  type: string;
  components?: Readonly<Record<string, object>>;
}

export interface VertexOptions extends VertexLinks, Options {
  entities: readonly EntityOptions[];
}

export interface GraphOptions {
  vertices: readonly VertexOptions[];
  /** Entities that stand on no layer of a place: the buildings and the player's piece. */
  entities: readonly EntityOptions[];
}

/** Entities that are loaded aren't announced as new ones. */
const IS_SILENT = true;

interface LoaderOptions {
  world: World;
  entitySystem: EntitySystem;
}

export class EntityRepositoryDataLoader extends DataLoader {
  constructor(private readonly _options: LoaderOptions) {
    super();
  }

  override load(
    key: ComponentKey<EntityRepositoryComponent>,
    records: Readonly<Record<string, EntityOptions>>,
  ): void {
    const { world, entitySystem } = this._options;
    const repository = world.getEnabledComponent(key);
    if (repository) {
      for (const record of Object.values(records)) {
        repository.addEntity(entitySystem.createEntity(record.type, record, IS_SILENT));
      }
    }
    // Tells renderers that this part has been loaded. None reacts to it yet.
    world.setState(`load.${key}`);
  }
}

interface GraphLoaderOptions extends LoaderOptions {
  /** Entities in this repository aren't created again. */
  repository?: ComponentKey<EntityRepositoryComponent>;
  /** The layer on which each place has its cell; the lower one if left out. */
  cellLayer?: number;
}

/** Lays out the ring and links all entities to it. */
export class SimpleOrientedGraphDataLoader extends DataLoader {
  private readonly _cellLayer: number;

  constructor(private readonly _options: GraphLoaderOptions) {
    super();
    this._cellLayer = _options.cellLayer ?? Entity.LAYER_LOWER;
  }

  override load(key: ComponentKey<GraphLinkComponent>, { vertices, entities }: GraphOptions): void {
    const { world } = this._options;
    const link = world.getEnabledComponent(key);
    if (!link) return;
    const graph = this._create<SimpleOrientedGraph>('graph');
    link.graph = graph;
    for (const record of vertices) this._addVertex(graph, record);
    for (const record of entities) {
      const entity = this._take(record);
      this._place(entity, graph);
      graph.addEntity(entity);
    }
    world.setState(`load.${key}`, graph);
  }

  private _addVertex(graph: SimpleOrientedGraph, record: VertexOptions): void {
    const vertex = this._create<SimpleOrientedGraphVertex>('vertex', record);
    for (const entityRecord of record.entities) {
      const entity = this._take(entityRecord);
      vertex.setEntity(entity);
      const link = entity.getEnabledComponentByClass(VertexLinkComponent);
      if (link) link.vertex = vertex;
    }
    graph.addVertex(vertex);
    const link = vertex.getEnabledComponentByClass(GraphLinkComponent);
    if (link) link.graph = graph;
  }

  /** An entity whose place is no longer on the ring goes back to the first one. */
  private _place(entity: Entity, graph: SimpleOrientedGraph): void {
    const link = entity.getEnabledComponentByClass(VertexLinkComponent);
    if (!link?.vertexId) return;
    link.vertex = graph.getVertex(link.vertexId) ?? graph.getVertices()[0] ?? null;
    const cellLink = entity.getEnabledComponentByClass(CellLinkComponent);
    if (cellLink) cellLink.cell = link.vertex?.getEntity(this._cellLayer) ?? null;
  }

  private _take(record: EntityOptions): Entity {
    const { world, repository } = this._options;
    const existing = repository && world.getEnabledComponent(repository)?.getEntity(record.type);
    return existing ?? this._create(record.type, record);
  }

  private _create<Type extends Entity>(type: string, options?: Options): Type {
    return this._options.entitySystem.createEntity(type, options, IS_SILENT) as Type;
  }
}
