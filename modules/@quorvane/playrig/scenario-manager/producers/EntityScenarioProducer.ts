import { type BoardEntity, type BoardEntityFinder, cellsOf, gridOf } from '../Board';
import type { Scenario } from '../Scenario';
import { ScenarioBuilder } from '../ScenarioBuilder';
import { ScenarioProducer } from '../ScenarioProducer';
import type { ScenarioStep } from '../ScenarioStep';

/** Component keys, with the options from which the components are created. */
type Components = Readonly<Record<string, object>>;

export interface EntityStep extends ScenarioStep {
  /** "restore" only brings back the components that `updateComponents` has replaced. */
  action?: 'update' | 'restore';
  /** Selects the world itself. */
  world?: boolean;
  /** The key of the world's component that has the grid. */
  grid?: string;
  /** Selects the entity in this cell, by default on the layer where the items are. */
  cell?: { row: number; col: number; layer?: number };
  /** A query that selects the first match. */
  entity?: object;
  /** A query that selects all matches. */
  entities?: object;
  /** Looks for the entities only when the step plays; there may then be none. */
  findEntityInRuntime?: boolean;
  /** Added to entities that lack them. */
  addComponents?: Components;
  /** Replace components that the entities already have, until "restore". */
  updateComponents?: Components;
  /** Only the keys count. */
  removeComponents?: Readonly<Record<string, unknown>>;
}

export interface EntityProducerOptions {
  world: BoardEntity;
  componentFactory: { create(key: string, options?: object): object };
  entityFinder: BoardEntityFinder;
}

/** Changes what entities on the board can do during a tutorial. */
export class EntityScenarioProducer extends ScenarioProducer {
  private readonly _world: BoardEntity;
  private readonly _componentFactory: EntityProducerOptions['componentFactory'];
  private readonly _entityFinder: BoardEntityFinder;
  /** The components that the latest updates have replaced, by entity and component key. */
  private readonly _entityComponents = new Map<BoardEntity, Map<string, object>>();

  constructor({ world, componentFactory, entityFinder }: EntityProducerOptions) {
    super();
    this._world = world;
    this._componentFactory = componentFactory;
    this._entityFinder = entityFinder;
  }

  override produce(step: EntityStep): Scenario {
    const found = this.find(step);
    if (!step.findEntityInRuntime && found.length === 0) {
      throw new Error(`Not found entities by config: ${JSON.stringify(step)}`);
    }
    const builder = new ScenarioBuilder();
    if (step.action !== 'update' && step.action !== 'restore') return builder.build();
    builder.addAction(() => {
      for (const entity of step.findEntityInRuntime ? this.find(step) : found) {
        if (step.action === 'update') this.update(entity, step);
        else this.restore(entity);
      }
    });
    return builder.build();
  }

  override undoAll(): void {
    for (const entity of [...this._entityComponents.keys()]) this.restore(entity);
  }

  private find({ world, grid: key, cell: place, entity, entities }: EntityStep): BoardEntity[] {
    if (world) return [this._world];
    const grid = key ? gridOf(this._world, key) : null;
    if (!grid) return [];
    if (place && grid.isContain(place.row, place.col)) {
      return listOfOne(grid.getCell(place.row, place.col).getEntity(place.layer));
    }
    const cells = cellsOf(grid);
    if (entity) {
      for (const cell of cells) {
        const found = this._entityFinder.find(cell.entities, entity);
        if (found) return [found];
      }
      return [];
    }
    return entities ? cells.flatMap((cell) => this._entityFinder.filter(cell.entities, entities)) : [];
  }

  private update(entity: BoardEntity, step: EntityStep): void {
    const { addComponents = {}, updateComponents = {}, removeComponents = {} } = step;
    for (const [key, options] of Object.entries(addComponents)) {
      if (!entity.getComponent(key)) entity.addComponent(key, this._componentFactory.create(key, options));
    }
    for (const [key, options] of Object.entries(updateComponents)) {
      const old = entity.getComponent(key);
      if (!old) continue;
      const next = this._componentFactory.create(key, options);
      this.replacedIn(entity).set(key, old);
      entity.addComponent(key, next);
    }
    for (const key of Object.keys(removeComponents)) entity.removeComponent(key);
  }

  private restore(entity: BoardEntity): void {
    const memory = this._entityComponents.get(entity);
    this._entityComponents.delete(entity);
    for (const [key, component] of memory ?? []) entity.addComponent(key, component);
  }

  private replacedIn(entity: BoardEntity): Map<string, object> {
    const memory = this._entityComponents.get(entity) ?? new Map<string, object>();
    this._entityComponents.set(entity, memory);
    return memory;
  }
}

function listOfOne<T>(value: T | null): T[] {
  return value === null ? [] : [value];
}
