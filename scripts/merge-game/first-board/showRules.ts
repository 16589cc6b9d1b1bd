/*
 * Ties the states that the engine sets to what the player sees and hears. One pipeline makes nodes
 * for entities, the other answers moves, merges, orders, sales and hints. Most answers run through
 * AtOnce, which acts on the spot and returns no animation; only the two merge builders supply
 * animations of their own. When the game actions end, the order signs, the selection and the
 * storage are brought up to date together.
 */
import * as engine from '@quorvane/tesselix/engine';
import {
  type AnimationData,
  type EntityRenderer,
  GameActionBuilder,
  type GameActionEntry,
  GameActionSystem,
  GridRenderer,
  type GridViewComponent,
  MergeAnimationBuilder,
  MergeSpawnAnimationBuilder,
  Renderer,
  viewNodeOf,
} from '@quorvane/tesselix/view';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { playSound } from './art';
import type { Counters } from './Counters';
import { showCharge } from './decorators';
import type { FirstBoard } from './FirstBoard';
import type { Flights } from './Flights';
import { shake } from './moves';
import type { OrderList } from './OrderList';
import { appear, celebrate, markWanted, pointOut, settle, worldPointOf } from './reactions';
import type { Selection } from './Selection';
import type { Storage } from './Storage';

/**
 * Loaded tiles and newcomers are both drawn with this one grid and renderer, so an item looks the
 * same whichever way it arrives.
 */
export interface BoardViews {
  grid: GridViewComponent;
  renderer: EntityRenderer;
  selection: Selection;
  storage: Storage;
  orders: OrderList;
  counters: Counters;
  flights: Flights;
}

/** Shows something at once. Nothing waits for it, so that the board always listens to the finger. */
class AtOnce<Data> extends GameActionBuilder {
  constructor(private readonly _show: (data: Data) => void) {
    super({});
  }

  /**
   * The effect happens while building, and only if the state is set. The empty result leaves the
   * pipeline nothing to play.
   */
  override build(state: engine.State<Data> | null): AnimationData[][] {
    if (state) this._show(state.data);
    return [];
  }
}

/**
 * Gives entities made during play their nodes. Reactions such as appear take the node of a new
 * entity for granted, so this has to come before them.
 */
class Newcomers extends Renderer {
  constructor(private readonly _views: BoardViews) {
    super();
  }

  override render({ data }: engine.State<engine.EntityRecord[]>): void {
    for (const { entity } of data) this._views.grid.renderEntity(entity, this._views.renderer);
  }
}

const show = <Data>(state: engine.StateKey<Data>, act: (data: Data) => void): GameActionEntry => ({
  state,
  builder: new AtOnce(act),
});

/**
 * For states that hold a list: each entry is shown in turn, and an empty list shows nothing. Since
 * act goes straight to forEach, it also receives the index, so it should take one parameter only.
 */
const showEach = <Entry>(state: engine.StateKey<Entry[]>, act: (entry: Entry) => void): GameActionEntry =>
  show(state, (entries) => entries.forEach(act));

/** Lets the board be seen, and everything that its rules do. */
export function showRules(board: FirstBoard, views: BoardViews): void {
  const { orders, counters, flights, selection, storage } = views;
  const { DragSystem, LockSystem, MergeSystem, TaskSystem } = engine;
  board.render.setRenderPipeline({
    'load.tiles': new GridRenderer(views.grid, views.renderer),
    [engine.EntitySystem.STATE_CREATE_ENTITY]: new Newcomers(views),
  });
  // Orders receive item types and world points instead of entities, so they need no item nodes.
  // For a merge, celebrate is listed before the two builders: it halts the merged items, so that
  // an earlier glide or nudge does not pull against the merge animation.
  board.gameActions.setPipeline([
    [
      show(TaskSystem.STATE_COMPLETE_TASK, ({ task, entities }) =>
        orders.complete(
          task,
          entities.map((entity) => ({ type: entity.type, from: worldPointOf(entity) })),
        ),
      ),
      showEach(TaskSystem.STATE_CREATE_TASKS, (task) => orders.add(task)),
      show(TaskSystem.STATE_UPDATE_TASKS, ({ tasks }) => orders.update(tasks)),
      show(DragSystem.STATE_MOVE, (moved) => settle(moved, 0.2)),
      show(DragSystem.STATE_DROP, (dropped) => settle(dropped, 0.1)),
      showEach(LockSystem.STATE_LOCK, ({ entity }) => showCharge(entity)),
      showEach(LockSystem.STATE_UNLOCK, ({ entity }) => showCharge(entity)),
      show(engine.EntityPoolSystem.STATE_POP_ENTITY, (given) => storage.give(given)),
      show(engine.RemoveOnMergeNeighborSystem.STATE_REMOVE_ON_MERGE_NEIGHBOR, () => playSound('openPack')),
      show(engine.ReduceResourceSystem.STATE_REDUCE_RESOURCE, ([{ resource }]) =>
        counters.update(resource.type),
      ),
      show(engine.SaleSystem.STATE_SALE, ({ cell, sale }) => {
        playSound('entitySold');
        // The payment starts from the cell, so the sold item needs no node any more. A level 3
        // item brings 3 money.
        flights.pay(sale.resource, sale.cost, viewNodeOf(cell)!);
      }),
      show(engine.SaleSystem.STATE_UNDO_SALE, ({ cell, entity }) => {
        // The item is put straight back on its cell, without a glide. Goods are sold for money
        // alone, so that is the counter to refresh.
        viewNodeOf(entity)!.position = viewNodeOf(cell)!.position;
        counters.update(resourcesEnum.money);
      }),
    ],
    [
      show(MergeSystem.STATE_MERGE, celebrate),
      {
        state: MergeSystem.STATE_MERGE,
        builder: new MergeSpawnAnimationBuilder({ duration: 0.05, async: true }),
      },
      { state: MergeSystem.STATE_MERGE, builder: new MergeAnimationBuilder({ async: true }) },
      showEach(engine.EmitSystem.STATE_EMIT, appear),
      showEach(engine.EmitSystem.STATE_VALIDATE_ERROR, ({ data }) => {
        // The item to shake is taken from the tap state; without a tap nothing shakes. If the
        // error names a resource by its id, that counter is updated too.
        const tapped = board.world.getState(engine.TapSystem.STATE_TAP);
        if (tapped) refuse(tapped.data);
        if (typeof data?.['resource'] === 'number') counters.update(data['resource']);
      }),
      show(engine.TapSystem.STATE_TAP, (tapped) => {
        // Both kinds of lock in items.ts list emitOnTap among what they hold back, so a locked
        // item gets its answer from the tap itself.
        if (tapped.entity.hasEnabledComponent(engine.LockComponent.KEY)) refuse(tapped);
      }),
    ],
    [
      show(engine.MergeHelpSystem.STATE_HELP, ({ key, help }) => {
        // Any key but order is taken for a pair of items that would merge. Another kind of hint
        // needs a branch of its own before this cast.
        if (key === 'order') orders.remind();
        else pointOut(help as engine.SimilarMergeHelp);
      }),
    ],
  ]);
  // The whole grid is marked afresh, so no single rule has to keep the signs right. Presents that
  // came with a new level reach the badge here as well.
  board.gameActions.events.on(GameActionSystem.EVENT_END, () => {
    markWanted(board.grid, board.orders);
    selection.update();
    storage.update();
  });
}

/** What cannot give anything says so, and whatever is missing shows itself. */
function refuse({ cell, entity }: engine.CellRecord): void {
  // The cell's position serves as home, not the item's own, so an item tapped in the middle of a
  // nudge still comes to rest on its cell.
  shake(viewNodeOf(entity)!, viewNodeOf(cell)!.position);
}
