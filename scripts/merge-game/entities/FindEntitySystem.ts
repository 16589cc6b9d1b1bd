import {
  type ComponentKey,
  ComponentKeys,
  type Entity,
  type EntityFinder,
  type GridComponent,
  type InputData,
  InputSystem,
  PipelineProcessSystem,
  type StateKey,
  type SystemKey,
  type World,
} from '@quorvane/tesselix/engine';
import type { ConfigEntityQuery } from './ByConfigEntityFinder';

const TILES: ComponentKey<GridComponent> = ComponentKeys.tiles;

export interface FoundEntities extends InputData {
  /** Row by row; an item that matches two queries is listed twice. */
  entities: Entity[];
}

/** Finds the items that an input asks for, so that they can be highlighted. */
export class FindEntitySystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<FindEntitySystem> = Symbol('FindEntitySystem.KEY');
  static readonly STATE_ENTITIES_FOUND: StateKey<FoundEntities> = Symbol(
    'FindEntitySystem.STATE_ENTITIES_FOUND',
  );

  constructor(
    private readonly _world: World,
    private readonly _entityFinder: EntityFinder,
  ) {
    super();
  }

  override process(): boolean {
    const data = this._world.getState(InputSystem.STATE)?.data.input.currentInput?.data;
    const asked = data?.['entityFinderQuery'] as ConfigEntityQuery | ConfigEntityQuery[] | undefined;
    if (!asked) return false;
    const entities = this._find(Array.isArray(asked) ? asked : [asked]);
    this._world.setState(FindEntitySystem.STATE_ENTITIES_FOUND, { ...data, entities });
    return true;
  }

  private _find(queries: readonly ConfigEntityQuery[]): Entity[] {
    const cells = this._world.getEnabledComponent(TILES)?.grid.cells.flat() ?? [];
    return cells.flatMap((cell) =>
      queries.flatMap((query) => this._entityFinder.find(cell.entities, query) ?? []),
    );
  }
}
