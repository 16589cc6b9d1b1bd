import { Component, component, make, node } from '@quorvane/stage';
import {
  type DragRecord,
  type Entity,
  MergeSystem,
  RenderComponent,
  SimpleMergeStrategy,
  UnlockByFuelSystem,
} from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { EntityViewComponent } from '@quorvane/tesselix/view';
import { beforeAll, expect, test } from 'vitest';
import { MergeBoosterSystem } from '../boosters/MergeBoosterSystem';
import { openPlayer } from '../player.fixture';
import { UnlockByEntityWithoutLockSystem } from '../unlock/UnlockByEntityWithoutLockSystem';
import { AnimatedMergeDragHandler } from './AnimatedMergeDragHandler';
import { DragInputStatusDragHandler } from './DragInputStatusDragHandler';

/** Stands in for the component that draws an item's glow. */
@component('GlowMergeHintAnimComponent')
class Glow extends Component {
  intensity = Number.NaN;

  setIntensity(intensity: number): void {
    this.intensity = intensity;
  }
}

beforeAll(async () => {
  await openPlayer();
});

/** Shows the item in this column, each being 100 wide, and returns its glow. */
const show = (entity: Entity, col: number): Glow => {
  const glow = make(Glow, {});
  const decorator = node({ components: [glow] });
  const view = make(EntityViewComponent, {});
  const render = new RenderComponent();
  render.node = node({ x: 100 * col, components: [view] });
  view.addDecorator('mergeHintGlowAnim', decorator);
  entity.addComponent(RenderComponent.KEY, render);
  return glow;
};

test('items that can merge with the dragged one glow as it comes near, until the drag ends', () => {
  const cup = { components: { merge: { entityType: 'pot' } } };
  const board = boardFrom('cup cup box cup', { entities: { cup, box: {}, pot: {} } });
  const { world, entitySystem, grid } = board;
  const handler = new AnimatedMergeDragHandler(
    world,
    new MergeSystem(world, entitySystem, new SimpleMergeStrategy()),
    new UnlockByEntityWithoutLockSystem(world),
    new UnlockByFuelSystem(world),
    new MergeBoosterSystem(world),
  );
  const glows = [0, 1, 2, 3].map((col) => show(board.at(0, col), col));
  const entity = board.at(0, 0);
  const record: DragRecord = { grid, entity, startCell: board.cell(0, 0), cell: board.cell(0, 0) };
  const dragTo = (x: number, col: number) => {
    (entity.getComponent(RenderComponent.KEY)!.node as unknown as { x: number }).x = x;
    handler.onDrag({ ...record, cell: board.cell(0, col) });
    return glows.map(({ intensity }) => intensity);
  };
  const [neverSet, off] = [Number.NaN, 0];
  // The glow begins at a distance of 120 and is full at 50, so it is half at 85.
  expect(dragTo(15, 0)).toEqual([neverSet, 0.5, neverSet, neverSet]);
  expect(dragTo(60, 1)).toEqual([neverSet, 1, neverSet, neverSet]);
  expect(dragTo(250, 2)).toEqual([neverSet, off, neverSet, 1]);
  expect(handler.onDrop({ ...record, cell: board.cell(0, 3) })).toBe(true);
  expect(glows.map(({ intensity }) => intensity)).toEqual([neverSet, off, neverSet, off]);
  expect(world.getState(MergeSystem.STATE_DO_MERGE)?.data.entityB).toBe(board.at(0, 3));
  // An item that goes into the inventory isn't dropped.
  dragTo(60, 1);
  handler.onDragLeave();
  expect(glows.map(({ intensity }) => intensity)).toEqual([neverSet, off, neverSet, off]);
});

test('a dragged item keeps its distance to the finger', () => {
  const board = boardFrom('cup');
  const handler = new DragInputStatusDragHandler(board.world);
  // The item's view is at x = 200, y = 0.
  show(board.at(0, 0), 2);
  const cell = board.cell(0, 0);
  const record = { grid: board.grid, entity: board.at(0, 0), startCell: cell, cell };
  handler.onDragEnter({ ...record, position: { x: 210, y: -5 } });
  const move: DragRecord = { ...record, position: { x: 300, y: 50 } };
  handler.onDrag(move);
  expect([move.position, handler.isInDrag()]).toEqual([{ x: 290, y: 55 }, true]);
  expect(board.world.getState(DragInputStatusDragHandler.STATE_DRAG)?.data).toBe(move);
  expect([handler.onDrop(), handler.isInDrag()]).toEqual([false, false]);
});
