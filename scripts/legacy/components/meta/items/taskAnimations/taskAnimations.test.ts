import { globalEvents, globals, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameEvents } from '#scripts/common/GameEvents';
import { openRecord } from '../../../saved-data/testRecord';
import { userStorage } from '../../../saved-data/userStorage';
import { ActionTasks } from '../../RoomEvents';
import { fireplaceTaskAnimationMetaComponent } from './fireplaceTaskAnimationMetaComponent';
import { gramophoneTaskAnimationMetaComponent } from './gramophoneTaskAnimationMetaComponent';
import { itemTaskAnimationMetaComponent, taskPartInfo } from './itemTaskAnimationMetaComponent';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
  globals.currentRoom = { uid: 'room', configId: 0, tasks: { 3: { completed: true } } };
});
afterEach(() => {
  stage.destroy();
  delete globals.currentRoom;
});

test('parts of a tree appear or disappear with their task, which waits until they have faded', async () => {
  const [roots, fruit, weeds] = [node({}), node({}), node({})];
  const taskParts = [
    new taskPartInfo({ taskPartNodes: [roots], requiredTaskId: 3 }),
    new taskPartInfo({ taskPartNodes: [fruit], requiredTaskId: 7 }),
    new taskPartInfo({ taskPartNodes: [weeds], requiredTaskId: 7, reversed: true }),
  ];
  const tree = make(itemTaskAnimationMetaComponent, { taskParts });
  stage.canvas.addChild(node({ components: [tree], children: [roots, fruit, weeds] }));
  const seen = () => [roots, fruit, weeds].map(({ active }) => active);
  expect(seen()).toEqual([true, false, true]);

  const blocks: boolean[] = [];
  const note = (isBlocked: boolean): void => void blocks.push(isBlocked);
  globalEvents.on(GameEvents.BLOCK_USER_INPUT, note);
  const done = vi.fn();
  globalEvents.emit(ActionTasks.COMPOSITE_ITEMS, { taskId: 7, onEnd: done });
  await stage.play(0.4);
  // The item is refreshed meanwhile, which must not unblock touches.
  void tree.updateState({ skipAnimation: true });
  expect([blocks, done.mock.calls.length]).toEqual([[true], 0]);
  await stage.play(0.2);
  expect([seen(), blocks, done.mock.calls.length]).toEqual([[true, true, false], [true, false], 1]);
  globalEvents.off(GameEvents.BLOCK_USER_INPUT, note);
});

test('a fire crackles only while it burns and sounds are on', async () => {
  await openRecord({ id: 'anna', params: { muteSounds: true } }, userStorage);
  const heard: string[] = [];
  const play = (name: string): void => void heard.push(`+${name}`);
  const stop = (name: string): void => void heard.push(`-${name}`);
  globalEvents.on('playSound', play).on('stopSound', stop);
  const fire = node({ active: false });
  const animatingNodes = [fire];
  stage.canvas.addChild(
    node({ components: [make(fireplaceTaskAnimationMetaComponent, { animatingNodes })], children: [fire] }),
  );
  const done = vi.fn();
  // Without an animation, a fire is only lit if the request says that its task is done.
  globalEvents.emit(ActionTasks.LIGHT_FIREPLACE, { skipAnimation: true, onEnd: done });
  expect([fire.active, done.mock.calls.length]).toEqual([false, 1]);
  globalEvents.emit(ActionTasks.LIGHT_FIREPLACE, { onEnd: done });
  await stage.play(1.1);
  expect([fire.opacity, done.mock.calls.length, heard]).toEqual([255, 2, []]);
  userStorage.setParam('muteSounds', false);
  globalEvents.emit('soundsSettingsChange');
  // Made for a card, and never in the room.
  node({ components: [make(fireplaceTaskAnimationMetaComponent, {})] }).destroy();
  expect(heard).toEqual(['+fireplace']);
  globalEvents.emit(ActionTasks.SNUFF_FIREPLACE);
  expect([heard, fire.active]).toEqual([['+fireplace', '-fireplace'], false]);
  globalEvents.off('playSound', play).off('stopSound', stop);
});

test('a gramophone ignores requests while it is starting or stopping', () => {
  const names = ['musicStart', 'musicIdle', 'musicEnd'];
  const animations = Object.fromEntries(names.map((name) => [name, { length: 1 }]));
  const animation = make(Skeleton, { skeletonData: new SkeletonData({ animations }) });
  const horn = node({ active: false, components: [animation] });
  stage.canvas.addChild(
    node({ components: [make(gramophoneTaskAnimationMetaComponent, { animation })], children: [horn] }),
  );
  const tell = (event: string, seconds: number) => {
    globalEvents.emit(event);
    stage.advance(seconds);
    return animation.animation;
  };
  expect(tell(ActionTasks.START_GRAMOPHONE, 0.5)).toBe('musicStart');
  expect(tell(ActionTasks.STOP_GRAMOPHONE, 0.6)).toBe('musicIdle');
  expect(tell(ActionTasks.STOP_GRAMOPHONE, 0.5)).toBe('musicEnd');
  expect(tell(ActionTasks.START_GRAMOPHONE, 0.6)).toBe('musicEnd');
  expect(horn.active).toBe(false);
});
