import { globalEvents, make, node } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { itemGroups } from '#scripts/configs/meta/itemGroups';
import { done, openRoom, type TestRoom } from '../room.fixture';
import { roomNeutralHidderMetaComponent } from './roomNeutralHidderMetaComponent';
import { roomNeutralHidderTaskMetaComponent, taskNeutralInfo } from './roomNeutralHidderTaskMetaComponent';
import { showWithOtherItemMetaComponent } from './showWithOtherItemMetaComponent';

let game: TestRoom;
afterEach(() => game.close());

const thing = (group: keyof typeof itemGroups, itemConfigId = 1, inStorage = false) => ({
  itemConfigId,
  data: { inStorage },
  config: { group: itemGroups[group] },
});
const furnish = (...things: object[]) =>
  globalEvents.emit('itemsManager:itemsUpdated', { placedItems: { ...things } } as never);

test('scenery hides for furniture, and decorations are only shown with their furniture', async () => {
  game = await openRoom();
  const hideIfHasNextGroups = [itemGroups.sofa];
  const carpet = game.add(roomNeutralHidderMetaComponent, { hideIfHasNextGroups }).node;
  const cushion = game.add(roomNeutralHidderMetaComponent, { hideIfHasNextGroups, reversed: true }).node;
  const cat = game.add(showWithOtherItemMetaComponent, { showIfItemIsInRoom: 7 }).node;
  const seen = () => [carpet, cushion, cat].map(({ active }) => active);
  // Nothing changes before the room has reported its furniture.
  expect(seen()).toEqual([true, true, true]);
  furnish(thing('armchair'));
  expect(seen()).toEqual([true, false, false]);
  furnish(thing('sofa', 7));
  expect(seen()).toEqual([false, true, true]);
  // In the storage, the sofa no longer stands in the way of the carpet, but the cat ignores that.
  furnish(thing('sofa', 7, true));
  expect(seen()).toEqual([true, false, true]);
});

const hidesAfter = (requiredTaskId: number, more: Partial<taskNeutralInfo> = {}) =>
  new taskNeutralInfo({ requiredTaskId, ...more });
const showsAfter = (requiredTaskId: number, more: Partial<taskNeutralInfo> = {}) =>
  hidesAfter(requiredTaskId, { ...more, reversed: true });

test('a variant on trial shows at once what tasks have added to the thing', async () => {
  game = await openRoom('officeStudio', { tasks: done(1, 2, 3) });
  const cup = game.add(roomNeutralHidderTaskMetaComponent, { hideIfHasNextGroups: [showsAfter(3)] }).node;
  const itemControl = { itemsManager: { placedItems: {} } };
  globalEvents.emit('itemsManager:fittingStart', { itemControl } as never);
  expect(cup.opacity).toBe(255);
});

const needsSofa = { groupTaskId: itemGroups.sofa };

test.each<[rule: string, done: number, steps: taskNeutralInfo[], isVisible: boolean]>([
  ['is as at first before any step', 2, [hidesAfter(3), showsAfter(7)], true],
  ['takes the first step', 3, [hidesAfter(3), showsAfter(7)], false],
  ['takes the last step reached', 7, [hidesAfter(3), showsAfter(7)], true],
  ['takes no step whose predecessor is not reached', 5, [showsAfter(7), hidesAfter(3)], true],
  ['waits for the furniture of a step', 5, [hidesAfter(3), showsAfter(4, needsSofa)], false],
  ['waits for the furniture of the first step, too', 5, [hidesAfter(3, needsSofa)], true],
])('scenery %s (%i tasks done)', async (_rule, count, steps, isVisible) => {
  const tasks = done(...Array.from({ length: count }, (_, i) => i + 1));
  game = await openRoom('officeStudio', { tasks });
  const scenery = game.add(roomNeutralHidderTaskMetaComponent, {
    stateActiveOnLoad: true,
    hideIfHasNextGroups: steps,
  }).node;
  furnish(thing('armchair'));
  await game.play();
  expect([scenery.opacity, scenery.active]).toEqual([isVisible ? 255 : 0, isVisible]);
});

test.each([
  [[1, 3, 4], true],
  [[2], false],
])('scenery that task 2 removes is visible after tasks %j: %s', async (ids, isThere) => {
  game = await openRoom('officeStudio', { tasks: done(...ids) });
  const hideIfHasNextGroups = [hidesAfter(2, { isExact: true })];
  const { node: old } = game.add(roomNeutralHidderTaskMetaComponent, {
    stateActiveOnLoad: true,
    hideIfHasNextGroups,
  });
  furnish();
  await game.play();
  expect(old.active && old.opacity > 0).toBe(isThere);
});

test('scenery fades during a task, reports its end and stays that way before the task is saved', async () => {
  game = await openRoom('officeStudio');
  const parts = [hidesAfter(12), showsAfter(12)].map((step) =>
    make(roomNeutralHidderTaskMetaComponent, {
      stateActiveOnLoad: !step.reversed,
      hideIfHasNextGroups: [step],
    }),
  );
  const [old, fresh] = parts.map((part) => node({ components: [part] }));
  for (const part of [old, fresh]) game.stage.canvas.addChild(part);
  furnish();
  const onEnd = vi.fn();
  globalEvents.emit('actionTasks:itemNeutralUpdateState', { taskId: 12, onEnd });
  await game.play(0.5);
  const half = expect.closeTo(127.5, 0);
  expect([old.opacity, fresh.opacity, onEnd.mock.calls.length]).toEqual([half, half, 0]);
  await game.play(0.6);
  expect(onEnd).toHaveBeenCalledTimes(2);
  furnish();
  await game.play();
  expect([old.opacity, old.active, fresh.opacity, fresh.active]).toEqual([0, false, 255, true]);
});
