// Animations of what comes out of the storage.

import { delay, type Node, vec2 } from '@quorvane/stage';
import {
  type CellRecord,
  EmitAutoComponent,
  type Entity,
  type Grid,
  type State,
  type World,
} from '@quorvane/tesselix/engine';
import {
  ActionAnimation,
  type Animation,
  AnimationData,
  ChainAnimation,
  FunctionAnimation,
  GameActionBuilder,
  GroupAnimation,
} from '@quorvane/tesselix/view';
import { runAction } from '#scripts/common/runAction';
import type { PoolAction } from '../../entities/HMEntityPoolSystem';
import type { StorageViewComponent } from '../../panels/storage/StorageViewComponent';
import { showLanding } from '../items/effects';
import { ActionAnimationController } from '../toolkit/ActionAnimationController';
import { ActionUtils } from '../toolkit/ActionUtils';
import { gridOf, raisedOrder, restingScale } from '../toolkit/boardPlaces';
import { itemNode, motionOf } from '../toolkit/itemViews';
import { AudioEffectsHelper } from '../toolkit/sounds';
import { putDown, recover } from './hand';

/** Units a second. */
const SPEED = 2000;
/** Seconds after which the player can catch the flying item. */
const CATCH_DELAY = 0.15;

/** Makes an item fly out of the storage onto its cell. */
export class PopItemFromStorageAnimationBuilder extends GameActionBuilder {
  /** Tag of the flight; an arbitrary number. */
  static readonly ACTION_TAG = 1239;

  constructor(
    private readonly _storage: StorageViewComponent,
    private readonly _world: World,
  ) {
    super();
  }

  override build(state: State<Partial<CellRecord>> | null): AnimationData[][] {
    const { cell, entity } = state?.data ?? {};
    const grid = gridOf(this._world);
    const node = itemNode(entity);
    const place = itemNode(cell);
    if (!cell || !entity || !grid || !node || !place) return [[]];
    // An item that gives things by itself must not do so before it has landed.
    const isStoppable = !entity.hasEnabledComponent(EmitAutoComponent.KEY);
    const chain = new ChainAnimation([
      AudioEffectsHelper.create('popFromStorage'),
      new FunctionAnimation(() => this._leave(node, grid)),
      this._fly(entity, node, place, isStoppable),
      new FunctionAnimation(() => putDown(entity, grid, cell)),
    ]);
    const wait = motionOf(node, delay(CATCH_DELAY));
    // `true` ends the group with the shorter of the two, so that the board accepts input during the flight.
    return [[new AnimationData(entity, isStoppable ? new GroupAnimation([chain, wait], true) : chain)]];
  }

  private _leave(node: Node, grid: Grid): void {
    node.zIndex = raisedOrder(grid);
    this._storage.updateState();
  }

  private _fly(item: Entity, node: Node, place: Node, isStoppable: boolean): Animation {
    const button = this._storage.node.toWorld(vec2(0, 0));
    const from = place.parent?.toLocal(button) ?? button;
    const to = place.position;
    node.position = from;
    const flight = ActionUtils.spitOut(from, to, {
      duration: Math.hypot(to.x - from.x, to.y - from.y) / SPEED,
      normalScale: restingScale(node),
      uponLanding: () => showLanding(item),
    });
    if (!isStoppable) return new ActionAnimation(flight, node);
    const tag = PopItemFromStorageAnimationBuilder.ACTION_TAG;
    return ActionAnimationController.stoppableAction(node, flight, tag, () => recover(node));
  }
}

/** Runs the action of a stored thing that isn't a board item. */
export class PopItemFromStorageActionAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _storage: StorageViewComponent) {
    super();
  }

  override build(state: State<Partial<PoolAction>> | null): AnimationData[][] {
    const { action, options = {} } = state?.data ?? {};
    if (!action) return [[]];
    const chain = new ChainAnimation([
      AudioEffectsHelper.create('popFromStorage'),
      new FunctionAnimation(() => void this._storage.updateState()),
      new FunctionAnimation(() => void runAction(action, options)),
    ]);
    return [[new AnimationData(null, chain)]];
  }
}
