// Animations of items that are picked up, dragged and put down.

import { ease, moveBy, moveTo, type Node, run, stopAction, type Vec2 } from '@quorvane/stage';
import type { Cell, CellRecord, DragRecord, Entity, Grid, State, World } from '@quorvane/tesselix/engine';
import {
  ActionAnimation,
  AnimationData,
  ChainAnimation,
  FunctionAnimation,
  GameActionBuilder,
  SpriteEntityViewComponent,
} from '@quorvane/tesselix/view';
import { ActionAnimationController } from '../toolkit/ActionAnimationController';
import { gridOf, raisedOrder, restingOrder, restingScale } from '../toolkit/boardPlaces';
import { itemNode } from '../toolkit/itemViews';

/** Tag of motions that only draw attention; they end when the item is taken. */
export const HINT_MOVE = 'cancelMove';

/** How far a dragged item's picture moves up and its shadow down, and the seconds that this takes. */
const HOVER = { height: 16, shadow: -14, time: 0.09 };

/** Moves relatively, so that other motions of the picture can go on. */
function hover(node: Node, direction: 1 | -1): void {
  const rise = (part: Node | null | undefined, y: number) =>
    part && run(part, ease(moveBy(HOVER.time, { x: 0, y: direction * y }), 'sineOut'));
  void rise(node.getComponent(SpriteEntityViewComponent)?.getSprite()?.node, HOVER.height);
  void rise(node.child('shadow'), HOVER.shadow);
}

/**
 * Raises an item above all others while it is dragged (`isInHand`) or glides to its cell. Its hint motion
 * ends, because something else moves it from now on.
 */
export function lift(node: Node, grid: Grid, isInHand: boolean): void {
  stopAction(node, HINT_MOVE);
  const controller = ActionAnimationController.of(node);
  if (controller.isInHand !== isInHand) hover(node, isInHand ? 1 : -1);
  controller.isInHand = isInHand;
  node.zIndex = raisedOrder(grid);
}

/** Puts the item back among the others, unless the player holds it. */
export function putDown(item: Entity, grid: Grid, cell: Cell): void {
  const node = itemNode(item);
  if (!node || node.getComponent(ActionAnimationController)?.isInHand) return;
  node.zIndex = restingOrder(grid, cell);
}

/** Restores the look of an item whose flight was cut short. */
export function recover(node: Node): void {
  node.scale = restingScale(node);
  node.opacity = 255;
}

/** Moves a dragged item with the finger at once, without an animation. */
export class DragAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _world: World) {
    super();
  }

  override build(state: State<Partial<DragRecord>> | null): AnimationData[][] {
    const { entity, position } = state?.data ?? {};
    const node = itemNode(entity);
    const grid = gridOf(this._world);
    if (!node || !grid || !position) return [];
    lift(node, grid, true);
    node.position = position as Vec2;
    return [];
  }
}

export interface DropMoveOptions {
  /** Seconds. */
  duration?: number;
}

/** Lets an item glide to where it now belongs. */
export class DropMoveAnimationBuilder extends GameActionBuilder {
  private readonly _duration: number;

  constructor(
    private readonly _world: World,
    { duration = 0.1 }: DropMoveOptions = {},
  ) {
    super();
    this._duration = duration;
  }

  override build(state: State<Partial<CellRecord>> | null): AnimationData[][] {
    const { cell, entity } = state?.data ?? {};
    const grid = gridOf(this._world);
    const node = itemNode(entity);
    const place = itemNode(cell);
    if (!cell || !entity || !grid || !node || !place) return [[]];
    lift(node, grid, false);
    const glide = new ActionAnimation(ease(moveTo(this._duration, place.position), 'sineOut'), node);
    const chain = new ChainAnimation([glide, new FunctionAnimation(() => putDown(entity, grid, cell))]);
    return [[new AnimationData(entity, chain)]];
  }
}
