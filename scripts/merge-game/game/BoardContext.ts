import { Random } from '@quorvane/corebits';
import * as engine from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import { DragInputStatusDragHandler } from '../drag/DragInputStatusDragHandler';
import { ByConfigEntityFinder } from '../entities/ByConfigEntityFinder';
import { HMEntityFactory } from '../entities/HMEntityFactory';
import { UserStorageResourceAdapter } from '../save/UserStorageResourceAdapter';
import { UserStorageSyncAdapter } from '../save/UserStorageSyncAdapter';
import type { MergeGameOptions } from './MergeGameOptions';

/** What the systems of one board share. */
export class BoardContext {
  readonly world: engine.World;
  readonly componentFactory: engine.ComponentFactory;
  readonly entityFactory: HMEntityFactory;
  readonly entityFinder = new ByConfigEntityFinder();
  readonly dragStatus: DragInputStatusDragHandler;
  /** Puts items into a free cell next to their generator. */
  readonly neighborCell = new engine.NeighborEmptyCellEmitTargetStrategy(
    engine.NeighborRetriever.DIRECTION_8,
  );
  readonly lockFactory: engine.EntityLockFactory;
  readonly syncAdapter: UserStorageSyncAdapter;
  private readonly _systems = new Map<engine.SystemKey, engine.System>();

  constructor(readonly options: MergeGameOptions) {
    const { componentClassRegister, entityClassRegister, entities, componentTemplates } = options.config;
    this.componentFactory = new engine.ComponentFactory(componentClassRegister);
    this.entityFactory = new HMEntityFactory(
      this.componentFactory,
      entityClassRegister,
      entities,
      componentTemplates,
      () => service('metaHelper').generateId(),
    );
    this.world = this.entityFactory.create('world') as engine.World;
    this.dragStatus = new DragInputStatusDragHandler(this.world);
    this.lockFactory = new engine.EntityLockFactory({
      lockByTimer: new engine.TimerLockCreator(this.world.clock),
      lockByEntity: new engine.ByEntityLockCreator(),
      lockByChargeSpend: new engine.ChargeSpendLockCreator(),
    });
    const isKnown = (type: string): boolean => Object.hasOwn(entities, type);
    this.syncAdapter = new UserStorageSyncAdapter(options.config.state, isKnown);
  }

  get systems(): ReadonlyMap<engine.SystemKey, engine.System> {
    return this._systems;
  }

  add(key: engine.SystemKey, system: engine.System): void {
    this._systems.set(key, system);
  }

  /** Returns a system that has already been added. Systems that others need are added first. */
  get<Type extends engine.System>(key: engine.SystemKey<Type>): Type {
    const system = this._systems.get(key);
    if (!system) throw new Error(`The board has no system ${String(key)} yet`);
    return system as Type;
  }

  createRandom(): Random {
    return new Random(this.options.config.randomSeed);
  }

  /**
   * The player's resources. `source` identifies the changes in the statistics, so its spelling matters. The
   * ending "OnMerge" means that they happen on the merge board, not by a merge.
   */
  resources(source: string): UserStorageResourceAdapter {
    return new UserStorageResourceAdapter({ attributes: { source } });
  }
}
