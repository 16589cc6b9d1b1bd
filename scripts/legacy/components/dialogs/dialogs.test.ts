import { Inject } from '@quorvane/corebits';
import {
  BlockInput,
  Button,
  director,
  globalEvents,
  globals,
  Label,
  make,
  type Node,
  node,
  Scene,
  Sheet,
  Sprite,
  SpriteFrame,
  setSheetPreparer,
  Texture,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DialogEvents, type DialogRequest } from '#scripts/common/DialogEvents';
import { pause } from '#scripts/common/waits';
import { CharacterSpriteViewComponent } from '#scripts/meta/components/characters/CharacterSpriteViewComponent';
import { takesTaps } from '../interface/isGameBusy';
import { languageHelper } from '../language/languageHelper';
import { languageTranslator } from '../language/languageTranslator';
import { DialogCharacterEntry } from './DialogCharacterEntry';
import { dialogManager } from './dialogManager';
import { MaskedBackground } from './MaskedBackground';
import { characterId } from './Portraits';
import { fitSpeech, speechOf } from './speech';

const texts: Record<string, string> = {
  hello: 'Hello, %studioName%!',
  tea: 'Tea is ready 🍵🍵',
  bye: 'Bye',
  hurry: 'Quick, %playerName%, run!',
  hurryInJapanese: '逃げて！%playerName%、早く！',
  Doravi: 'Doravi',
  Rirov: 'Rirov',
};

/** `sides` holds who stands to the left and right, and who speaks. A dash stands for nobody. */
const row = (Conversation: string, Dialog_ID: string, sides: string, TriggerID = '') => {
  const [Left, Right, TalkingCharacter] = sides.split(' ').map((side) => (side === '-' ? '' : side));
  return { Conversation, Dialog_ID, Left, Right, TalkingCharacter, TriggerID };
};
const rows = [
  row('breakfast', 'hello', 'Doravi_happy Rirov_calm Doravi', 'never'),
  row('', 'tea', 'Doravi_happy Rirov_happy Rirov', 'kettle'),
  row('', 'bye', '- Rirov_sad Rirov'),
  row('short', 'bye', 'Doravi_calm - Doravi'),
  row('wait', 'silence', '- - -'),
  row('swap', 'bye', 'Doravi_happy - Doravi'),
  row('', 'bye', 'Rirov_sad - Rirov'),
];

let stage: TestStage;
/** Plays the dialogs. Its children are the two characters, the speech bubble and the skip button. */
let managerNode: Node;
/** Type and step of each report for the statistics. */
let reports: string[];
/** Layers of faces that were loaded. */
let faces: Set<string>;
/** The picture that each of them has. */
let face: SpriteFrame | undefined;

function portrait(name: string): Node {
  const sprite = make(Sprite);
  return node({
    name,
    components: [sprite, make(CharacterSpriteViewComponent, { _character: '', _sprite: sprite })],
  });
}

function addDialogManager(): Node {
  const translator = make(languageTranslator);
  const words = node({
    name: 'words',
    width: 900,
    height: 200,
    components: [make(Label, { align: 'left' }), translator],
  });
  const plates = ['nameLeft', 'nameRight'].map((name) =>
    node({ name, children: [node({ name: 'text', components: [make(Label), make(languageTranslator)] })] }),
  );
  const dialogBubble = node({ name: 'bubble', width: 1800, height: 300, children: [words, ...plates] });
  const textField = node({ children: [dialogBubble] });
  const busts = ['left', 'right'].map(portrait);
  const skipButton = node({ name: 'skip' });
  const manager = make(dialogManager, {
    dialogNode: textField,
    textField,
    dialogBubble,
    text: translator,
    lettersPerSecond: 30,
    longestFetch: 0,
    nameLeft: plates[0],
    nameRight: plates[1],
    leftCharacter: busts[0],
    rightCharacter: busts[1],
    skipButton,
    characters: busts.map((bust, key) => new DialogCharacterEntry(key, bust)),
  });
  const made = node({
    name: 'dialogManager',
    width: 1920,
    height: 1080,
    components: [make(BlockInput, { enabled: false }), manager],
    children: [...busts, textField, skipButton],
  });
  const backdrop = node({
    components: [make(MaskedBackground, { dialogManagerNode: made, background: node({ active: false }) })],
  });
  manager.maskedBackgroundNode = backdrop;
  stage.scene.addChild(node({ name: 'CinematicManager', x: 960, y: 540, children: [backdrop, made] }));
  return made;
}

beforeEach(() => {
  stage = createStage();
  reports = [];
  faces = new Set();
  face = undefined;
  globals._dialogs = rows;
  vi.spyOn(languageHelper, 'get').mockImplementation(((key: string) => texts[key] ?? '') as never);
  // In `String.replace`, "$&" would stand for what is replaced.
  const getParam = (key: string) => (key === 'studioName' ? 'Tea & $& Co' : undefined);
  const services: Record<string, unknown> = {
    userStorage: { getParam },
    sdks: {
      analytics: {
        event: (_: string, data: { type: string; step: number }) => reports.push(`${data.type} ${data.step}`),
      },
    },
    AssetsManager: {
      async loadAsset({ options }: { options: { emotion: string } }) {
        faces.add(options.emotion);
        return face;
      },
    },
  };
  Inject.setRegistry({ getInject: (key) => services[key] });
  managerNode = addDialogManager();
  stage.advance(0.1);
});
afterEach(() => {
  vi.restoreAllMocks();
  Inject.setRegistry(null);
  delete globals._dialogs;
  stage.destroy();
});

const ask = (dialogName: string, request: Partial<DialogRequest> = {}) => {
  const cb = vi.fn();
  globalEvents.emit('executeDialog', { dialogName, cb, ...request });
  return cb;
};
const words = () => managerNode.getComponentInChildren(Label)!.string;
const isActive = () => Boolean(globals['isDialogManagerActive']);
const tap = () => stage.tap({ x: 100, y: 900 });
const read = () => {
  stage.advance(2);
  tap();
};

test('a dialog is typed, continues with taps, and calls its caller back at the end', () => {
  expect(managerNode.active).toBe(false);
  const steps: string[] = [];
  globalEvents.on('kettle' as string, () => steps.push('kettle'));
  globalEvents.on('never' as string, () => steps.push('never'));
  const cb = ask('breakfast', {
    stepCb: (step) => steps.push(`row ${step}`),
    onTextEnd: (line) => steps.push(`line ${line}`),
  });
  expect(isActive()).toBe(true);
  // Does nothing, as no words are there yet.
  tap();
  stage.advance(0.4);
  const begun = words();
  const line = 'Hello, Tea & $& Co!';
  expect(line.startsWith(begun) && begun.length > 1 && begun.length < line.length).toBe(true);
  // After a tap, the next letters bring the rest of the line with them.
  tap();
  expect(words()).toBe(begun);
  stage.advance(0.1);
  // A finger that trembles touches twice, but the line stays.
  tap();
  stage.advance(0.3);
  expect(words()).toBe(line);
  // The listener, on the right, is a mirror image and slightly smaller.
  expect(managerNode.child('left')).toMatchObject({ active: true, scaleX: 1 });
  expect(managerNode.child('right')).toMatchObject({ active: true, scaleX: -0.9, x: expect.closeTo(950, 3) });
  tap();
  read();
  stage.advance(2);
  expect(managerNode.child('left')!.active).toBe(false);
  tap();
  stage.advance(0.2);
  expect([cb.mock.calls.length, isActive()]).toEqual([0, true]);
  stage.advance(0.2);
  expect([cb.mock.calls.length, isActive()]).toEqual([1, false]);
  // A row's trigger is emitted when a tap leads to that row, so the first row's never is.
  expect(steps).toEqual(['line 1', 'row 1', 'kettle', 'line 2', 'row 2', 'line 3']);
  expect(reports).toEqual(['started 0', 'step 1', 'step 2', 'finished 2']);
  stage.advance(1);
  expect(managerNode.active).toBe(false);
});

test.each([
  [undefined, 'Quick, run!', '逃げて！早く！'],
  // With the space that a phone's keyboard adds.
  ['Anna ', 'Quick, Anna, run!', '逃げて！Anna、早く！'],
])('a speech has the right commas with the player name %s', (playerName, ...lines) => {
  const getParam = (key: string) => (key === 'playerName' ? playerName : undefined);
  Inject.setRegistry({ getInject: () => ({ getParam }) });
  expect(['hurry', 'hurryInJapanese'].map(speechOf)).toEqual(lines);
});

test.each([
  ['rewardsFlying', true],
  ['taskRewardsFlying', true],
  // Rewards that never land don't hold up the dialog for good.
  ['rewardsFlying', false],
])('a dialog waits while %s is set, but not for ever (cleared in time: %s)', (flag, lands) => {
  globals[flag] = true;
  ask('breakfast');
  stage.advance(2.5);
  expect([words(), managerNode.child('left')!.active]).toEqual(['', false]);
  if (lands) delete globals[flag];
  stage.advance(1.5);
  expect(words()).not.toBe('');
  delete globals[flag];
});

test.each([
  [
    'breaks between sentences',
    'The ad said so. I think it has given up.',
    ['The ad said so.', 'I think it has given up.'],
  ],
  ['breaks evenly', 'I think the garage door has given up.', ['I think the garage', 'door has given up.']],
  [
    'does not break after a single word',
    'Oh! That garage door has given up.',
    ['Oh! That garage', 'door has given up.'],
  ],
  ['stays on one line if it fits', 'It has given up. Has it?', ['It has given up. Has it?']],
])('a speech %s', (_, text, lines) => {
  const translator = make(languageTranslator);
  const label = make(Label, { align: 'left', even: true });
  stage.canvas.addChild(node({ width: 600, height: 200, components: [label, translator] }));
  expect(fitSpeech(translator, text).split('\n')).toEqual(lines);
});

test('an emoji is never cut in half while a speech is typed', () => {
  ask('breakfast');
  read();
  const seen = new Set<string>();
  for (let i = 0; i < 60; i++) {
    stage.advance(1 / 60);
    seen.add(words());
  }
  expect([...seen].filter((text) => /\p{Surrogate}/u.test(text))).toEqual([]);
  expect(words()).toBe(texts['tea']);
});

test('a skip jumps to the end of a dialog, but not before the first words or where it is forbidden', () => {
  const manager = managerNode.getComponent(dialogManager)!;
  const cb = ask('breakfast');
  expect(managerNode.child('skip')!.active).toBe(true);
  manager.onSkip();
  expect(manager.currentDialog).not.toBeNull();
  stage.advance(0.5);
  manager.onSkip();
  expect(managerNode.child('skip')!.active).toBe(false);
  tap();
  stage.advance(0.5);
  expect([cb.mock.calls.length, reports]).toEqual([1, ['started 0', 'skipped 2']]);

  ask('short', { isUnskippable: true });
  stage.advance(1);
  globalEvents.emit('dialogManager: skip');
  expect(isActive()).toBe(true);
});

test('every caller is called back: of an unknown dialog, a repeated one and one that had to wait', () => {
  const missing = ask('lunch');
  expect([missing.mock.calls.length, isActive()]).toEqual([1, false]);
  const order: string[] = [];
  // What a callback asks for comes before the dialogs that already wait.
  ask('short', {
    cb: () => order.push('short') && ask('wait', { noDialog: true, cb: () => order.push('wait') }),
  });
  ask('breakfast', { cb: () => order.push('breakfast') });
  ask('short', { cb: () => order.push('again') });
  for (let i = 0; i < 6; i++) read();
  stage.advance(1);
  expect(order).toEqual(['short', 'wait', 'breakfast', 'again']);
  expect([isActive(), managerNode.active]).toEqual([false, false]);
});

test('the room is told who talks, until the last dialog is over', () => {
  const heard: string[] = [];
  globalEvents.on('dialogManager: setCast', (names: readonly string[]) => heard.push(names.join(' and ')));
  ask('breakfast');
  ask('short');
  for (let i = 0; i < 5; i++) read();
  stage.advance(1);
  expect(heard).toEqual(['Doravi and Rirov', 'Doravi', '']);
});

test('a tap after the last line does not also press the button below', () => {
  const play = vi.fn();
  const button = node({ width: 300, height: 300, x: 100 - 960, y: 900 - 540 });
  button.on('click', play);
  stage.canvas.addChild(button.attach(make(Button)));
  ask('short');
  read();
  stage.advance(0.4);
  tap();
  expect([isActive(), play.mock.calls.length]).toEqual([false, 0]);
  stage.advance(0.4);
  tap();
  expect(play).toHaveBeenCalledOnce();
});

test('a tap on what a dialog points at counts at once', () => {
  ask('short');
  stage.advance(0.35);
  tap();
  stage.advance(0.05);
  expect([words(), isActive()]).toEqual(['Bye', true]);
  globalEvents.emit('dialogManager: click');
  stage.advance(0.4);
  expect(isActive()).toBe(false);
});

test('the interface ignores taps that continue a dialog, except when the dialog points at a target', () => {
  ask('short');
  expect(takesTaps()).toBe(false);
  read();
  expect(takesTaps()).toBe(true);
  // The next dialog begins once the caller of this one has been told of the end.
  stage.advance(0.5);
  ask('wait', { noDialog: true, withTarget: true });
  expect([isActive(), takesTaps()]).toEqual([true, true]);
});

test('later speakers are loaded in advance, with each expression that the dialog needs', async () => {
  ask('breakfast');
  await vi.waitFor(() => expect([...faces]).toEqual(['body', 'happy', 'calm', 'sad']));
});

test.each([
  ['comes after a moment', true],
  ['never comes', false],
])('the first words wait for a speaker who %s, but not for long', async (_, comes) => {
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  setSheetPreparer(() => arrival);
  face = new SpriteFrame(new Sheet(8, 8, 'doravi.webp', 1, async () => new Blob()));
  managerNode.getComponent(dialogManager)!.longestFetch = 1.5;
  ask('short');
  await pause(0);
  stage.advance(1);
  const bubble = managerNode.getComponent(dialogManager)!.dialogNode!;
  expect([words(), bubble.opacity]).toEqual(['', 0]);
  if (comes) arrive();
  await pause(0);
  stage.advance(comes ? 0.4 : 0.9);
  expect([words(), bubble.opacity]).toEqual([expect.stringMatching(/./), 255]);
  setSheetPreparer(async () => {});
});

test('when somebody takes the place of another one, it is not empty for a frame', async () => {
  face = new SpriteFrame(new Texture(4, 4));
  ask('swap');
  await stage.play(2);
  tap();
  // Without letting promises go on, as within a frame.
  stage.advance(0.05);
  const { character, sprite } = managerNode.child('left')!.getComponent(CharacterSpriteViewComponent)!;
  expect([character, sprite!.spriteFrame]).toEqual([characterId('Rirov'), face]);
});

test('between two dialogs, the talkers are not seen in the room', async () => {
  const casts: number[] = [];
  globalEvents.on(DialogEvents.SET_CAST, (names) => casts.push(names.length));
  const first = new Promise<void>((cb) => ask('short', { cb }));
  const second = first.then(() => ask('swap'));
  await stage.play(2);
  tap();
  await stage.play(1);
  await second;
  expect(casts).toEqual([1, 2]);
  await stage.play(2);
  tap();
  await stage.play(2);
  tap();
  await stage.play(1);
  expect(casts).toEqual([1, 2, 0]);
});

test('a silent dialog only waits for the tap on its target, and can be drawn above the windows', () => {
  const onTextEnd = vi.fn();
  const cb = ask('wait', { noDialog: true, withTarget: true, onTextEnd });
  stage.advance(0.2);
  expect(onTextEnd).toHaveBeenCalledExactlyOnceWith(1);
  globalEvents.emit('dialogManager: skip');
  tap();
  stage.advance(0.5);
  expect(cb).not.toHaveBeenCalled();
  globalEvents.emit('dialogManager: setGroup', 'topCamera');
  expect(managerNode.groupInHierarchy).toBe('topCamera');
  globalEvents.emit('dialogManager: click');
  stage.advance(0.5);
  expect(cb).toHaveBeenCalledOnce();
});

test('a smaller bubble stands at the side that is asked for, and the next one has its usual size', () => {
  const bubble = managerNode.getComponent(dialogManager)!.dialogBubble!;
  ask('short', { width: 1440, anchor: 0 });
  expect([bubble.width, bubble.height, bubble.parent!.x]).toEqual([1440, 300, -180]);
  read();
  stage.advance(0.5);
  ask('breakfast');
  expect([bubble.width, bubble.parent!.x]).toEqual([1800, 0]);
});

test('a scene that ends in the middle of a dialog blocks nothing in the next one', () => {
  ask('breakfast');
  stage.advance(0.5);
  director.runScene(new Scene('merge'));
  expect(isActive()).toBe(false);
});

test('the backdrop has a hole for an area, and closes it before the next one opens', () => {
  const [mask, cover, background] = ['mask', 'cover', 'background'].map((name) => node({ name }));
  mask!.addChild(node({ name: 'content' }));
  const parts = { mask, fadeOfMask: cover, background, dialogManagerNode: managerNode };
  const backdrop = node({
    components: [make(MaskedBackground, parts)],
    children: [mask!, cover!, background!],
  });
  stage.canvas.addChild(backdrop);
  stage.advance(0.5);
  globalEvents.emit('maskedBackgroundAppear');
  expect(background).toMatchObject({ active: true, opacity: 180 });
  globalEvents.emit('setMask', { x: 10, y: 20, width: 100, height: 50 });
  expect(mask).toMatchObject({ x: 10, y: 20, width: 100, height: 50 });
  expect(mask!.children[0]).toMatchObject({ x: -10, y: -20 });
  globalEvents.emit('setMask', { x: 0, y: 0, width: 30, height: 30 }, true);
  expect(mask!.width).toBe(100);
  stage.advance(0.5);
  expect([mask!.width, cover!.opacity]).toEqual([30, 0]);
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  globalEvents.emit('setMask');
  expect(error).toHaveBeenCalledWith('No mask was given in updateMask emit');
  globalEvents.emit('maskDisappear');
  globalEvents.emit('maskedBackgroundDisappear');
  stage.advance(0.5);
  expect([mask!.width, background!.active]).toEqual([0, false]);
});
