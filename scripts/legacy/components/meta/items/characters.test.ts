import {
  delay,
  globalEvents,
  globals,
  make,
  type Node,
  node,
  Skeleton,
  SkeletonData,
  set,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DialogEvents } from '#scripts/common/DialogEvents';
import { GameEvents } from '#scripts/common/GameEvents';
import { characters } from '#scripts/configs/meta/characters';
import { rooms } from '#scripts/configs/meta/rooms';
import type { RoomState } from '../../saved-data/SavedData';
import { openRecord } from '../../saved-data/testRecord';
import { userStorage } from '../../saved-data/userStorage';
import { RoomEvents } from '../RoomEvents';
import { characterItemMetaComponent, stateTask } from './characterItemMetaComponent';
import { itemViewMetaComponent } from './itemViewMetaComponent';
import type { RoomItemRecord } from './RoomItemRecord';

const animations = Object.fromEntries(
  ['idle', 'idleAction', 'wave', 'putDown', 'sit', 'float'].map((name) => [name, { length: 0.5 }]),
);

/** The story step at which these tests take place. */
const STORY_STEP = 6;
/** How large Robin is drawn in the room of these tests. */
const SIZE = 1.05;

let stage: TestStage;
beforeEach(async () => {
  stage = createStage();
  await openRecord({ id: 'anna', params: { tutorialStep: STORY_STEP } }, userStorage);
  // Too high for any random movement.
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
});
afterEach(() => {
  stage.destroy();
  vi.restoreAllMocks();
  for (const key of Object.keys(globals)) delete globals[key];
});

type Options = Partial<characterItemMetaComponent>;

function enter(room: Partial<RoomState>, options: Options = {}, record: Partial<RoomItemRecord> = {}) {
  globals.currentRoom = { uid: 'room', configId: rooms.officeFrontYard, ...room };
  const spine = make(Skeleton, { skeletonData: new SkeletonData({ animations }) });
  const figure = node({ x: 50, y: 10, width: 40, height: 100, components: [spine] });
  const view = make(itemViewMetaComponent, { room: figure });
  const itemConfig = characters.Character_Robin.id;
  const person = make(characterItemMetaComponent, {
    itemConfig,
    characterSpine: spine,
    viewComponent: view,
    ...options,
  });
  const viewNode = node({ children: [figure], components: [view] });
  stage.canvas.addChild(node({ x: 50, y: 10, components: [person], children: [viewNode] }));
  const data: RoomItemRecord = { uid: 'robin', configId: itemConfig, preInstalled: true, ...record };
  void person.setData(data);
  stage.advance(0.1);
  return { person, data };
}

const afterTasks = (count: number, active: boolean) => new stateTask({ taskId: count, active });
const done = (count: number): RoomState['tasks'] =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [i + 1, { completed: true }]));
const comesAndGoes = { stateSystem: true, stateTask: [afterTasks(3, true), afterTasks(5, false)] };

test.each<[string, boolean, Partial<RoomState>, Options]>([
  ['a character is in the room', true, {}, {}],
  [
    'the owner is away while her clean room is being furnished',
    false,
    { firstCleanComplete: true },
    { isRoomOwner: true },
  ],
  ['an owner who designs stays', true, { firstCleanComplete: true }, { isRoomOwner: true, isDesigner: true }],
  ['a guest leaves the finished room', false, { tasksComplete: true }, {}],
  ['a character leaves after its last story step', false, {}, { hideAfterTutorialStep: STORY_STEP - 1 }],
  ['a character is away before its first story step', false, {}, { showAfterTutorialStep: STORY_STEP + 1 }],
  ['a character who comes after three tasks is away after two', false, { tasks: done(2) }, comesAndGoes],
  ['a character who comes after three tasks is there after four', true, { tasks: done(4) }, comesAndGoes],
  ['a character who leaves after five tasks is away then', false, { tasks: done(5) }, comesAndGoes],
])('%s', (_, isHere, room, options) => {
  expect(enter(room, options).person.node.active).toBe(isHere);
});

test('a character that is hidden at the start appears when its task is done', () => {
  const { person } = enter({ tasks: done(2) }, comesAndGoes);
  expect(person.node.active).toBe(false);
  Object.assign(globals.currentRoom ?? {}, { tasks: done(3) });
  globalEvents.emit(RoomEvents.UPDATE_CHARACTERS, {});
  stage.advance(0.3);
  expect([person.node.active, person.node.opacity]).toEqual([true, 255]);
});

test('a guest of the story is hidden and shown with all others, but only while he is here', () => {
  const { person } = enter({}, { isRoomOwner: true, isAlwaysHidden: true });
  const isHereWhen = (areAllHidden: boolean): boolean => {
    globals.hideRoomCharacters = areAllHidden;
    globalEvents.emit(RoomEvents.UPDATE_CHARACTERS, {});
    stage.advance(0.5);
    return person.node.active;
  };
  expect([isHereWhen(true), isHereWhen(false)]).toEqual([false, false]);
  person.showCharacter(true, { isForced: true });
  expect([isHereWhen(false), isHereWhen(true), isHereWhen(true), isHereWhen(false)]).toEqual([
    true,
    false,
    false,
    true,
  ]);
  isHereWhen(true);
  // The story sends him home meanwhile.
  person.showCharacter(false, { isForced: true });
  expect(isHereWhen(false)).toBe(false);
});

test('in the finished room, those who have come back can be hidden like all others', () => {
  const isBack = { isRoomOwner: true, showIsRoomComplete: true, hideAfterTutorialStep: STORY_STEP - 1 };
  const { person } = enter({ tasksComplete: true, tasksAwardReceived: true }, isBack);
  const isHere = [true, false].map((areAllHidden) => {
    globals.hideRoomCharacters = areAllHidden;
    globalEvents.emit(RoomEvents.UPDATE_CHARACTERS, {});
    stage.advance(0.5);
    return person.node.active;
  });
  expect(isHere).toEqual([false, true]);
});

test('a character that the player hides and shows again returns to its own spot', () => {
  const { person, data } = enter({});
  // It belongs to the room from the start, and has the size of the people there.
  expect(data).toMatchObject({ scaleRatio: SIZE, applied: true });
  data.position = { x: 900, y: 0 };
  person.updateState();
  person.showCharacter(false, { isInstant: true });
  stage.advance(0.1);
  person.showCharacter(true, { isManual: true, withoutAnimation: true });
  stage.advance(0.1);
  expect(person.node.position).toEqual({ x: 50, y: 10 });
  expect(person.getCurrentAnimationName()).toBe('idle');
});

test('a character in the room is hidden as long as a dialog or celebration shows it large', () => {
  const { person } = enter({});
  const [talk, celebration] = [{}, {}];
  const opacityWith = (shownBy: object, ...cast: string[]): number => {
    globalEvents.emit(DialogEvents.SET_CAST, cast, shownBy);
    return person.characterSpine!.node.opacity;
  };
  expect([opacityWith(talk, 'Doravi', 'Rirov'), opacityWith(talk, 'Doravi'), opacityWith(talk)]).toEqual([
    0, 255, 255,
  ]);
  opacityWith(talk, 'Rirov');
  opacityWith(celebration, 'Rirov');
  expect([opacityWith(talk), opacityWith(celebration)]).toEqual([0, 255]);
});

test.each<[string, Partial<RoomState>]>([
  ['idleWorried', {}],
  ['idle', { firstCleanComplete: true }],
  ['idle', { firstCleanComplete: false, tasks: { 1: { completed: true } } }],
  ['idleHappy', { firstCleanComplete: true, tasksComplete: true }],
])('the progress of a room decides how its characters idle: %s', (mood, room) => {
  const { person } = enter(room, { isRoomOwner: true, isDesigner: true });
  const moods = Object.fromEntries(['idle', 'idleHappy', 'idleWorried'].map((name) => [name, { length: 1 }]));
  person.characterSpine!.skeletonData = new SkeletonData({ animations: moods });
  person.animateIdle();
  expect(person.getCurrentAnimationName()).toBe(mood);
});

test('characters cheer up as soon as the first task is done, and once more after the last one', () => {
  const { person } = enter({ tasks: {} });
  const moods = Object.fromEntries(['idle', 'idleHappy', 'idleWorried'].map((name) => [name, { length: 1 }]));
  person.characterSpine!.skeletonData = new SkeletonData({ animations: moods });
  // Too high for a variant, after which the character would idle anew anyway.
  vi.mocked(Math.random).mockReturnValue(0.99);
  person.animateIdle();
  stage.advance(1);
  expect(person.getCurrentAnimationName()).toBe('idleWorried');
  globals.currentRoom!.tasks![1] = { completed: true };
  globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
  expect(person.getCurrentAnimationName()).toBe('idle');
  globals.currentRoom!.tasksComplete = true;
  stage.advance(1);
  expect(person.getCurrentAnimationName()).toBe('idleHappy');
});

test('only one idle character at a time makes small movements, and other animations end them', () => {
  const breathing = {
    idle: { length: 1 },
    wave: { length: 1 },
    stir1: { length: 1.2 },
    stir2: { length: 1.2 },
  };
  const pair = [enter({}), enter({})].map(({ person }) => {
    person.characterSpine!.skeletonData = new SkeletonData({ animations: breathing });
    person.animateIdle();
    return person;
  });
  const stirs = () => pair.map(({ characterSpine }) => characterSpine!.getCurrent(1)?.animationName ?? '');
  // Too high for a variant, but low enough for a small movement.
  vi.mocked(Math.random).mockReturnValue(0.38);
  const seen = new Set<string>();
  for (let breath = 0; breath < 8; breath++) {
    stage.advance(1);
    expect(stirs().filter(Boolean).length).toBeLessThan(2);
    for (const name of stirs()) seen.add(name);
  }
  expect(seen).toEqual(new Set(['', 'stir1', 'stir2']));
  for (const person of pair) person.animateWave();
  expect(stirs()).toEqual(['', '']);
});

test('the callback of an animation runs even if the animation is unknown, looped or hidden', () => {
  const { person } = enter({});
  const ended: string[] = [];
  person.animateWave(() => ended.push('wave'));
  expect(ended).toEqual([]);
  stage.advance(0.6);
  person.animateCustom('juggle', false, () => ended.push('unknown'));
  person.animateCustom('sit', true, () => ended.push('first pass'));
  stage.advance(0.6);
  // Idling doesn't end a loop.
  person.animateIdle();
  expect(person.getCurrentAnimationName()).toBe('sit');
  person.animateCustom('wave', false, () => ended.push('hidden'));
  person.showCharacter(false, { isInstant: true });
  expect(ended).toEqual(['wave', 'unknown', 'first pass', 'hidden']);
});

test('a character keeps the position, animation and direction that the story has locked', () => {
  const lockedData = {
    isInitPositionLocked: true,
    lockedInitPosition: { x: -200, y: -80 },
    isInitAnimationLocked: true,
    lockedInitAnimation: { name: 'sit', loop: true },
    isAnimationLocked: true,
    isLookingLocked: true,
  };
  const { person } = enter({}, {}, { lockedData });
  expect(person.node.position).toEqual({ x: -200, y: -80 });
  person.animateWave();
  person.onMirror();
  person.lookToPoint(true, { x: -900, y: 0 });
  expect([person.getCurrentAnimationName(), person.node.scaleX]).toEqual(['sit', SIZE]);
  person.clearLockedData();
  person.lookToPoint(true, { x: -900, y: 0 });
  expect(person.node.scaleX).toBe(-SIZE);
});

test('a step of a scripted scene scales a character relative to its size in the room', () => {
  const { person } = enter({});
  const steps: string[] = [];
  person.characterAction({ position: { x: 5, y: 6 }, scale: 2, anim: 'wave' })(() => steps.push('waved'));
  expect([person.node.x, person.node.scaleX]).toEqual([5, 2 * SIZE]);
  return vi.waitFor(() => {
    stage.advance(0.2);
    expect(steps).toEqual(['waved']);
  });
});

test('a character who appears for an animation is not seen before it begins', () => {
  const { person } = enter({});
  const beforeAnim = [delay(0.1), set<Node>({ opacity: 255 })];
  person.characterAction({ opacity: 0, anim: 'wave', beforeAnim })(() => {});
  expect(person.node.opacity).toBe(0);
  stage.advance(0.2);
  expect([person.node.opacity, person.getCurrentAnimationName()]).toEqual([255, 'wave']);
});
