import { ease, moveTo, vec2 } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import {
  DestroySystem,
  DragSystem,
  type EntityRecord,
  EntitySystem,
  MergeDragHandler,
  MergeSystem,
  type PlaceRecord,
  SimpleMergeStrategy,
  type State,
} from '../../engine';
import { boardFrom } from '../../engine/testing';
import { ActionAnimation } from '../animations';
import { AnimationComponent, AnimationData, GameActionBuilder, GameActionSystem } from '../game-actions';
import { EventTrigger, type GridDragRecord, GridEvent, type GridViewComponent, viewNodeOf } from '../grid';
import { boxRenderer, followFinger, showBoard } from '../grid/showBoard.fixture';
import { Renderer, RenderSystem } from '../renderers';
import { MergeAnimationBuilder, MergeSpawnAnimationBuilder } from '.';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

const item = (entityType?: string) => ({
  components: { render: {}, animation: {}, drag: {}, ...(entityType && { merge: { entityType } }) },
});

/** A dropped item glides to where it belongs. */
class GlideBuilder extends GameActionBuilder {
  override build({ data: { cell, entity } }: State<PlaceRecord>): AnimationData[][] {
    const node = viewNodeOf(entity)!;
    if (!node.isValid || !cell.entities.includes(entity)) return [];
    const glide = ease(moveTo(0.1, viewNodeOf(cell)!.position), 'sineOut');
    return [[new AnimationData(entity, new ActionAnimation(glide, node))]];
  }
}

/** Shows a board as a game wires it: touches become inputs, and what the rules did is played. */
const play = (text: string) => {
  let view: GridViewComponent | null = null;
  /** Draws the entities that the rules create. */
  class Newcomers extends Renderer {
    override render({ data }: State<EntityRecord[]>): void {
      for (const { entity } of data) view!.renderEntity(entity, boxRenderer);
    }
  }
  const board = boardFrom(text, {
    components: { animation: AnimationComponent },
    entities: { cell: { components: { render: {} } }, cup: item('saucer'), saucer: item(), pot: item() },
    rules: ({ world, entitySystem }) => {
      const merge = new MergeSystem(world, entitySystem, new SimpleMergeStrategy());
      return [
        new DragSystem(world, [new MergeDragHandler(world, merge)]),
        merge,
        new RenderSystem(world, { [EntitySystem.STATE_CREATE_ENTITY]: new Newcomers() }),
        new GameActionSystem(world, [
          [{ state: DragSystem.STATE_DROP, builder: new GlideBuilder() }],
          [
            { state: MergeSystem.STATE_MERGE, builder: new MergeSpawnAnimationBuilder({ async: true }) },
            { state: MergeSystem.STATE_MERGE, builder: new MergeAnimationBuilder() },
          ],
        ]),
        new DestroySystem(world),
      ];
    },
  });
  const shown = showBoard(stage, board, { eventTrigger: EventTrigger.OnTouchEnd, draggable: true });
  view = shown.view;
  followFinger(shown);
  for (const type of [GridEvent.DRAG_START, GridEvent.DRAG, GridEvent.DROP]) {
    view.node.on(type, (record: GridDragRecord) => board.input({ type, data: { ...record } }));
  }
  return { board, ...shown };
};

test('merging items move in the next frame, and the next touch counts soon after', async () => {
  const { board, nodeAt, view } = play('cup cup / cup cup');
  const [dragged, resting] = [nodeAt(0, 0), nodeAt(0, 1)];
  const [goal, releasedAt] = [resting.x, resting.x - 30];
  stage
    .touch(dragged)
    .move(resting.parent!.toWorld(vec2(releasedAt, resting.y)))
    .release();
  expect(board.text).toBe('. saucer / cup cup');
  // In a browser, promises continue after the touch, before the next frame.
  await stage.play(0);
  stage.advance(1 / 60);
  expect(dragged.x).toBeGreaterThan(releasedAt);
  expect(dragged.x).toBeLessThan(goal);
  await stage.play(0.1);
  stage.touch(nodeAt(1, 0)).move(nodeAt(1, 1)).release();
  expect(board.text).toBe('. saucer / . saucer');
  await stage.play(1);
  // Only the two saucers are left.
  expect([dragged.isValid, resting.isValid, view.entities.children.length]).toEqual([false, false, 2]);
});

test('an item glides back when its drop is refused', async () => {
  const { board, nodeAt } = play('cup pot');
  const [cup, home] = [nodeAt(0, 0), nodeAt(0, 0).position];
  stage.touch(cup).move(nodeAt(0, 1)).release();
  expect(board.text).toBe('cup pot');
  await stage.play(0.05);
  expect(cup.x).toBeGreaterThan(home.x);
  expect(cup.x).toBeLessThan(nodeAt(0, 1).x);
  await stage.play(0.1);
  expect(cup.position).toEqual(home);
});
