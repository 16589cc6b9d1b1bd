import type { Cell, Entity, Grid } from '@quorvane/tesselix/engine';
import { type Animation, ChainAnimation, FunctionAnimation } from '@quorvane/tesselix/view';
import { showLanding } from '../items/playEffect';
import { ActionAnimationController } from '../toolkit/ActionAnimationController';
import { ActionUtils, type SpitOutOptions } from '../toolkit/ActionUtils';
import { raisedOrder, restingScale } from '../toolkit/boardPlaces';
import { itemNode } from '../toolkit/itemViews';
import { putDown, recover } from './putDown';

export interface Launch {
  grid: Grid;
  item: Entity;
  /** Out of which it comes. */
  emitter: Entity;
  cell: Cell;
  options: SpitOutOptions;
  /** By which the flight can be stopped. */
  tag: number;
}

/** Above the emitter's middle. */
const RISE = 40;
const SEED = 0.3;

/** An item jumps out of another one onto its cell. Until the steps play it is out of sight. */
export function spitOutItem({ grid, item, emitter, cell, options, tag }: Launch): Animation[] {
  const [node, source, place] = [item, emitter, cell].map(itemNode);
  if (!node || !source || !place) return [];
  const from = source.position;
  const flight = ActionUtils.spitOutAdaptive(from, place.position, {
    ...options,
    normalScale: restingScale(node),
    uponLanding: () => showLanding(item),
  });
  node.zIndex = raisedOrder(grid);
  node.scale = SEED * node.scale;
  node.opacity = 0;
  const begin = (): void => {
    // A quick finger means the generator below.
    node.pauseInput();
    place.pauseInput();
    node.position = { x: from.x, y: from.y + RISE };
  };
  const end = (): void => {
    putDown(item, grid, cell);
    node.resumeInput();
    place.resumeInput();
  };
  return [
    new FunctionAnimation(begin),
    new ChainAnimation([
      ActionAnimationController.stoppableAction(node, flight, tag, () => recover(node)),
      new FunctionAnimation(end),
    ]),
  ];
}
