// Animations of a merge.

import { jumpBy, run, runningAction } from '@quorvane/stage';
import {
  type Cell,
  DragComponent,
  type Grid,
  type MergeRecord,
  type State,
  TagComponent,
} from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, MergeAnimationBuilder } from '@quorvane/tesselix/view';
import { playEffect } from '../items/effects';
import { ActionAnimationController } from '../toolkit/ActionAnimationController';
import { restingScale } from '../toolkit/boardPlaces';
import { itemNode, pictureNode } from '../toolkit/itemViews';
import { putDown } from './hand';

/** Animations of the glow for new items from level 2, 6 and 10. */
const GLOWS = ['default', 'merge', 'star'];

/** Moves the merged items together, and makes the new one glow. */
export class MergeWithGlowAnimationBuilder extends MergeAnimationBuilder {
  override build(state: State<Partial<MergeRecord>> | null): AnimationData[][] {
    const { grid, cell, entity, mergedEntities = [] } = state?.data ?? {};
    // One of them may still be on its way out of a generator.
    for (const merged of mergedEntities) {
      itemNode(merged)?.getComponent(ActionAnimationController)?.stopActions();
    }
    const flights = super.build(state);
    if (!entity) return flights;
    const level = Number(entity.getComponent(TagComponent.KEY)?.value) || 0;
    const glow = GLOWS[Math.min(Math.floor((level - 2) / 4), GLOWS.length - 1)];
    const celebrate = async (): Promise<void> => {
      if (grid && cell) hopBeside(grid, cell);
      await playEffect(entity, 'mergeGlowAnim', glow);
      // `MergeSpawnAnimationBuilder` has raised it a little.
      if (grid && cell?.entities.includes(entity)) putDown(entity, grid, cell);
    };
    return [...flights, [new AnimationData(null, new FunctionAnimation(celebrate))]];
  }
}

const HOP = 'hop';
const HOP_HEIGHT = 8;
const HOP_SECONDS = 0.12;

const NEIGHBOR_OFFSETS = [
  [-1, 0],
  [1, 0],
  [0, -1],
  [0, 1],
] as const;

/** Makes the movable items beside the cell hop. Only their pictures move, so they can still be dragged. */
function hopBeside(grid: Grid, { row, col }: Cell): void {
  for (const [down, right] of NEIGHBOR_OFFSETS) {
    const item = grid.cells[row + down]?.[col + right]?.getEntity();
    const [node, picture] = [itemNode(item), pictureNode(item)];
    if (!node || !picture || !item?.hasEnabledComponent(DragComponent.KEY)) continue;
    if (runningAction(picture, HOP)) continue;
    void run(picture, jumpBy(HOP_SECONDS, { x: 0, y: 0 }, HOP_HEIGHT / restingScale(node), 1), HOP);
  }
}
