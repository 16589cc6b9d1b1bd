import {
  type Component,
  globalEvents,
  globals,
  make,
  type Node,
  node,
  Skeleton,
  SkeletonData,
  Sprite,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { rooms } from '#scripts/configs/meta/rooms';
import { RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { CastleCourtyardSceneMetaComponent } from './CastleCourtyardSceneMetaComponent';
import { CastleHallSceneMetaComponent } from './CastleHallSceneMetaComponent';
import { CatCafeSceneMetaComponent } from './CatCafeSceneMetaComponent';
import { ChaletInsideSceneMetaComponent } from './ChaletInsideSceneMetaComponent';
import { HotelLobbySceneMetaComponent } from './HotelLobbySceneMetaComponent';
import { HotelRoomSceneMetaComponent } from './HotelRoomSceneMetaComponent';
import { JunkyardSceneMetaComponent } from './JunkyardSceneMetaComponent';
import { OfficeStudioSceneMetaComponent } from './OfficeStudioSceneMetaComponent';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => {
  stage.destroy();
  delete globals.currentRoom;
});

const moving = (...names: string[]) => {
  const animations = Object.fromEntries(names.map((name) => [name, { length: 1 }]));
  return make(Skeleton, { skeletonData: new SkeletonData({ animations }) });
};
const enter = (behaviour: Component) => {
  stage.canvas.addChild(node({ components: [behaviour] }));
  return behaviour;
};
const at = (room: keyof typeof rooms, roomTutorialStep: number, ...done: number[]) => {
  const tasks = Object.fromEntries(done.map((id) => [id, { completed: true }]));
  globals.currentRoom = { uid: 'room', configId: rooms[room], roomTutorialStep, tasks };
};
const update = () => globalEvents.emit('roomManager:stateUpdated');

test('on the monster’s night the chalet is dark and music plays; afterwards the fire is lit', async () => {
  await openRecord({ id: 'anna', params: { currentRoomConfigId: rooms.chaletInside } }, userStorage);
  const heard: unknown[] = [];
  const note = (name: string): void => void heard.push(name);
  globalEvents.on('playMusic', note);
  const lit = vi.fn();
  globalEvents.on('actionTasks:lightFireplace', lit);
  const mask = node({ active: false, opacity: 0 });
  stage.canvas.addChild(mask);
  const record = userStorage.getCurrentRoom();
  // As in the game, the current room is the saved record: the groups of tasks are read from there.
  const reach = (step: number, ...done: number[]) => {
    at('chaletInside', step, ...done);
    globals.currentRoom = Object.assign(record, {
      roomTutorialStep: step,
      tasks: globals.currentRoom?.tasks,
    });
  };
  // The monster's night has begun with step 24, and step 25 comes next. Task 12 has lit the first fire.
  reach(25, 12);
  const chalet = make(ChaletInsideSceneMetaComponent, { _coldMask: mask });
  enter(chalet);
  update();
  stage.advance(0.6);
  expect([heard, mask.active, mask.opacity]).toEqual([['chaletInsideGramophone'], true, 255]);
  // Task 34 ends the music, and task 36 lights the fire again.
  reach(25, 12, 34, 36);
  update();
  stage.advance(0.6);
  expect(mask.active).toBe(false);
  expect(lit).toHaveBeenLastCalledWith({ isTaskComplete: true, skipAnimation: false });
  update();
  expect(lit).toHaveBeenLastCalledWith({ isTaskComplete: true, skipAnimation: true });
  // With a second `true`, the gramophone ignores the next call, but not the one after it.
  chalet.activateGramophone(true, true);
  chalet.activateGramophone(false);
  expect(heard).toEqual(['chaletInsideGramophone', 'musicChaletInside', 'chaletInsideGramophone']);
  chalet.activateGramophone(false);
  expect(heard).toHaveLength(4);
  globalEvents.off('playMusic', note);
  globalEvents.off('actionTasks:lightFireplace', lit);
});

test('the hotel room shows the water, the gift and the suitcase that its story has left there', () => {
  const [gift, suitcase, bath] = [
    node({}),
    node({}),
    node({ active: false, components: [moving('start', 'idle')] }),
  ];
  stage.canvas.addChild(gift).addChild(suitcase).addChild(bath);
  // The trash is out, and the story has brought the suitcase and the gift.
  at('hotelRoom', 12, 1);
  enter(make(HotelRoomSceneMetaComponent, { _giftNode: gift, _suitcaseNode: suitcase, _bathNode: bath }));
  expect([gift.active, suitcase.active, bath.active]).toEqual([true, true, true]);
  // The water is stopped, the suitcase has its rack, and the gift is open.
  at('hotelRoom', 13, 1, 2, 21);
  update();
  expect([gift.active, suitcase.active]).toEqual([false, false]);
});

test('the yacht of the bay sails on, however often the room is updated', () => {
  const yacht = node({ active: false });
  stage.canvas.addChild(yacht);
  // Task 6 has given the lobby its view of the bay.
  at('hotelLobby', 1, 6);
  enter(make(HotelLobbySceneMetaComponent, { _yachtNode: yacht }));
  stage.advance(17);
  update();
  stage.advance(1);
  // After a second's delay, the yacht has sailed for 17 seconds, at 25 units a second.
  expect(yacht.x).toBeCloseTo(425, 0);
});

test.each<[what: string, room: keyof typeof rooms, task: number, create: (thing: Node) => Component]>([
  // The bell broke when the player rang it, the vase when he had the statue removed.
  ['bell', 'castleCourtyard', 3, (thing) => make(CastleCourtyardSceneMetaComponent, { _oldBellNode: thing })],
  ['vase', 'castleHall', 15, (thing) => make(CastleHallSceneMetaComponent, { _oldVaseNode: thing })],
])('the broken %s is still broken when the player comes back', (_, room, task, create) => {
  const still = node({ components: [make(Sprite)] });
  const broken = node({ active: false, components: [moving('oldIdle', 'broken')] });
  const thing = node({ children: [still, broken] });
  stage.canvas.addChild(thing);
  at(room, 20, task);
  enter(create(thing));
  stage.advance(0.1);
  expect([still.active, broken.active]).toEqual([false, true]);
});

test('the toy mouse rests during the sad scene, and runs again when the cat plays a second time', () => {
  const toy = moving('playStart');
  stage.canvas.addChild(node({ name: 'toySpine', components: [toy] }));
  const cafe = make(CatCafeSceneMetaComponent);
  at('catCafe', 13);
  enter(cafe);
  const runs = [() => cafe.startCatToys(), () => cafe.stopCatToys(), update, () => cafe.startCatToys()].map(
    (step) => {
      step();
      return toy.loop;
    },
  );
  expect(runs).toEqual([true, false, false, true]);
});

test('a destroyed behaviour does nothing', () => {
  const yacht = node({ active: false });
  stage.canvas.addChild(yacht);
  at('hotelLobby', 1);
  enter(make(HotelLobbySceneMetaComponent, { _yachtNode: yacht })).node.destroy();
  at('hotelLobby', 1, 6);
  update();
  expect(yacht.active).toBe(false);
});

test('cutting the ribbon ends only when the animation of the scissors has disappeared', () => {
  const scissors = node({ active: false, components: [moving('cut')] });
  const ribbons = node({ children: [scissors] });
  stage.canvas.addChild(ribbons);
  const junkyard = make(JunkyardSceneMetaComponent, { _ribbonsNode: ribbons });
  enter(junkyard);
  const seen: boolean[] = [];
  junkyard.cutRibbon(() => seen.push(scissors.active));
  stage.advance(2);
  expect(seen).toEqual([false]);
});

test('the lamp of the studio hangs as the story has left it', async () => {
  await openRecord({ id: 'anna', params: { tutorialStep: 1 } }, userStorage);
  const lamp = moving('idle', 'beforeFall', 'fallen');
  const _lampItem = node({ children: [node({ components: [lamp] })] });
  const studio = make(OfficeStudioSceneMetaComponent, { _lampItem });
  enter(studio);
  _lampItem.emit('onLoadView');
  expect(lamp.animation).toBe('beforeFall');
  userStorage.setTutorial(10);
  studio.updateState();
  expect(lamp.animation).toBe('fallen');
});

test('the story goes on, only once, when Doravi is moved out of the danger zone', async () => {
  const { services } = await openRecord({ id: 'anna', params: { tutorialStep: 1 } }, userStorage);
  const checkTutorial = vi.fn();
  services['tutorialMetaHelper'] = { checkTutorial };
  const zone = node({ active: false, width: 100, height: 100 });
  const feet = node({ width: 10, height: 10 });
  stage.canvas.addChild(zone).addChild(feet);
  const studio = make(OfficeStudioSceneMetaComponent, { _dangerZone: zone });
  enter(studio);
  studio.startScene();
  studio.startScene();
  const move = (uid: string, x: number) => {
    feet.x = x;
    globalEvents.emit(RoomEvents.ITEM_MOVED, {
      data: { uid },
      viewComponent: { roomImageRect: feet },
    } as never);
  };
  move('Character_Doravi', 20);
  move('chair', 300);
  expect(checkTutorial).not.toHaveBeenCalled();
  move('Character_Doravi', 300);
  move('Character_Doravi', 400);
  expect(checkTutorial).toHaveBeenCalledOnce();
  expect(userStorage.getTutorial()).toBe(2);
});
