/*
 * Puts the rules of the board together from the engine's systems and runs them. A world entity
 * holds the shared state: the grid, the tasks and the states by which systems tell each other what
 * happened. An input, a due timer or a waiting present changes that world, and then run sends it
 * once through the whole pipeline, from the rules to saving, drawing and cleaning up. The board
 * has to be loaded before it is played, as load brings in the tiles and the tasks and makes the
 * first run.
 */
import { Random } from '@quorvane/corebits';
import * as engine from '@quorvane/tesselix/engine';
import { AnimationComponent, GameActionSystem, RenderSystem } from '@quorvane/tesselix/view';
import type { SavedBoard } from './BoardSave';
import { entities, locks, templates } from './items';
import { OrderBook } from './orders';
import { startBoard } from './startBoard';
import type { Wallet } from './Wallet';

const { Input, SystemKeys } = engine;
/** Seconds without a touch after which the board gives a hint, and gives it again. */
const IDLE = 5;
const TILES: engine.ComponentKey<engine.GridComponent> = engine.ComponentKeys.tiles;
/**
 * Shared by the system that emits on a tap and the one that restores charges, so both go by the
 * same limits.
 */
const EMIT_LIMITS = ['lockOnChargeSpend'];

/** What is made of a word in the items' table. */
const COMPONENTS: readonly (engine.ComponentClass & { readonly KEY: string })[] = [
  AnimationComponent,
  engine.ChargeComponent,
  engine.DragComponent,
  engine.EmitOnRemoveComponent,
  engine.EmitOnTapComponent,
  engine.InactiveTimerComponent,
  engine.InputComponent,
  engine.InputQueueComponent,
  engine.LockComponent,
  engine.LockOnChargeSpendComponent,
  engine.MergeComponent,
  engine.MoveOnDropComponent,
  engine.ReduceResourceByTriggerOnEmitComponent,
  engine.RemoveOnMergeNeighborComponent,
  engine.RenderComponent,
  engine.SaleComponent,
  engine.SaleOrderComponent,
  engine.StateComponent,
  engine.TagComponent,
  engine.TapComponent,
  engine.TaskCollectionComponent,
  engine.TaskPartComponent,
  engine.TimerComponent,
  engine.UnlockByChargePartRestoreComponent,
];

class PayOrder extends engine.TaskRewardAdapter {
  constructor(private readonly _wallet: Wallet) {
    super();
  }

  /**
   * Resource and amount are turned into numbers, because the wallet finds its amounts by numeric
   * type.
   */
  override applyReward({ resource, amount }: engine.TaskReward): void {
    this._wallet.add(Number(resource), Number(amount));
  }
}

class Presents extends engine.EntityPool {
  constructor(private readonly _wallet: Wallet) {
    super();
  }

  /**
   * Taking a present removes it from the wallet's own queue, the oldest first. An empty queue
   * gives null, which tells the pool that there is nothing to place.
   */
  override pop(): engine.PooledEntity | null {
    const type = this._wallet.presents.shift();
    return type ? { type } : null;
  }
}

/** A small board with all that makes a merge game: to be played, until the game has its own. */
export class FirstBoard {
  readonly world: engine.World;
  readonly wallet: Wallet;
  readonly merge: engine.MergeSystem;
  readonly render: RenderSystem;
  readonly gameActions: GameActionSystem;
  readonly entitySystem: engine.EntitySystem;
  /**
   * Used in two places: input feeds it directly, and the queue system in the pipeline holds the
   * same one.
   */
  private readonly _input: engine.InputSystem;
  private readonly _pipeline: engine.PipelineSystem;
  /**
   * Not part of the pipeline; only tick moves these timers on.
   */
  private readonly _timers: engine.TimerSystem;
  /**
   * Counted by tick and also a step of the pipeline, so both must use this one object.
   */
  private readonly _inactive: engine.InactiveTimerSystem;

  /**
   * Without a sync adapter the board is given none to save with, which suits a board that needn't
   * be kept.
   */
  constructor(wallet: Wallet, syncAdapter: engine.SyncAdapter | null = null) {
    const random = new Random();
    // Components are looked up by their KEY, the word used for them in the items' table. The grid
    // is added apart from these, under the word tiles.
    const classes = Object.fromEntries(COMPONENTS.map((each) => [each.KEY, each]));
    const factory = new engine.EntityFactory(
      new engine.ComponentFactory({ ...classes, tiles: engine.GridComponent }),
      engine.EntityClassRegister,
      entities,
      templates,
      () => random.uid(20),
    );
    // The world is itself an entity from the factory. The systems below take it in their
    // constructors, so it has to come first.
    const world = factory.create('world') as engine.World;
    this.world = world;
    this.wallet = wallet;
    this.entitySystem = new engine.EntitySystem({ world, factory, random });
    this.merge = new engine.MergeSystem(world, this.entitySystem, new engine.SimpleMergeStrategy());
    this.render = new RenderSystem(world);
    this.gameActions = new GameActionSystem(world);
    this._timers = new engine.TimerSystem(world);
    // Naming the input state as a reset makes a touch begin the wait anew, so hints come only
    // after a quiet spell.
    this._inactive = new engine.InactiveTimerSystem({
      world,
      strategies: [new engine.InactiveEveryTimerStrategy({ world, inactiveEverySeconds: IDLE })],
      resetStates: [engine.InputSystem.STATE],
    });
    this._input = new engine.InputSystem(world, [
      new engine.TapInputHandler({ strict: false, handleInput: false }),
      new engine.SaleInputHandler(),
      new engine.TaskInputHandler(),
      new engine.InputHandler(),
    ]);
    // Built last, since _assemble puts the fields set above into the list: the merge system, the
    // input, the idle timer and both view systems.
    this._pipeline = new engine.PipelineSystem({ pipeline: this._assemble(syncAdapter), world });
  }

  get grid(): engine.Grid {
    return this.world.getComponent(TILES)!.grid;
  }

  /**
   * load puts a new collection into the world, so it is looked up on each call and not kept in a
   * field.
   */
  get orders(): readonly engine.Task[] {
    return this.world.getComponent(engine.TaskCollectionComponent.KEY)!.availableTasks;
  }

  /** Brings a board back, or begins a new one, and shows it. */
  load(saved: SavedBoard | null): void {
    const { world, entitySystem } = this;
    // The fixed rules come after the spread and so win over saved values of the same name. A new
    // board spreads undefined, which adds nothing.
    const options = { ...saved?.tasks, limit: 3, loop: true, maxGroup: 1 };
    world.addComponent(engine.TaskCollectionComponent.KEY, new engine.TaskCollectionComponent(options));
    const tiles = new engine.GridDataLoader({ world, entitySystem });
    const loader = new engine.LoadSystem(world, [{ key: 'tiles', loader: tiles }]);
    // A saved board and a new one take the same way in, so the start layout must have the form of
    // a saved grid.
    loader.load({ tiles: saved?.tiles ?? startBoard() });
    // Without this run the loaded tiles would wait for the first touch before passing through the
    // pipeline.
    this.run();
  }

  run(): void {
    this._pipeline.process();
  }

  /** Forced, it is heard while something plays that the player is to wait for. */
  input(type: engine.InputType, data: engine.InputData = {}, force = false): void {
    // An input that isn't taken starts no run. While something plays that the player must wait
    // for, an unforced one is turned away.
    if (this._input.process(new Input({ type, data }), force)) this.run();
  }

  /** Puts the next present on the board, if there is room. */
  unpack(): void {
    // This state is only a request. The pool system answers it in the run below; if the grid is
    // full, the present stays in the wallet's queue.
    this.world.setState(engine.EntityPoolSystem.STATE_DO_POP_ENTITY, { grid: TILES });
    this.run();
  }

  /** Once a second. */
  tick(): void {
    // Energy depends on time alone, so it is refilled whether or not a run follows.
    this.wallet.refill();
    // Both count, so neither may be left out.
    const due = [this._timers.tick(), this._inactive.tick()];
    // A second in which no timer is due costs no pass through the pipeline.
    if (due.includes(true)) this.run();
  }

  private _assemble(syncAdapter: engine.SyncAdapter | null): engine.PipelineProcessSystem[] {
    const { world, wallet, merge, entitySystem } = this;
    // One object that stands in the list twice: after merging and its effects on neighbours, and
    // again once emitting has spent charges. Locks from both halves are thus dealt with in the
    // same pass.
    const lock = new engine.LockSystem(world, locks);
    const strategies = { emptyCell: new engine.EmptyCellEmitTargetStrategy() };
    const lockFactory = new engine.EntityLockFactory({
      lockByChargeSpend: new engine.ChargeSpendLockCreator(),
    });
    // A tap on a generator has to pass both validators, one for the wallet and one for the charge.
    // With enough charge but no energy it gives nothing.
    const emitOnTap = {
      producers: [new engine.OnTapEmitProducer()],
      strategies,
      validators: [new engine.ResourceByTriggerEmitValidator(wallet), new engine.ChargeEmitValidator()],
      limits: EMIT_LIMITS,
    };
    // The changes that ask for a save. A tap that only selects isn't among them, and a single move
    // may set several, which BoardSave then gathers into one write.
    const syncStates = [
      SystemKeys.DragSystem.STATE_DROP,
      SystemKeys.EntitySystem.STATE_CREATE_ENTITY,
      SystemKeys.RemoveSystem.STATE,
      SystemKeys.DestroySystem.STATE_DESTROY,
      SystemKeys.LockSystem.STATE_LOCK,
      SystemKeys.ChargeRestoreSystem.STATE_CHARGE_PART_RESTORED,
      SystemKeys.TaskSystem.STATE_COMPLETE_TASK,
    ];
    // The order is part of the rules, as a system can answer in the same pass only to what ran
    // before it. Input comes first, then merging, emitting, charges and payment. Saving follows
    // the rules, so it sees their results, and hints follow saving. Drawing comes before
    // destroying, while removed entities can still be looked at. Cleaning is last, because it
    // clears the states the others read.
    return [
      new engine.InputQueueSystem(world, this._input),
      new engine.EntityPoolSystem(world, entitySystem, new Presents(wallet)),
      new engine.TapSystem(world),
      new engine.DragSystem(world, [new engine.MergeDragHandler(world, merge)]),
      merge,
      new engine.RemoveOnMergeNeighborSystem(world),
      lock,
      new engine.ChargeRestoreOnTimerExpiredSystem(world, EMIT_LIMITS),
      new engine.UnlockByChargePartRestoreSystem(world, locks),
      new engine.EmitSystem(world, entitySystem, emitOnTap),
      new engine.EmitOnRemoveSystem(world, entitySystem, { strategies }),
      new engine.ChargeSystem(world, [
        new engine.SpendChargePartOnEmiteChargeHandler(['emitOnTap']),
        new engine.ValidateErrorChargeHandler(),
      ]),
      new engine.ReduceResourceByTriggerSystem(world, wallet),
      lock,
      new engine.LockOnChargeSpendSystem(world, lockFactory, locks),
      new engine.SaleSystem(world, entitySystem, wallet),
      new engine.TaskSystem(world, {
        taskRegistry: new OrderBook(),
        rewardAdapters: { resource: new PayOrder(wallet) },
      }),
      new engine.SyncStateSystem(world, { syncAdapter, syncStates }),
      this._inactive,
      new engine.MergeHelpSystem({
        world,
        strategies: {
          order: new engine.InactiveEveryMergeHelpStrategy({
            world,
            inactiveEverySeconds: IDLE,
            mergeHelpStrategy: new engine.CompleteTaskMergeHelpStrategy({ world }),
          }),
          merge: new engine.InactiveEveryMergeHelpStrategy({
            world,
            inactiveEverySeconds: IDLE,
            mergeHelpStrategy: new engine.SimilarMergeHelpStrategy({ world, mergeSystem: merge }),
          }),
        },
      }),
      this.render,
      this.gameActions,
      new engine.DestroySystem(world),
      new engine.CleanStateSystem(world),
    ];
  }
}
