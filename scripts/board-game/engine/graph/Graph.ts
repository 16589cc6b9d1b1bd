import { type ClassOf, type Component, Entity, type SavedEntity } from '@quorvane/tesselix/engine';

/** Returns the entities that have an enabled component of the class. */
export const withComponent = <Type extends Component>(
  entities: Iterable<Entity>,
  cls: ClassOf<Type>,
): Entity[] => [...entities].filter((entity) => entity.getEnabledComponentByClass(cls));

/** A dice board without rows and columns. It holds the player's piece and the buildings, one of each type. */
export class Graph extends Entity {
  private readonly _entities = new Map<string, Entity>();

  constructor(type = 'graph') {
    super(type);
  }

  addEntity(entity: Entity): void {
    this._entities.set(entity.type, entity);
  }

  getEntity(type: string): Entity | null {
    return this._entities.get(type) ?? null;
  }

  getEntities(): Entity[] {
    return [...this._entities.values()];
  }

  getEntitiesByEnabledComponentClass<Type extends Component>(cls: ClassOf<Type>): Entity[] {
    return withComponent(this.getEntities(), cls);
  }
}

/** A place on a graph, with one entity on each layer. */
export class Vertex extends Entity {
  private readonly _slots = new Map<number, Entity>();

  /** From the lowest layer up. */
  getEntities(): Entity[] {
    return [...this._slots].sort(([one], [other]) => one - other).map(([, entity]) => entity);
  }

  getEntity(layer = Entity.LAYER_DEFAULT): Entity | null {
    return this._slots.get(layer) ?? null;
  }

  /** An entity goes to its own layer; `layer` is the one to empty when there is none. */
  setEntity(entity: Entity | null, layer = Entity.LAYER_DEFAULT): void {
    if (entity) this._slots.set(entity.layer, entity);
    else this._slots.delete(layer);
  }

  override serialize(): SavedEntity & { entities: SavedEntity[] } {
    return { ...super.serialize(), entities: this.getEntities().map((entity) => entity.serialize()) };
  }
}

export interface VertexLinks {
  id: string;
  next: string;
  prev: string;
}

export class SimpleOrientedGraphVertex extends Vertex {
  readonly next: string;
  readonly prev: string;

  constructor(type: string, { id, next, prev }: VertexLinks) {
    super(type, id);
    this.next = next;
    this.prev = prev;
  }

  override serialize(): ReturnType<Vertex['serialize']> & Omit<VertexLinks, 'id'> {
    return { ...super.serialize(), next: this.next, prev: this.prev };
  }
}

type Path = SimpleOrientedGraphVertex[];

/** A ring of places, each with one after it and one before it. */
export class SimpleOrientedGraph extends Graph {
  private readonly _vertices = new Map<string, SimpleOrientedGraphVertex>();

  addVertex(vertex: SimpleOrientedGraphVertex): void {
    if (vertex.id !== undefined) this._vertices.set(vertex.id, vertex);
  }

  getVertex(id: string): SimpleOrientedGraphVertex | null {
    return this._vertices.get(id) ?? null;
  }

  getVertices(): SimpleOrientedGraphVertex[] {
    return [...this._vertices.values()];
  }

  /** Returns the paths of `length` steps along the ring and against it. */
  findPaths(startId: string, length: number, withStart = true): [forward: Path, backward: Path] {
    const walk = (link: 'next' | 'prev'): Path => {
      const path: Path = [];
      let vertex = this.getVertex(startId);
      if (vertex && withStart) path.push(vertex);
      for (let step = 0; vertex && step < length; step++) {
        vertex = this.getVertex(vertex[link]);
        if (vertex) path.push(vertex);
      }
      return path;
    };
    return [walk('next'), walk('prev')];
  }
}
