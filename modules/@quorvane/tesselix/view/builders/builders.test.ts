import { make, type Node, node, Sprite, vec2 } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Entity, InputHandler, InputSystem, State } from '../../engine';
import { boardFrom, type TestBoard } from '../../engine/testing';
import { DummyAnimation, FunctionAnimation } from '../animations';
import { EmitAnimationCreator, LockAnimationCreator } from '../creators';
import { EntityViewComponent, SelectionViewComponent, SpriteEntityViewComponent } from '../entity-views';
import { AnimationComponent, AnimationData } from '../game-actions';
import { viewNodeOf } from '../grid';
import { showBoard } from '../grid/showBoard.fixture';
import {
  DestroyAnimationBuilder,
  EmitAnimationBuilder,
  LockEntityAnimationBuilder,
  MergeAnimationBuilder,
  MergeHelpAnimationBuilder,
  MergeSpawnAnimationBuilder,
  PopUpMessageAnimationBuilder,
  RewardAnimationBuilder,
  RewardSaleAnimationBuilder,
  ScenarioGameActionBuilder,
  SelectionAnimationBuilder,
} from '.';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

const item = (more: object = {}) => ({ components: { render: {}, animation: {}, ...more } });

const show = (text: string, more: object = {}): TestBoard => {
  const board = boardFrom(text, {
    components: { animation: AnimationComponent },
    entities: { cell: { components: { render: {} } }, cup: item(more), pot: item() },
  });
  showBoard(stage, board, {});
  return board;
};

/** Plays until `done` resolves, and returns the seconds that it took, to a hundredth. */
const secondsOf = async (done: PromiseLike<unknown>): Promise<number> => {
  let isDone = false;
  done.then(() => {
    isDone = true;
  });
  let frames = 0;
  for (await stage.play(0); !isDone; frames++) await stage.play(0.01, 0.01);
  return frames / 100;
};

// A merge takes its full duration if an item is at least 80 away, which is half the width of its node.
test.each([
  ['takes its full duration if an item is far away', 1000, 0.1],
  ['takes less time if the items are near', 40, 0.05],
  ['takes almost no time if the items are already there', 0, 0.01],
])('a merge %s', async (_title, distance, seconds) => {
  const board = show('cup cup');
  const [cell, dragged, resting] = [board.cell(0, 1), board.at(0, 0), board.at(0, 1)];
  const goal = viewNodeOf(cell)!.position;
  const draggedNode = viewNodeOf(dragged)!;
  draggedNode.setPosition(goal.x + distance, goal.y);
  const builder = new MergeAnimationBuilder();
  const [group] = builder.build(new State('', { cell, mergedEntities: [dragged, resting] }));
  expect(group.map(({ target }) => target)).toEqual([dragged, resting]);
  expect(draggedNode.zIndex).toBe(-1);
  const took = await secondsOf(Promise.all(group.map(({ animation }) => animation.run())));
  expect(Math.abs(took - seconds)).toBeLessThan(0.025);
  expect([draggedNode.position, draggedNode.active, draggedNode.inputPaused]).toEqual([goal, false, true]);
});

const ABOVE_ITEMS = Entity.LAYER_DEFAULT + 1;

const addPicture = (entity: Entity): Node => {
  const sprite = make(Sprite);
  const picture = node({ width: 80, height: 80, components: [sprite] });
  const root = viewNodeOf(entity)!;
  root.addChild(picture);
  root.attach(make(SpriteEntityViewComponent, { _sprite: sprite }));
  return picture;
};

test('the result of a merge can grow in its cell while the next animations play', async () => {
  const board = show('. cup');
  const [cell, entity] = [board.cell(0, 0), board.at(0, 1)];
  const [root, picture] = [viewNodeOf(entity)!, addPicture(entity)];
  const bottomBefore = picture.boundingBox().y;
  // At full scale from the start, so that the picture's box only depends on its anchor.
  const builder = new MergeSpawnAnimationBuilder({ async: true, scaleFrom: 1 });
  const [[{ animation }]] = builder.build(new State('', { cell, entity }));
  expect([root.position, root.zIndex, root.opacity]).toEqual([viewNodeOf(cell)!.position, ABOVE_ITEMS, 0]);
  expect([picture.boundingBox().y, picture.anchorY]).toEqual([bottomBefore, 0.25]);
  expect(await secondsOf(animation.run())).toBe(0);
  expect(await secondsOf(animation.settled)).toBeGreaterThan(0.3);
  expect([root.opacity, picture.anchorY, picture.y, picture.scale]).toEqual([255, 0.5, 0, 1]);
});

test('a result without a picture is only put into its place', () => {
  const board = show('. cup');
  const entity = board.at(0, 1);
  const built = new MergeSpawnAnimationBuilder().build(new State('', { cell: board.cell(0, 0), entity }));
  expect([built, viewNodeOf(entity)!.zIndex, viewNodeOf(entity)!.opacity]).toEqual([[[]], ABOVE_ITEMS, 255]);
});

test('emissions and locks are shown by the creator for their kind, if there is one', () => {
  const board = show('cup pot', { lock: { type: 'web' } });
  const [cup, pot] = [board.at(0, 0), board.at(0, 1)];
  const entityView = make(EntityViewComponent);
  viewNodeOf(cup)!.attach(entityView);
  const group = [new AnimationData(null, new DummyAnimation())];
  const create = vi.fn(() => group);
  const emit = { trigger: 'emitOnTap', newEntity: cup };
  const emitOnTap = Object.assign(new EmitAnimationCreator(), { create });
  const emitted = new EmitAnimationBuilder({ creators: { emitOnTap } });
  expect(emitted.build(new State('', [emit, { ...emit, trigger: 'emitAuto' }] as never))).toEqual([group]);
  const web = Object.assign(new LockAnimationCreator(), { create });
  const locked = new LockEntityAnimationBuilder({ creators: { web } });
  expect(locked.build(new State('', [{ entity: cup }, { entity: pot }, {}]))).toEqual([group]);
  expect(create.mock.calls).toEqual([[emit], [{ lockType: 'web', entity: cup, entityView }]]);
});

test('the views of removed items go when their animations have settled', async () => {
  const board = show('cup pot');
  const [cup, pot] = [board.at(0, 0), board.at(0, 1)];
  const [cupNode, potNode] = [viewNodeOf(cup)!, viewNodeOf(pot)!];
  const last = new FunctionAnimation(() => {});
  cup.getComponent(AnimationComponent.KEY)!.addAnimation(last);
  const records = [{ entity: cup }, { entity: pot }];
  const [[{ animation }]] = new DestroyAnimationBuilder().build(new State('', records));
  await animation.run();
  await stage.play(0.1);
  expect([cupNode.isValid, potNode.isValid]).toEqual([true, false]);
  last.run();
  await stage.play(0.1);
  expect(cupNode.isValid).toBe(false);
  expect(new DestroyAnimationBuilder().build(new State('', null))).toEqual([[]]);
});

class Consumer extends InputHandler {
  override handle = () => true;
}

test.each([
  ['marks a touched item', {}, false, 'raw', 0, true],
  ['is hidden if the touch was consumed', {}, true, 'raw', 0, false],
  ['can also mark an item whose touch was consumed', { permanent: true }, true, 'raw', 0, true],
  ['is hidden for an empty cell', {}, false, 'raw', 1, false],
  ['is hidden for other types of input', { permanent: true }, false, 'drop', 0, false],
])('the selection marker %s', async (_what, options, isConsumed, type, col, isShown) => {
  const board = boardFrom('cup .', {
    entities: { cell: { components: { render: {} } }, cup: item() },
    components: { animation: AnimationComponent },
    handlers: () => [isConsumed ? new Consumer() : new InputHandler()],
  });
  const { view: gridView } = showBoard(stage, board);
  const target = node();
  const view = make(SelectionViewComponent, { target });
  stage.canvas.addChild(node({ components: [view], children: [target] }));
  // Loading the view has hidden the marker. It is shown again, so that the builder has something to hide.
  target.active = true;
  board.input({ type, data: { cell: board.cell(0, col) } });
  const state = new State('', board.state(InputSystem.STATE)!);
  const [group] = new SelectionAnimationBuilder(view, options).build(state);
  // The phone is turned before the marker appears.
  gridView.node.setPosition(30, 40);
  if (isShown) await secondsOf(group[0].animation.run());
  expect([group.length, target.active]).toEqual([isShown ? 1 : 0, isShown]);
  // The middle of the cup's cell, 50 left of the board's middle.
  if (isShown) expect(target.position).toEqual(vec2(-20, 40));
});

test('messages are shown immediately, and hints by the builder for their kind', () => {
  const showMessage = vi.fn();
  const messages = [
    { message: 'full', type: 'field', data: 1 },
    { message: 'wait', type: 'storage' },
  ];
  const popUps = new PopUpMessageAnimationBuilder({ show: showMessage } as never);
  expect(popUps.build(new State('', messages))).toEqual([]);
  expect(showMessage.mock.calls).toEqual([
    ['full', 'field', 1],
    ['wait', 'storage', undefined],
  ]);
  // Any builder would do for this test.
  const hints = new MergeHelpAnimationBuilder({ tasks: new DestroyAnimationBuilder() });
  expect(hints.build(new State('', { key: 'tasks', help: {} }) as never)).toHaveLength(1);
  expect(hints.build(new State('', { key: 'others', help: {} }))).toEqual([]);
});

test.each([true, false])('the board waits for a scenario unless it is asynchronous (%s)', async (isAsync) => {
  let finish = (): void => {};
  const run = vi.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  const createScenario = vi.fn(() => ({ run }));
  const builder = new ScenarioGameActionBuilder({ createScenario });
  const step = { type: ScenarioGameActionBuilder.TYPE, async: isAsync, data: [['talk']] };
  expect(builder.build(new State('', { ...step, type: 'input' }))).toEqual([]);
  const [[{ animation }]] = builder.build(new State('', step));
  expect([createScenario.mock.calls, run.mock.calls.length]).toEqual([[[step.data]], 0]);
  let isDone = false;
  animation.run().then(() => {
    isDone = true;
  });
  await stage.play(0.1);
  expect([run.mock.calls.length, isDone]).toEqual([1, isAsync]);
  finish();
  await stage.play(0.1);
  expect(isDone).toBe(true);
});

test('rewards fly from the cell that gives them', () => {
  const board = show('cup pot', { resource: { type: 7, amount: 5 }, sale: { resource: 1, cost: 3 } });
  const records = [0, 1].map((col) => ({ cell: board.cell(0, col), entity: board.at(0, col) }));
  const source = viewNodeOf(board.cell(0, 0));
  const create = vi.fn(() => new DummyAnimation());
  const options = { animationCreator: { create } };
  const { entity } = records[0];
  new RewardAnimationBuilder(options).build(new State('', records));
  new RewardSaleAnimationBuilder(options).build(new State('', records[0]));
  new RewardAnimationBuilder(options).build(new State('', records[1]));
  expect(create.mock.calls).toEqual([
    [{ resources: [{ type: 7, amount: 5, source, entity, entityNode: viewNodeOf(entity) }] }],
    [{ resources: [{ type: 1, amount: 3, source }] }],
    [{ resources: [] }],
  ]);
});
