import { globalEvents, globals, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { itemGroups } from '#scripts/configs/meta/itemGroups';
import { label } from '#scripts/meta/components/helpers/kit.fixture';
import type { RoomState } from '../../saved-data/SavedData';
import { userStorage } from '../../saved-data/userStorage';
import { done, openRoom, type TestRoom } from '../room.fixture';
import { lightSourceItemMetaComponent } from './lightSourceItemMetaComponent';
import { makeoverBlinkMetaComponent } from './makeoverBlinkMetaComponent';
import { makeoverMakeupMetaComponent } from './makeoverMakeupMetaComponent';
import { makeoverPodiumMetaComponent } from './makeoverPodiumMetaComponent';
import { officePartyFunTimeMetaComponent } from './officePartyFunTimeMetaComponent';
import { richLadyBathSceneBathtubMetaComponent } from './richLadyBathSceneBathtubMetaComponent';
import { richLadyBathSceneItemMetaComponent } from './richLadyBathSceneItemMetaComponent';
import { richLadyBathSceneMetaComponent } from './richLadyBathSceneMetaComponent';
import { sandCastleTaskAnimationMetaComponent } from './sandCastleTaskAnimationMetaComponent';
import { studioFrontYardDoorplateMetaComponent } from './studioFrontYardDoorplateMetaComponent';
import { studioFrontYardTruckControllerMetaComponent } from './studioFrontYardTruckControllerMetaComponent';
import { studioFrontYardTruckMetaComponent } from './studioFrontYardTruckMetaComponent';
import { surferIslandRoomMetaComponent } from './surferIslandRoomMetaComponent';

let game: TestRoom;
afterEach(() => game.close());

const enter = async (...room: Parameters<typeof openRoom>): Promise<void> => {
  game = await openRoom(...room);
};

/** Every animation takes a second. */
function spine(...names: string[]): Skeleton {
  const animations = Object.fromEntries(names.map((name) => [name, { length: 1 }]));
  const made = make(Skeleton, { skeletonData: new SkeletonData({ animations }) });
  game.stage.canvas.addChild(node({ components: [made] }));
  return made;
}
const addNode = (x = 0) => {
  const made = node({ x });
  game.stage.canvas.addChild(made);
  return made;
};

const doneUpTo = (last: number) => done(...Array.from({ length: last }, (_, i) => i + 1));

async function openBath(state: Partial<RoomState>) {
  await enter('richladyBathroom', state);
  const items = [21, 22, 23].map((requiredTaskId) =>
    game.add(richLadyBathSceneItemMetaComponent, { requiredTaskId }),
  );
  const doraviSpine = spine('runBath', 'relax', 'surprised', 'idle', 'idleEmpty');
  const doraviMask = addNode();
  const mainNode = addNode();
  game.add(richLadyBathSceneBathtubMetaComponent, { doraviSpine, doraviMask });
  game.add(richLadyBathSceneMetaComponent, { items, mainNode });
  await game.play();
  // Whether the props of the three tasks, the tub and the whole scene are visible.
  const seen = () => [...items.map((item) => item.node), doraviMask, mainNode].map(({ active }) => active);
  return { doraviSpine, seen };
}

test('props and Doravi appear in the bath with their tasks, and disappear after the bath', async () => {
  const { doraviSpine, seen } = await openBath({ tasks: doneUpTo(22) });
  expect([seen(), doraviSpine.animation]).toEqual([[true, true, false, true, true], 'idleEmpty']);
  const onEnd = vi.fn();
  globalEvents.emit('bathScene:checkTaskCompletion', { taskId: 23, onEnd });
  await game.play(1);
  expect([seen()[2], doraviSpine.animation, onEnd.mock.calls.length]).toEqual([true, 'relax', 0]);
  await game.play(1);
  expect([doraviSpine.animation, onEnd.mock.calls.length]).toEqual(['idle', 1]);
  globalEvents.emit('bathScene:endScene');
  await game.play(1);
  expect(seen()).toEqual([false, false, false, false, false]);
  game.close();
  expect((await openBath({ tasks: doneUpTo(23) })).seen()).toEqual([false, false, false, false, false]);
});

test('the truck comes, stops and leaves with turning wheels, while touches are blocked', async () => {
  await enter();
  const wheel = node();
  const truck = make(studioFrontYardTruckMetaComponent, { wheels: [wheel], wheelDiam: 200 });
  game.stage.canvas.addChild(node({ x: -1400, active: false, components: [truck], children: [wheel] }));
  game.add(studioFrontYardTruckControllerMetaComponent, {
    truck,
    stopPoint: addNode(0),
    offScreenPoint: addNode(700),
  });
  const block = game.listen('blockUserInput');
  const onEnd = vi.fn();
  globalEvents.emit('animateTruck', onEnd);
  await game.play(1.34);
  // It starts to brake after two thirds of the time, 276.6 units before the stop.
  expect(truck.node.x).toBeCloseTo(-276.6, 0);
  await game.play(0.8);
  // 1400 units are 14 times the wheel's radius, so it has turned by 14 radians.
  expect([truck.node.x, wheel.angle]).toEqual([0, expect.closeTo((-14 * 180) / Math.PI, 3)]);
  expect(onEnd).not.toHaveBeenCalled();
  await game.play(1.3);
  expect([truck.node.x, truck.node.active, onEnd.mock.calls.length]).toEqual([-1400, false, 1]);
  expect(block.mock.calls).toEqual([[true], [false]]);
});

test('the old doorplate only breaks while it hangs, and the new one has the name of the studio', async () => {
  // With these tasks, the old doorplate is already broken.
  await enter('officeFrontYard', { tasks: done(1, 2, 3, 4, 5) });
  const old = spine('play');
  const studioName = label();
  const plate = game.add(studioFrontYardDoorplateMetaComponent, { spine: old, studioName });
  expect([plate.node.active, old.node.active, studioName.text]).toEqual([false, false, ' ']);
  const onEnd = vi.fn();
  globalEvents.emit('tutorial:breakDoorplate', onEnd);
  expect(onEnd).toHaveBeenCalledTimes(1);
  old.node.active = true;
  globalEvents.emit('tutorial:breakDoorplate', onEnd);
  await game.play(0.5);
  expect(onEnd).toHaveBeenCalledTimes(1);
  await game.play(0.6);
  expect([onEnd.mock.calls.length, old.node.active]).toEqual([2, false]);
  globalEvents.emit('studioName:show', true);
  userStorage.setParam('studioName', 'Bluebell');
  globalEvents.emit('studioName:update');
  expect([plate.node.active, studioName.text]).toEqual([true, 'Bluebell']);
});

test('only treatments that aren’t interrupted call back, and only make-up starts the powder', async () => {
  await enter('makeoverRoom1');
  const spineNode = addNode();
  const tools = spine('brush', 'cottonPad', 'parfume', 'powder');
  game.add(makeoverMakeupMetaComponent, { spine: tools, spineNode });
  const sounds = game.listen('playSound');
  const [first, second] = [vi.fn(), vi.fn()];
  globalEvents.emit('makeover:applyMask', first);
  await game.play(0.5);
  globalEvents.emit('makeover:washOffMask', second);
  await game.play(1.1);
  expect([first.mock.calls.length, second.mock.calls.length, spineNode.active]).toEqual([0, 1, true]);
  await game.play(0.2);
  expect(spineNode.active).toBe(false);
  globalEvents.emit('itemsManager:itemApply', { config: { group: itemGroups.sofa } } as never);
  expect(spineNode.active).toBe(false);
  globalEvents.emit('itemsManager:itemApply', { config: { group: itemGroups.makeup } } as never);
  await game.play(0.4);
  expect([spineNode.active, tools.animation, sounds.mock.calls]).toEqual([
    true,
    'powder',
    [['cottonPad'], ['powder']],
  ]);
});

test('the podium animation takes two seconds, and eyes blink at an interval of their own', async () => {
  await enter('makeoverRoom1');
  const items = addNode();
  const podiumBackground = addNode();
  const itemsPosition = { x: 30, y: 40 };
  game.add(makeoverPodiumMetaComponent, {
    items,
    podiumBackground,
    itemsPosition,
    itemsScale: 2,
    dirty: addNode(),
  });
  const eyes = spine('blink');
  eyes.defaultAnimation = 'blink';
  const blink = vi.spyOn(eyes, 'setAnimation');
  game.add(makeoverBlinkMetaComponent, { eyes, delay: 2, interval: 5 });
  globalEvents.emit('makeover:startPodiumAnimation');
  await game.play(1.5);
  expect([items.position, items.scale, items.opacity]).toEqual([itemsPosition, 2, 0]);
  await game.play(0.8);
  expect([items.opacity, podiumBackground.opacity]).toEqual([255, 255]);
  // The eyes blink after 7 seconds, and then every 5. So far, 2.3 have passed.
  blink.mockClear();
  await game.play(4);
  expect(blink).not.toHaveBeenCalled();
  await game.play(6);
  expect(blink).toHaveBeenCalledTimes(2);
});

test('night falls on the island after task group 15, and ends with task 25', async () => {
  // Group 15 consists of the tasks 19 to 21.
  await enter('surferIsland', { tasks: { ...doneUpTo(24), 25: { completed: false } } });
  // At night, a node has the opacity of its prefab, and full opacity if that is 0.
  const nightNodes = [128, 0].map((opacity) => node({ opacity }));
  const lamp = addNode();
  game.add(lightSourceItemMetaComponent, { nightNodes: [lamp] });
  const played = game.listen('playSound');
  const stopped = game.listen('stopSound');
  const island = game.add(surferIslandRoomMetaComponent, { nightNodes });
  for (const one of nightNodes) island.node.addChild(one);
  await game.play();
  const seen = () => [
    globals.currentRoom?.['isNightTime'],
    lamp.active,
    ...nightNodes.map(({ opacity }) => opacity),
  ];
  expect(seen()).toEqual([true, true, 128, 255]);
  globalEvents.emit('room:checkTime');
  // The night has two sounds, which don't start again.
  expect(played).toHaveBeenCalledTimes(2);
  globalEvents.emit('room:checkTime', { forceDayTime: true, animate: true });
  await game.play(1.6);
  expect([seen(), stopped.mock.calls.length]).toEqual([[false, false, 0, 0], 2]);
  globalEvents.emit('room:checkTime');
  game.room.tasks[25].completed = true;
  globalEvents.emit('room:checkTime');
  expect(seen()).toEqual([false, false, 0, 0]);
});

test('the sand castle calls back after its animation, or at once without one, and the music after its time', async () => {
  await enter('surferIsland');
  const animation = spine('play');
  const castle = make(sandCastleTaskAnimationMetaComponent, { animation });
  animation.node.attach(castle);
  const djConsole = spine('consoleAction', 'consoleEmpty');
  const [party, home] = [addNode(), addNode()];
  const parts = { isConsole: true, spine: djConsole, spineNode: party, other: home };
  game.add(officePartyFunTimeMetaComponent, parts);
  const ends = [vi.fn(), vi.fn(), vi.fn()];
  globalEvents.emit('actionTasks:destroySandcastle', { skipAnimation: true, onEnd: ends[0] });
  expect(ends[0]).toHaveBeenCalledTimes(1);
  globalEvents.emit('actionTasks:destroySandcastle', { onEnd: ends[1] });
  globalEvents.emit('officeParty:startFun');
  globalEvents.emit('officeParty:robinDjPlayLong', ends[2], 2.5);
  await game.play(2.4);
  expect([party.active, home.active, djConsole.animation]).toEqual([true, false, 'consoleAction']);
  expect(ends.map(({ mock }) => mock.calls.length)).toEqual([1, 0, 0]);
  await game.play(0.8);
  expect([djConsole.animation, animation.node.active]).toEqual(['consoleEmpty', false]);
  expect(ends.map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
});
