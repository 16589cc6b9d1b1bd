import * as engine from '@quorvane/tesselix/engine';
import { boardFrom, MemoryResources, type TestBoard } from '@quorvane/tesselix/engine/testing';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { CustomMergeStrategy } from '../merging/CustomMergeStrategy';
import { MergeGameConfig } from './MergeGameConfig';
import type { StartBoard } from './startBoard';

/** Components that limit how many items a generator gives. */
const LIMITS = ['removeOnEmit', 'lockOnChargeSpend'];
/** Components by which a generator gives items and spends its charge. */
const GIVERS = ['emitOnTap', 'emitAuto'];

export type BoardConfig = Pick<typeof MergeGameConfig, 'entities'> & { state?: StartBoard };

/** The systems that make the configured items work, in the same order as in the game. */
function rules({ world, entitySystem }: TestBoard, purse: MemoryResources): engine.PipelineProcessSystem[] {
  const { locks } = MergeGameConfig;
  const merging = new engine.MergeSystem(world, entitySystem, new CustomMergeStrategy());
  const unlockByEntitySystem = new engine.UnlockByEntitySystem(world, locks);
  const fuel = new engine.UnlockByFuelSystem(world, locks);
  const lockFactory = new engine.EntityLockFactory({
    lockByTimer: new engine.TimerLockCreator(world.clock),
    lockByEntity: new engine.ByEntityLockCreator(),
    lockByChargeSpend: new engine.ChargeSpendLockCreator(),
  });
  const strategies = {
    emptyCell: new engine.EmptyCellEmitTargetStrategy(),
    neighborEmptyCell: new engine.NeighborEmptyCellEmitTargetStrategy(engine.NeighborRetriever.DIRECTION_8),
  };
  return [
    new engine.UnlockByTimerSystem(world, locks),
    new engine.UnlockByResourceSystem(world, purse, locks),
    new engine.TapSystem(world),
    new engine.OnTapCollectMultipleResourcesSystem(world, purse),
    new engine.DragSystem(world, [
      new engine.MergeDragHandler(world, merging),
      new engine.UnlockByEntityDragHandler(world, unlockByEntitySystem),
      new engine.UnlockByFuelDragHandler({ world, unlockByFuelSystem: fuel }),
    ]),
    unlockByEntitySystem,
    merging,
    new engine.EmitOnMergeSystem(world, entitySystem, { strategies }),
    new engine.RemoveOnMergeNeighborSystem(world),
    new engine.ActivationEntitySystem(world),
    new engine.LockOnActivateSystem(world, lockFactory, locks),
    new engine.LockSystem(world, locks),
    fuel,
    new engine.ChargeRestoreOnTimerExpiredSystem(world, ['lockOnChargeSpend']),
    new engine.UnlockByChargePartRestoreSystem(world, locks),
    new engine.EmitSystem(world, entitySystem, {
      producers: [new engine.OnTapEmitProducer()],
      strategies,
      validators: [new engine.ChargeEmitValidator()],
      limits: LIMITS,
    }),
    new engine.EmitAutoSystem(world, entitySystem, [engine.DragSystem.STATE_DROP], {
      strategies,
      validators: [new engine.ChargeEmitValidator()],
      limits: LIMITS,
    }),
    new engine.RemoveByTimerExpiredSystem(world),
    new engine.RemoveOnUnlockSystem(world),
    new engine.RemoveOnActivateSystem(world),
    new engine.RemoveOnEmitSystem(world),
    new engine.EmitOnRemoveSystem(world, entitySystem, { strategies }),
    new engine.ChargeSystem(world, [new engine.SpendChargePartOnEmiteChargeHandler(GIVERS)]),
    new engine.ReduceResourceByTriggerSystem(world, purse),
    new engine.OnEmitUpdateEntityProbabilitySystem(world),
    // Runs twice, to handle what has come up since its first turn.
    new engine.LockSystem(world, locks),
    new engine.LockOnChargeSpendSystem(world, lockFactory, locks),
  ];
}

export interface PlayedBoard {
  board: TestBoard;
  purse: MemoryResources;
  /** Taps the item on the first cell. Then removes the items from all others, and returns their types. */
  tapFirst(): string[];
  /** Advances the clock, then updates the timers once. */
  wait(ms: number): void;
}

/** Creates a board from text, with the game's own items. */
export function play(text: string, config: BoardConfig = MergeGameConfig): PlayedBoard {
  const purse = new MemoryResources({ [resourcesEnum.energy]: 10_000, [resourcesEnum.crystal]: 10_000 });
  const board = boardFrom(text, {
    entities: config.entities,
    templates: MergeGameConfig.componentTemplates,
    components: MergeGameConfig.componentClassRegister,
    handlers: () => [
      new engine.TapInputHandler({ strict: false, handleInput: false }),
      new engine.ActivationInputHandler(),
      new engine.InputHandler(),
    ],
    rules: (made) => rules(made, purse),
  });
  const timers = new engine.TimerSystem(board.world);
  const wait = (ms: number): void => {
    board.clock.advance(ms);
    timers.tick();
    board.run();
  };
  const tapFirst = (): string[] => {
    board.touch(0, 0);
    const [, ...others] = board.grid.cells.flat();
    return others.flatMap((cell) => cell.clean()).map(({ type }) => type);
  };
  // Selects the first cell. From now on, every touch on it is a tap.
  board.touch(0, 0);
  return { board, purse, wait, tapFirst };
}

/** The start board of a configuration, as a new player finds it. */
export function playStart({ state, ...config }: BoardConfig & { state: StartBoard }): PlayedBoard {
  const { rows, cols } = state.tiles;
  const empty = Array.from({ length: rows }, () => Array(cols).fill('.').join(' ')).join('\n');
  const played = play(empty, config);
  const { world, entitySystem } = played.board;
  new engine.GridDataLoader({ world, entitySystem }).load(engine.ComponentKeys.tiles, state.tiles);
  world.resetState();
  played.board.run();
  return played;
}
