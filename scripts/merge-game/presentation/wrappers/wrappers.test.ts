import { Inject } from '@quorvane/corebits';
import { errorHook } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import {
  type ComponentConfigs,
  Input,
  RemoveOnTimerExpiredComponent,
  type StateKey,
  TimerComponent,
} from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { showBoard } from '../board.fixture';
import { AsyncAnimationBuilder } from './AsyncAnimationBuilder';
import {
  EntityFilterDecoratorEmitAnimationBuilder,
  OnEmitValidatorActionBuilder,
} from './conditionalAnimations';
import {
  RunActionActionBuilder,
  ShowEventProgressInfoActionBuilder,
  ShowNoResourceWindowActionBuilder,
} from './gameActions';
import { CollectSoundDecoratorActionBuilder, MergeSoundDecoratorActionBuilder } from './withSound';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

const TEST_STATE: StateKey<unknown> = 'testState';
const stateOf = (data: unknown) => ({ type: 'testState', data }) as never;

/** Returns the sounds played when the builder shows the state. */
const hear = async (builder: GameActionBuilder, data: unknown) => {
  const { board, heard } = showBoard(stage, '.', { pipeline: () => [[{ state: TEST_STATE, builder }]] });
  board.world.setState(TEST_STATE, data);
  board.run();
  await stage.play(0.02);
  return heard();
};

const itemOf = (components: ComponentConfigs) =>
  boardFrom('cup', { entities: { cup: { components } } }).at(0, 0);
const level = (value: number) => itemOf({ tag: { value } });
const silent = new GameActionBuilder();

test.each([
  ['items of level 3', [level(3), level(3)], 'merge3'],
  ['items of level 7', [level(7), level(7)], 'merge7'],
  ['items of level 8, where the sounds start over', [level(8), level(8)], 'merge1'],
  ['items without a level', [itemOf({}), itemOf({})], 'merge1'],
  ['an item in a web', [level(3), itemOf({ lock: { type: 'web' } })], 'removeWeb'],
  ['unknown items', undefined, 'merge1'],
])('the sound of a merge of %s', async (_name, mergedEntities, sound) => {
  expect(await hear(new MergeSoundDecoratorActionBuilder(silent), { mergedEntities })).toEqual([sound]);
});

test('collecting plays the sound of the first resource that has one', async () => {
  const pack = (...types: number[]) => ({
    entity: itemOf({
      multipleResources: { resources: Object.fromEntries(types.map((type, i) => [i, { type, amount: 1 }])) },
    }),
  });
  const builder = new CollectSoundDecoratorActionBuilder(silent, {
    resourceSounds: { 1: 'earnMoney', 2: 'gems' },
  });
  expect(await hear(builder, [pack(9), pack(8, 2, 1)])).toEqual(['gems']);
  expect(await hear(builder, [pack(9)])).toEqual([]);
});

test('a builder for a certain item or refusal runs only for that one', () => {
  const builder = { build: () => [[]] } as unknown as GameActionBuilder;
  const emitted = [{ newEntity: itemOf({}) }];
  const ofType = (...requiredNewEntities: string[]) =>
    new EntityFilterDecoratorEmitAnimationBuilder({ builder, requiredNewEntities });
  const onError = new OnEmitValidatorActionBuilder({ validatorError: 'noEnergy', builder });
  expect([
    ofType('cup').build(stateOf(emitted)).length,
    ofType('pot').build(stateOf(emitted)).length,
    onError.build(stateOf([{ code: 'noCell' }, { code: 'noEnergy' }])).length,
    onError.build(stateOf([{ code: 'noCell' }])).length,
    onError.build(null).length,
  ]).toEqual([1, 0, 1, 0, 0]);
});

test('the board waits for an action unless it is async, and does not stay locked if it fails', async () => {
  const faults = vi.fn();
  const unhook = errorHook.on(faults);
  const run = vi.fn<(key: string, options?: object) => Promise<void>>();
  const play = (isAsync: boolean) => {
    const options = {
      actionManager: { run },
      action: ACTIONS.OPEN_ROOM,
      options: { world: 1 },
      async: isAsync,
    };
    const builder = new RunActionActionBuilder(options);
    const shown = showBoard(stage, '.', { pipeline: () => [[{ state: TEST_STATE, builder }]] });
    shown.board.world.setState(TEST_STATE, 'data');
    shown.board.run();
    return shown;
  };
  run.mockReturnValue(new Promise(() => {}));
  const [waiting, notWaiting] = [play(false), play(true)];
  await stage.play(0.05);
  expect([waiting.isOpen(), notWaiting.isOpen()]).toEqual([false, true]);
  expect(run).toHaveBeenLastCalledWith(ACTIONS.OPEN_ROOM, {
    world: 1,
    states: [expect.objectContaining({ data: 'data' })],
  });
  // A player may read for a minute without causing an error.
  await stage.play(60, 1);
  expect(faults).not.toHaveBeenCalled();
  run.mockRejectedValue(new Error('No such window'));
  const failing = play(false);
  await stage.play(0.05);
  expect([failing.isOpen(), faults.mock.calls.length]).toEqual([true, 1]);
  unhook();
});

test('an async animation holds up nothing, but a caller can wait until it has settled', async () => {
  const target = itemOf({});
  const long = new FunctionAnimation(() => new Promise((resolve) => setTimeout(resolve, 5)));
  const inner = { build: () => [[new AnimationData(target, long, 'tag')]] } as unknown as GameActionBuilder;
  const [[record]] = new AsyncAnimationBuilder(inner).build(null);
  expect([record.target, record.tag]).toEqual([target, 'tag']);
  const order: string[] = [];
  record.animation.settled.then(() => order.push('settled'));
  await record.animation.run();
  order.push('ended');
  await long.wait;
  await stage.play(0);
  expect(order).toEqual(['ended', 'settled']);
});

test.each([
  ['a second tap on the same cell opens', Input.TYPE_RAW, true, 1],
  ['a tap on another cell does not open', Input.TYPE_RAW, false, 0],
  ['a drop does not open', Input.TYPE_DROP, true, 0],
])('%s the window about an item’s event', (_name, type, isSame, times) => {
  const run = vi.fn(async () => {});
  const { grid } = boardFrom('cup cup');
  const [cell, other] = grid.cells[0];
  const input = {
    currentInput: new Input({ type, data: { cell, entity: cell.getEntity()! } }),
    prevInput: new Input({ type: Input.TYPE_RAW, data: { cell: isSame ? cell : other } }),
  };
  Inject.setRegistry({ getInject: () => ({ run }) });
  new ShowEventProgressInfoActionBuilder().build(stateOf({ input }));
  expect(run).toHaveBeenCalledTimes(times);
});

test('a bubble does not burst while its player buys the rubies for it', async () => {
  vi.useFakeTimers();
  const entity = itemOf({});
  const timer = new TimerComponent({ duration: 60_000 });
  entity.addComponent(TimerComponent.KEY, timer);
  entity.addComponent(RemoveOnTimerExpiredComponent.KEY, new RemoveOnTimerExpiredComponent());
  const run = () => new Promise((resolve) => setTimeout(resolve, 100_000));
  Inject.setRegistry({ getInject: () => ({ run }) });
  new ShowNoResourceWindowActionBuilder().build(stateOf({ entity, resourceData: { type: 2, amount: 18 } }));
  expect(timer.enable).toBe(false);
  await vi.advanceTimersByTimeAsync(200_000);
  expect([timer.enable, timer.timeLeft]).toEqual([true, 60_000]);
  vi.useRealTimers();
});
