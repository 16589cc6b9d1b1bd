import { createStage, type TestStage } from '@quorvane/stage/testing';
import { DragSystem, MergeSystem } from '@quorvane/tesselix/engine';
import { MergeSpawnAnimationBuilder } from '@quorvane/tesselix/view';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { DragInputStatusDragHandler } from '../../drag/DragInputStatusDragHandler';
import { carry, SCALE, type ShownBoard, showBoard } from '../board.fixture';
import { AsyncAnimationBuilder } from '../wrappers/AsyncAnimationBuilder';
import { ConditionalAnimationBuilder } from '../wrappers/conditionalAnimations';
import { StopActionDecoratorActionBuilder } from '../wrappers/StopActionDecoratorActionBuilder';
import { MergeSoundDecoratorActionBuilder } from '../wrappers/withSound';
import { DragAnimationBuilder, DropMoveAnimationBuilder } from './hand';
import { MergeWithGlowAnimationBuilder } from './merge';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

const movable = { drag: {}, moveOnDrop: {} };
/** The tag is the item's level, which decides on the sound of a merge. */
const items = {
  cup: { ...movable, merge: { entityType: 'saucer' }, tag: { value: 3 } },
  saucer: { ...movable, tag: { value: 4 } },
  pot: movable,
  stone: {},
};

const openBoard = (text: string): ShownBoard =>
  showBoard(stage, text, {
    items,
    pipeline: ({ world }) => [
      [
        {
          state: DragInputStatusDragHandler.STATE_DRAG,
          builder: new StopActionDecoratorActionBuilder(new DragAnimationBuilder(world)),
        },
      ],
      [
        {
          state: DragSystem.STATE_DROP,
          builder: new ConditionalAnimationBuilder({
            world,
            builder: new StopActionDecoratorActionBuilder(new DropMoveAnimationBuilder(world)),
            blockingStates: [MergeSystem.STATE_MERGE],
          }),
        },
        {
          state: DragSystem.STATE_MOVE,
          builder: new StopActionDecoratorActionBuilder(
            new DropMoveAnimationBuilder(world, { duration: 0.2 }),
          ),
        },
      ],
      [
        {
          state: MergeSystem.STATE_MERGE,
          builder: new MergeSpawnAnimationBuilder({ duration: 0.05, async: true }),
        },
        {
          state: MergeSystem.STATE_MERGE,
          builder: new AsyncAnimationBuilder(
            new MergeSoundDecoratorActionBuilder(new MergeWithGlowAnimationBuilder()),
          ),
        },
      ],
    ],
  });

test('a dragged item follows the finger above all others, and rests among them after the drop', async () => {
  const shown = openBoard('cup . / pot .');
  const { board, nodeAt, placeOf, isOpen } = shown;
  const cup = nodeAt(0, 0);
  const others = shown.view.entities.children.filter((item) => item !== cup);
  const hand = carry(shown, board.cell(0, 0), board.cell(0, 1), board.cell(1, 1));
  expect(cup.position).toEqual(placeOf(1, 1).position);
  expect(others.every(({ zIndex }) => zIndex < cup.zIndex)).toBe(true);
  hand.drop();
  await stage.play(0.15);
  expect([board.text, isOpen(), cup.position]).toEqual(['. . / pot cup', true, placeOf(1, 1).position]);
  // Items at rest are ordered by their cells. The one in row 1, column 1 has 0.
  expect(cup.zIndex).toBe(0);
});

test('an item glides back after a refused drop, and an item that is pushed aside moves slowly', async () => {
  const shown = openBoard('cup pot stone');
  const { board, nodeAt, placeOf } = shown;
  const [cup, pot] = [nodeAt(0, 0), nodeAt(0, 1)];
  carry(shown, board.cell(0, 0), board.cell(0, 2)).drop();
  expect(board.text).toBe('cup pot stone');
  await stage.play(0.05);
  expect(cup.x).toBeGreaterThan(placeOf(0, 0).x);
  expect(cup.x).toBeLessThan(placeOf(0, 2).x);
  await stage.play(0.1);
  expect(cup.position).toEqual(placeOf(0, 0).position);

  carry(shown, board.cell(0, 0), board.cell(0, 1)).drop();
  expect(board.text).toBe('pot cup stone');
  await stage.play(0.15);
  expect(cup.position).toEqual(placeOf(0, 1).position);
  expect(pot.x).toBeGreaterThan(placeOf(0, 0).x);
  await stage.play(0.1);
  expect(pot.position).toEqual(placeOf(0, 0).position);
});

test('a merge shows its result at once, plays the sound for the level of the two items, and leaves the board open', async () => {
  const shown = openBoard('cup cup');
  const { board, nodeAt, heard, isOpen, view } = shown;
  const target = nodeAt(0, 1);
  carry(shown, board.cell(0, 0), board.cell(0, 1)).drop();
  expect(board.text).toBe('. saucer');
  await stage.play(1 / 60);
  expect([heard(), isOpen()]).toEqual([['merge3'], true]);
  await stage.play(0.5);
  const saucer = nodeAt(0, 1);
  expect([target.isValid, view.entities.children.length]).toEqual([false, 1]);
  expect([saucer.scale, saucer.opacity]).toEqual([SCALE, 255]);
});

test('only movable items directly beside a merge hop, and they come down again', async () => {
  const shown = openBoard('stone . / cup cup / pot pot');
  const { board, nodeAt } = shown;
  // Below the merge, diagonally below it, and the stone above it.
  const places = [
    [2, 0],
    [2, 1],
    [0, 0],
  ] as const;
  const heights = () => places.map(([row, col]) => nodeAt(row, col).child('picture')!.y);
  carry(shown, board.cell(1, 1), board.cell(1, 0)).drop();
  const highest = [0, 0, 0];
  for (let frame = 0; frame < 30; frame++) {
    await stage.play(1 / 60);
    heights().forEach((y, i) => {
      highest[i] = Math.max(highest[i]!, y * SCALE);
    });
  }
  expect(highest.map(Math.round)).toEqual([8, 0, 0]);
  expect(heights()).toEqual([0, 0, 0]);
});

test('a dragged item rises, and comes down after the drop, even if picked up during a hop', async () => {
  const shown = openBoard('pot . / cup cup');
  const { board, nodeAt } = shown;
  const pot = nodeAt(0, 0).child('picture')!;
  carry(shown, board.cell(1, 1), board.cell(1, 0)).drop();
  await stage.play(0.06);
  expect(pot.y).toBeGreaterThan(0);
  const hand = carry(shown, board.cell(0, 0), board.cell(0, 1));
  await stage.play(0.3);
  expect(pot.y).toBeGreaterThan(0);
  hand.drop();
  await stage.play(0.3);
  expect(pot.y).toBeCloseTo(0);
});

test('a board that is left during its animations does not stay locked', async () => {
  const shown = openBoard('cup cup pot');
  const { board, isOpen, view } = shown;
  carry(shown, board.cell(0, 0), board.cell(0, 1)).drop();
  carry(shown, board.cell(0, 2), board.cell(0, 0)).drop();
  view.node.destroy();
  await stage.play(0.3);
  expect(isOpen()).toBe(true);
});
