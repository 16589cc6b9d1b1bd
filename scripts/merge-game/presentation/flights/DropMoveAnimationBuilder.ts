import { ease, moveTo } from '@quorvane/stage';
import type { CellRecord, State, World } from '@quorvane/tesselix/engine';
import {
  ActionAnimation,
  AnimationData,
  ChainAnimation,
  FunctionAnimation,
  GameActionBuilder,
} from '@quorvane/tesselix/view';
import { gridOf } from '../toolkit/boardPlaces';
import { itemNode } from '../toolkit/itemViews';
import { lift, putDown } from './putDown';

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
    super({});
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
